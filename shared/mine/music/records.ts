import { id, inLanguages, needed, number, record, text, type Read } from '@/core/loading/read';
import { readAudio, type ListedAudio } from '@/shared/playback/records';

/** A favourite track, with the content that it was found in. */
export const readFavoriteMusic = record({
  favorite_music_id: id(),
  audio: needed(readAudio),
  audio_source: needed(
    record({
      source_type: text(),
      object_id: number(-1),
      ...inLanguages('title'),
      cover_image_url: text(),
    }),
  ),
});
export type FavoriteMusicRecord = Read<typeof readFavoriteMusic>;

/**
 * Favourites as the player takes them. Each keeps the content that it was found in, for its heart
 * and the way there.
 */
export const listFavoriteMusic = (favorites: readonly FavoriteMusicRecord[]): ListedAudio[] =>
  favorites.map(({ audio, audio_source: source }) => ({
    audio,
    container: { ...source, cover: source.cover_image_url },
    source: source.source_type,
    sourceId: source.object_id,
  }));
