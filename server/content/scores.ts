/*
 * Builds the list of sheet music once, when the module loads, from a compact table of entries. An
 * entry names its tracks by id; the mapping replaces the ids with the audio objects, fills in
 * defaults and makes a title where none is given. Because this happens on load, audioById must
 * already be filled by then. scoresOf then filters the finished list by the album of a score's
 * first track, so the tracks of a suite should share an album.
 */
import { albumOf, audioById } from '.';
import type { Setting } from '../engraving';
import type { Audio, Text } from './types';

export interface Score {
  /**
   * The position in entries, counted from 1, and not a number written in the entry.
   */
  id: number;
  /**
   * Either given by the entry or made from the first track's title with the players in brackets.
   */
  title: Text;
  players: Text;
  setting: Setting;
  /** The tracks whose music is written down. */
  tracks: Audio[];
  /** 1 is for members, 2 has to be bought. */
  unlockMode: 0 | 1 | 2;
  /** False when only members see more than the first page in full size. */
  isFree: boolean;
  isNew: boolean;
}

/**
 * These texts do double duty: they are shown as the players and also become the bracketed end of a
 * generated title.
 */
const piano: Text = ['钢琴独奏', '鋼琴獨奏', 'Piano solo'];
const erhu: Text = ['二胡与钢琴', '二胡與鋼琴', 'Erhu and piano'];
const flute: Text = ['长笛独奏', '長笛獨奏', 'Flute solo'];
const clarinet: Text = ['单簧管独奏', '單簧管獨奏', 'Clarinet solo'];
const violin: Text = ['小提琴与钢琴', '小提琴與鋼琴', 'Violin and piano'];

/**
 * Order matters here, because ids come from it: the track 1008 is score 1 and the courtyard suite
 * score 4. A row inserted or removed in the middle renumbers those after it, so new rows belong at
 * the end. The three optional flags are written only where they differ from the defaults below.
 */
const entries: (Partial<Pick<Score, 'unlockMode' | 'isFree' | 'isNew'>> & {
  title?: Text;
  tracks: number[];
  setting: Setting;
  players: Text;
})[] = [
  { tracks: [1008], setting: 'piano', players: piano },
  { tracks: [4002], setting: 'duo', players: erhu, unlockMode: 1 },
  { tracks: [19004], setting: 'solo', players: clarinet, unlockMode: 1, isNew: true },
  {
    title: ['三幕庭院（组曲）', '三幕庭院（組曲）', 'A Courtyard in Three Acts (Suite)'],
    tracks: [12002, 12003, 12004, 12005, 12007, 12008, 12010],
    setting: 'piano',
    players: piano,
  },
  { tracks: [5004], setting: 'piano', players: piano, isFree: false },
  { tracks: [25002], setting: 'solo', players: flute, isNew: true },
  { tracks: [15003], setting: 'piano', players: piano, unlockMode: 1 },
  { tracks: [21004], setting: 'duo', players: violin, unlockMode: 2 },
  { tracks: [4006], setting: 'piano', players: piano },
  { tracks: [17002], setting: 'duo', players: violin },
  { tracks: [32005], setting: 'piano', players: piano, isNew: true },
  { tracks: [12012], setting: 'piano', players: piano },
  { tracks: [35001], setting: 'solo', players: flute },
  { tracks: [29001], setting: 'piano', players: piano, unlockMode: 1 },
  { tracks: [26005], setting: 'duo', players: erhu },
  { tracks: [18007], setting: 'piano', players: piano },
  { tracks: [24003], setting: 'piano', players: piano },
  { tracks: [16080], setting: 'solo', players: clarinet, unlockMode: 1 },
  { tracks: [22006], setting: 'duo', players: violin },
  { title: ['晒太阳（钢琴独奏）', '', ''], tracks: [9006], setting: 'piano', players: piano },
];

/**
 * One pair for each language, in the order of Text. Chinese uses full-width brackets with no
 * space, while the English opening bracket brings its own space.
 */
const brackets = [
  ['（', '）'],
  ['（', '）'],
  [' (', ')'],
] as const;

/**
 * Joins language by language: an English title 'Rain' with the piano text gives 'Rain (Piano
 * solo)'. On a Text, map returns a plain string array, which is why the caller casts the result
 * back.
 */
const withPlayers = (title: Text, players: Text) =>
  title.map((text, index) => text + brackets[index]![0] + players[index] + brackets[index]![1]);

/** All scores; several tracks make a suite. */
export const scores: readonly Score[] = entries.map(({ tracks: ids, title, ...entry }, index) => {
  // Each id in entries has to exist in audioById; the exclamation mark only silences the type
  // checker. With an unknown id in a row without a title, reading the first track's title throws
  // and the module fails to load.
  const tracks = ids.map((id) => audioById.get(id)!);
  // Spread order matters: the defaults come before the entry so that its flags win, as with isFree
  // false on score 5. The ids and title were taken out of entry beforehand, so tracks here holds
  // audio objects. A given title is kept whole even if some of its strings are empty, because the
  // fallback applies only when title is absent.
  return {
    id: index + 1,
    unlockMode: 0,
    isFree: true,
    isNew: false,
    ...entry,
    tracks,
    title: title ?? (withPlayers(tracks[0]!.title, entry.players) as unknown as Text),
  };
});

/** The scores of an album's music. */
export const scoresOf = (albumId: number) =>
  scores.filter(({ tracks }) => albumOf(tracks[0]!).id === albumId);
