import type { Character } from '../sound/moods';

export interface Film {
  /** A word by which the drawing is chosen, see `server/pictures/scenes`. */
  about: string;
  isTall: boolean;
  weather: 'petals' | 'snow' | 'lights';
  character: Character;
  /** True when the film also comes as a stream, in two qualities, two languages and two sounds. */
  hasQualities?: boolean;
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
    characterInEnglish: 'bright',
  },
  snow: { about: '雪', isTall: false, weather: 'snow', character: 'calm' },
  whale: { about: '鲸', isTall: false, weather: 'lights', character: 'lullaby' },
  lanterns: {
    about: '灯火',
    isTall: true,
    weather: 'lights',
    character: 'bright',
    hasQualities: true,
    characterInEnglish: 'lively',
  },
  river: { about: '江', isTall: true, weather: 'petals', character: 'calm' },
  lotus: { about: '莲', isTall: true, weather: 'petals', character: 'wistful' },
  koi: { about: '鱼', isTall: true, weather: 'lights', character: 'bright' },
  kite: { about: '纸鸢', isTall: true, weather: 'petals', character: 'lively' },
  bamboo: { about: '竹', isTall: true, weather: 'petals', character: 'lively' },
} satisfies Record<string, Film>;

export type FilmName = keyof typeof films;
