import type { Character } from '../sound/moods';

export interface Film {
  /** A word by which the drawing is chosen, see `server/pictures/scenes`. */
  about: string;
  isTall: boolean;
  weather: 'petals' | 'snow' | 'lights';
  character: Character;
  /** True when the film also comes as a stream, in three clarities. */
  hasQualities?: boolean;
  /** Words in titles of series that begin with this stream. */
  fits?: RegExp;
  /** Of the stream's music in English. Without it, the stream sounds like that of the mountains. */
  characterInEnglish?: Character;
}

export const filmSeconds = 24;

/** The films that `scripts/films.mjs` has made. Each ends as it began, so it can go round. */
export const films = {
  mountains: {
    about: '山中',
    isTall: false,
    weather: 'petals',
    character: 'wistful',
    hasQualities: true,
    fits: /山|路/,
    characterInEnglish: 'bright',
  },
  snow: {
    about: '雪',
    isTall: false,
    weather: 'snow',
    character: 'calm',
    hasQualities: true,
    fits: /雪|北/,
  },
  whale: {
    about: '鲸',
    isTall: false,
    weather: 'lights',
    character: 'lullaby',
    hasQualities: true,
    fits: /鲸|灯塔/,
  },
  lanterns: {
    about: '灯火',
    isTall: true,
    weather: 'lights',
    character: 'bright',
    hasQualities: true,
    fits: /灯|夜/,
    characterInEnglish: 'lively',
  },
  river: {
    about: '江',
    isTall: true,
    weather: 'petals',
    character: 'calm',
    hasQualities: true,
    fits: /岛/,
  },
  lotus: { about: '莲', isTall: true, weather: 'petals', character: 'wistful' },
  koi: { about: '鱼', isTall: true, weather: 'lights', character: 'bright' },
  kite: {
    about: '纸鸢',
    isTall: true,
    weather: 'petals',
    character: 'lively',
    hasQualities: true,
    fits: /纸|春/,
  },
  bamboo: { about: '竹', isTall: true, weather: 'petals', character: 'lively' },
} satisfies Record<string, Film>;

export type FilmName = keyof typeof films;
