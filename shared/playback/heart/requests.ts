import { act } from '@/core/acting/act';
import { loadRecord } from '@/core/loading/ask';
import { flag, id, number, record } from '@/core/loading/read';
import { succeeded, type Request } from '@/core/server/request';
import type { PlaylistEntry } from '@/core/state/records';

/** A favourite audio on the server. */
const readFavorite = record({ favorite_music_id: id() });
const readStatus = record({ code: number(), favorited: flag(), favorite_music_id: number() });

/** Id of the favourite; undefined when the audio isn't one or the server gave no answer. */
export async function getMusicFavoriteStatus(audioId: number): Promise<number | undefined> {
  const question: Request = {
    path: ['favorite_music', 'favorite_status'],
    query: { audio_id: audioId },
    introduction: 'none',
  };
  const answer = await loadRecord(question, readStatus);
  return answer?.code === 200 && answer.favorited ? answer.favorite_music_id : undefined;
}

const notLogin = [15101, 401];

/** Adds an audio to the user's favourites. `known` means that it was one already. */
export async function favoriteMusic(
  entry: Pick<PlaylistEntry, 'audio_id' | 'music_source' | 'music_source_id'>,
  userId: number,
) {
  const { outcome, reply } = await act(
    {
      path: ['favorite_music'],
      body: {
        audio_id: entry.audio_id,
        audio_source_type: entry.music_source.toLowerCase(),
        audio_source_id: entry.music_source_id,
      },
      success: ({ code }, status) => succeeded(status) && code === undefined,
      userId,
    },
    {
      success: 'added',
      notLogin,
      10004: 'missingParams',
      10005: 'canNotFindMusic',
      10006: 'known',
      10007: 'missingParams',
      10008: 'missingParams',
      67001: 'canNotSupportFavoriteSource',
      67002: 'canNotFindMusicSource',
    },
  );
  if (outcome !== 'added' && outcome !== 'known') return { outcome };
  const favorite = readFavorite(reply);
  return favorite ? { outcome, favorite } : { outcome: 'refused' as const };
}

/** Removes a favourite; answers why it is still there. One that was gone before counts as removed. */
export async function cancelFavoriteMusic(id: number, userId: number) {
  const { outcome } = await act(
    { method: 'DELETE', path: ['favorite_music', id], success: 'status', userId },
    { success: 'gone', 404: 'gone', notLogin },
  );
  return outcome === 'gone' ? undefined : outcome;
}
