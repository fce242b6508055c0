import { encrypted } from '@/core/device/encrypted';
import type { Track } from '@/core/device/player/types';
import { MusicCache } from '@/core/server/musicCache';
import { localized, textsFor, type Texts } from '@/core/state/language';
import type { Language, PlaylistEntry } from '@/core/state/records';
import type { AudioRecord, ListedAudio } from './records';

const previewTexts = { suffix: [' (试听)', ' (試聽)', ' (Trial)'] } satisfies Texts;

/** Whether the listener can play an audio: in full or as a preview. */
export const isPlayable = (audio: Pick<AudioRecord, 'can_listen' | 'has_audition_audio'>) =>
  audio.can_listen || audio.has_audition_audio;

const withSuffix = (title: string, isPreview: boolean, language: Language | '') =>
  isPreview ? title + textsFor(previewTexts, language).suffix : title;

export const trackTitle = (
  entry: Pick<PlaylistEntry, 'title' | 'title_cht' | 'title_eng' | 'is_audition'>,
  language: Language | '',
) => withSuffix(localized(entry, 'title', language), entry.is_audition, language);

/** Address of what the listener hears: the full audio or the preview. */
export const sourceUrl = (audio: AudioRecord) =>
  encrypted(audio.can_listen ? audio.mp3_url : (audio.audition_audio_url ?? ''));

function toEntry({ audio, container, source, sourceId }: ListedAudio, position: number) {
  return {
    id: String(position),
    url: sourceUrl(audio),
    duration: audio.duration,
    title: audio.filename_without_suffix,
    artist: audio.credits,
    album: container.title,
    artwork: encrypted(container.cover),
    audio_id: audio.audio_id,
    audio_original_url: sourceUrl(audio),
    music_source: source,
    music_source_id: sourceId,
    is_vip_audio: audio.is_vip_audio ?? false,
    ...(audio.is_buy_audio !== undefined && { is_buy_audio: audio.is_buy_audio }),
    title_cht: audio.filename_without_suffix_cht,
    artist_cht: audio.credits_cht,
    album_cht: container.title_cht,
    title_eng: audio.filename_without_suffix_eng,
    artist_eng: audio.credits_eng,
    album_eng: container.title_eng,
    is_audition: !audio.can_listen,
    has_audition_audio: audio.has_audition_audio,
    audition_audio_url: encrypted(audio.audition_audio_url ?? ''),
    audition_offset: audio.audition_offset,
    audition_duration: audio.audition_duration,
  } satisfies PlaylistEntry;
}

/** Makes a playlist of a list's playable audios. Each keeps its position in that list as its id. */
export const toEntries = (list: readonly ListedAudio[]): PlaylistEntry[] =>
  list.flatMap((listed, position) => (isPlayable(listed.audio) ? [toEntry(listed, position)] : []));

/** Index in the playlist of the audio with this position in the list. */
export const startPosition = (list: readonly ListedAudio[], position: number) =>
  list.slice(0, position).filter(({ audio }) => isPlayable(audio)).length;

/** Replaces addresses of the server by those of files on the device, where there are any. */
export async function withCachedFiles(entries: readonly PlaylistEntry[]): Promise<PlaylistEntry[]> {
  return Promise.all(
    entries.map(async (entry) => {
      try {
        const { exists, cachePath } = await MusicCache.hasCache(entry.url);
        return exists ? { ...entry, url: `file://${cachePath}` } : entry;
      } catch {
        // An address without a file name is never kept, so the entry plays from the server.
        return entry;
      }
    }),
  );
}

export const toTrack = (entry: PlaylistEntry): Track => ({
  id: entry.id,
  url: entry.url,
  duration: entry.duration,
  title: entry.title,
  artist: entry.artist,
  album: entry.album,
  artwork: entry.artwork,
});

/** Names a track. Its number alone may be that of another kind of sound, too. */
export const keyOf = ({ audio_id, music_source, music_source_id }: PlaylistEntry) =>
  `${audio_id} ${music_source} ${music_source_id}`;

/** Whether two playlists hold the same sounds, so that the running one can go on. */
export const isSameQueue = (a: readonly PlaylistEntry[], b: readonly PlaylistEntry[]) =>
  a.length === b.length &&
  a.every(
    (entry, index) =>
      entry.audio_id === b[index]!.audio_id && entry.is_audition === b[index]!.is_audition,
  );

interface Continuation {
  /** The track of the newer playlist that is heard next. */
  index: number;
  /**
   * `same`: what sounds goes on. `full`, `preview`: the same track, until now heard as the other of
   * the two. `next`: it has gone, and makes way for the next one that is left.
   */
  heard: 'same' | 'full' | 'preview' | 'next';
}

/** Tells how a newer playlist goes on for who has heard this track of the one before. */
export function findContinuation(
  playlist: readonly PlaylistEntry[],
  before: readonly PlaylistEntry[],
  heardIndex: number,
): Continuation {
  const placeOf = (one: PlaylistEntry) =>
    playlist.findIndex((entry) => keyOf(entry) === keyOf(one));
  const left = before.slice(heardIndex).find((one) => placeOf(one) >= 0);
  const index = left ? placeOf(left) : 0;
  if (!left || left !== before[heardIndex]) return { index, heard: 'next' };
  const { is_audition } = playlist[index]!;
  if (is_audition === left.is_audition) return { index, heard: 'same' };
  return { index, heard: is_audition ? 'preview' : 'full' };
}
