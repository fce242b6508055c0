import type { ArtistKey } from '../artists';
import type { Character } from '@/server/sound/moods';
import type { Text } from '../types';

/** An album in short form, from which `content/albums.ts` makes the whole record. */
export type AlbumEntry = {
  id: number;
  title: Text;
  released: string;
  by: ArtistKey[];
  /** Character of its music, for tracks whose title doesn't suggest another one. */
  character: Character;
  about: Text;
  tracks?: Text[];
  disks?: { id: number; name: Text; about: Text; tracks: Text[] }[];
  hasMaster?: boolean;
};
