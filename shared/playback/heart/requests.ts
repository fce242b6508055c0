import { request, requestStatus, succeeded } from '@/core/server/request';
import type { PlaylistEntry } from '@/core/state/records';

/** One of the user's favourite audios as the server keeps it. */
export interface FavoriteMusicRecord {
  favorite_music_id: number;
  audio: { audio_id: number };
}

/** Why the server won't keep a favourite. */
export type Refusal =
  | 'missingParams'
  | 'canNotFindMusic'
  | 'canNotSupportFavoriteSource'
  | 'canNotFindMusicSource'
  | 'unknownError';

export type Addition =
  | { kind: 'added'; record: FavoriteMusicRecord }
  | { kind: 'known'; id: number }
  | { kind: 'refused'; reason: Refusal };

const refusals: Record<number, Refusal> = {
  10004: 'missingParams',
  10005: 'canNotFindMusic',
  10007: 'missingParams',
  10008: 'missingParams',
  67001: 'canNotSupportFavoriteSource',
  67002: 'canNotFindMusicSource',
};
const ALREADY_THERE = 10006;

/** The favourite's id, or nothing when the audio is none or the server can't say. */
export async function getMusicFavoriteStatus(audioId: number): Promise<number | undefined> {
  const reply = await request<{ code?: number; favorited?: boolean; favorite_music_id?: number }>({
    path: ['favorite_music', 'favorite_status'],
    query: { audio_id: audioId },
    introduction: 'none',
  });
  if (!reply.answered || reply.data?.code !== 200 || !reply.data.favorited) return undefined;
  return reply.data.favorite_music_id;
}

export async function favoriteMusic(
  entry: Pick<PlaylistEntry, 'audio_id' | 'music_source' | 'music_source_id'>,
): Promise<Addition> {
  const reply = await request<(FavoriteMusicRecord & { code?: number }) | null>({
    method: 'POST',
    path: ['favorite_music'],
    body: {
      audio_id: entry.audio_id,
      audio_source_type: entry.music_source.toLowerCase(),
      audio_source_id: entry.music_source_id,
    },
  });
  if (!reply.answered || !reply.data) return { kind: 'refused', reason: 'unknownError' };
  const { code, favorite_music_id: id } = reply.data;
  if (code === ALREADY_THERE && id !== undefined) return { kind: 'known', id };
  if (code === undefined && id !== undefined && succeeded(reply.status)) {
    return { kind: 'added', record: reply.data };
  }
  return { kind: 'refused', reason: refusals[code ?? 0] ?? 'unknownError' };
}

/** Whether the favourite is gone, also when it was gone before. */
export async function cancelFavoriteMusic(id: number): Promise<boolean> {
  const status = await requestStatus({ method: 'DELETE', path: ['favorite_music', id] });
  return succeeded(status) || status === 404;
}
