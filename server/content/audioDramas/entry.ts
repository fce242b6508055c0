import type { Character } from '@/server/sound/moods';
import type { Setting } from '@/server/sound/stage';
import type { Pair } from '../reading/entry';

export interface SeasonEntry {
  name: Pair;
  episodes: Pair[];
  /**
   * How it is unlocked: by a membership, or for this price in coins. Left out when everything is
   * free.
   */
  unlocks?: 'members' | { price: number; vipPrice: number };
  /** Number of free episodes, and up to which episode the others have a preview. */
  free?: number;
  previewed?: number;
}

/** A radio play as it is written down. */
export interface CompilationEntry {
  id: number;
  title: Pair;
  introduction: Pair;
  /** Names of the companies that made it, which aren't translated. */
  by: string[];
  /** Frequency in hundredths of a megahertz. */
  frequency: number;
  /** What the cover shows. */
  scene: string;
  setting: Setting;
  character: Character;
  status: 0 | 1 | 2;
  isNew?: boolean;
  /** Shows the season tabs although there is only one season. */
  hasOneTab?: boolean;
  writer: Pair;
  voices: Pair[];
  seasons: SeasonEntry[];
}
