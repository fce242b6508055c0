import { cutText } from '@/core/cutText';
import { isRecord } from '@/core/isRecord';
import { loadPage } from '@/core/loading/ask';
import { inLanguages, number, record, text } from '@/core/loading/read';
import { getState } from '@/core/state';
import { localized } from '@/core/state/language';
import { readAlbum, type AlbumRecord } from '@/shared/albums/records';
import { containerOf } from '@/shared/albums/rules';
import { readAudio, type AudioRecord, type Container } from '@/shared/playback/records';
import { pictureAddress, plainText, readWorkId } from './clean';
import type { CatalogWork } from './records';

/** Puts an audio and its album into the words of the present language. */
export function toWork(
  audio: AudioRecord,
  albumId: unknown,
  album: Container,
): CatalogWork | undefined {
  const { current_language: language } = getState();
  const work = {
    id: readWorkId(audio.audio_id),
    albumId: readWorkId(albumId),
    title: plainText(localized(audio, 'filename_without_suffix', language), 180),
  };
  if (!work.id || !work.albumId || !work.title) return undefined;
  return {
    id: work.id,
    albumId: work.albumId,
    title: work.title,
    artist: plainText(localized(audio, 'credits', language), 400),
    albumTitle: plainText(localized(album, 'title', language), 180),
    artwork: pictureAddress(album.cover),
    isAudition: !audio.can_listen && audio.has_audition_audio,
  };
}

/** An album's audio, on whichever disc it stands. */
export const audioIn = ({ audios = [], disks = [] }: AlbumRecord, id: string) =>
  [...audios, ...disks.flatMap((disk) => disk.audios ?? [])].find(
    ({ audio_id }) => String(audio_id) === id,
  );

const readOrigin = record({
  source_type: text(),
  object_id: number(),
  ...inLanguages('source_title'),
  cover_image_url: text(),
});

/** Reads an audio with its album, as a search finds it, or a row of the recommended audios. */
function readFound(row: unknown): CatalogWork | undefined {
  const origin = readOrigin(row);
  if (!isRecord(row) || !origin) return undefined;
  const { source_type, object_id, source_title: title } = origin;
  const audio = readAudio(row.audio ?? row);
  if (!audio || (source_type && source_type !== 'Album')) return undefined;
  const album = readAlbum(row.album ?? row.content_object);
  const container = album
    ? containerOf(album)
    : { title, title_cht: origin.source_title_cht, title_eng: origin.source_title_eng, cover: '' };
  return toWork(audio, album?.album_id ?? object_id, {
    ...container,
    cover: origin.cover_image_url || container.cover,
  });
}

/**
 * Finds music by words, or some that is recommended when there are none. Gives nothing when the
 * library can't be reached, or the search was cancelled.
 */
export async function fetchYinyinWorks(
  words = '',
  signal?: AbortSignal,
): Promise<{ works: CatalogWork[]; hasMore: boolean } | undefined> {
  const q = cutText(words.trim(), 100);
  const request = q
    ? { path: ['album_audio', 'search'], query: { q, limit: 20 } }
    : { path: ['smart_list'], query: { limit: 8 } };
  const found = await loadPage({ ...request, signal, patience: 20_000 }, readFound);
  if (!found) return undefined;
  const works = [...new Map(found.items.map((work) => [work.id, work])).values()];
  return { works, hasMore: found.next !== '' || Number(found.meta.total_count) > works.length };
}
