/** A piece of the music library, as the companion and the garden show it. */
export interface CatalogWork {
  /** Id of the audio. */
  id: string;
  albumId: string;
  title: string;
  artist: string;
  albumTitle: string;
  artwork?: string;
  /** Why it was picked. */
  reason?: string;
  /** Only a preview can be heard. */
  isAudition?: boolean;
}
