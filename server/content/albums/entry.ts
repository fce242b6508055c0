import type { ArtistKey } from '../artists';
import type { Character } from '@/server/sound/moods';
import type { Text } from '../types';

/** An album as it is written down; `content/albums.ts` makes the whole record of it. */
export type AlbumEntry = {
  id: number;
  title: Text;
  released: string;
  by: ArtistKey[];
  /** What its tracks are like, unless their own titles promise something else. */
  character: Character;
  about: Text;
  tracks?: Text[];
  disks?: { id: number; name: Text; about: Text; tracks: Text[] }[];
  hasMaster?: boolean;
};
