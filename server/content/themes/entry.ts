import type { Character } from '../../sound/moods';
import type { Pair } from '../reading/entry';

/** The kinds of work for which a theme looks for people, in the order of their ids. */
export type Work =
  'music' | 'lyrics' | 'arrangement' | 'singing' | 'recording' | 'mixing' | 'sounds';

/** A short piece to listen to: its name, its length in seconds and its character. */
export type Demo = readonly [name: Pair, seconds: number, character: Character];

export interface Reply {
  text: string;
  /** What its pictures show. */
  scenes?: readonly string[];
  demos?: readonly Demo[];
  /** Names of files that were handed in. */
  files?: readonly string[];
  suggestions?: readonly (readonly [username: string, text: string])[];
}

interface PositionEntry {
  work: Work;
  /** Names of the users whose applications wait for a decision. */
  waiting?: readonly string[];
  /** Names of the users who do the work. */
  chosen?: readonly string[];
  replies?: readonly Reply[];
}

/** Something that a user would like to be created, in the words of the request. */
export interface ThemeEntry {
  title: Pair;
  /** 0 animation, 1 game, 2 radio drama, 3 brand, 4 organisation, 5 personal, 6 original, 7 TV series, 8 VR. */
  type: 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;
  /** Name of the user who asks for it. */
  by: string;
  text: string;
  scenes?: readonly string[];
  demos?: readonly Demo[];
  positions: readonly PositionEntry[];
  /** `pending`: staff has yet to approve it. `makers`: only those who work on it may see it. */
  shownTo?: 'pending' | 'makers';
}
