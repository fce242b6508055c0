import { id, inLanguages, needed, number, record, text, type Read } from '@/core/loading/read';
import { readAudio, type ListedAudio } from '@/shared/playback/records';

/** A track that the listener has made a favourite, and the place where that was. */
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

/** As the player takes it; the track's heart and its way to the source go by that place. */
export const listFavoriteMusic = (favorites: readonly FavoriteMusicRecord[]): ListedAudio[] =>
  favorites.map(({ audio, audio_source: source }) => ({
    audio,
    container: { ...source, cover: source.cover_image_url },
    source: source.source_type,
    sourceId: source.object_id,
  }));
