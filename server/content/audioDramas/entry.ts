import type { Character } from '@/server/sound/moods';
import type { Setting } from '@/server/sound/stage';
import type { Pair } from '../reading/entry';

export interface SeasonEntry {
  name: Pair;
  episodes: Pair[];
  /** How all of it is unlocked, if not everything is free: by a membership, or for so many coins. */
  unlocks?: 'members' | { price: number; vipPrice: number };
  /** How many episodes everybody hears, and up to which the others have a preview. */
  free?: number;
  previewed?: number;
}

/** A radio play as it is written down. */
export interface CompilationEntry {
  id: number;
  title: Pair;
  introduction: Pair;
  /** Who made it: companies, whose names aren't translated. */
  by: string[];
  /** Hundredths of a megahertz. */
  frequency: number;
  /** What its cover shows. */
  scene: string;
  setting: Setting;
  character: Character;
  status: 0 | 1 | 2;
  isNew?: boolean;
  /** A single season has a tab all the same. */
  hasOneTab?: boolean;
  writer: Pair;
  voices: Pair[];
  seasons: SeasonEntry[];
}
