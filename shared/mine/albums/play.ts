import { act } from '@/core/acting/act';
import { getState } from '@/core/state';
import { playFrom } from '@/shared/playback/play';
import { reloadFrom } from '@/shared/playback/rebuild';
import { listAlbumAudios, readAlbumAudios } from './records';

interface PlayedAll {
  outcome: 'playing' | 'notAnyAudioCanPlay' | 'notLogin' | 'networkError' | 'unknownError';
  /** The server's own words for an error that we have no text for. */
  details?: string;
}

/** Plays every track of every favourite album. `onLoaded` is called when the tracks are known. */
export async function playAllAlbums(onLoaded: () => void): Promise<PlayedAll> {
  const { id: userId, user } = getState().my_profile;
  const request = { path: ['favorite', 'album_audios'], query: { username: user.username } };
  const { outcome, code, reply } = await act(
    { ...request, method: 'GET', success: 'code', userId },
    { success: 'loaded', notLogin: [40001, 40002] },
  );
  if (outcome === 'notLogin') return { outcome };
  if (outcome !== 'loaded') {
    if (code) return { outcome: 'unknownError', details: ` [${code}]` };
    const { error_message: message } = reply;
    if (message) return { outcome: 'unknownError', details: `\n${String(message)}` };
    return { outcome: outcome === 'refused' ? 'unknownError' : 'networkError' };
  }
  // Somebody else has signed in meanwhile, who didn't ask for this music.
  if (getState().my_profile.id !== userId) return { outcome: 'playing' };
  onLoaded();
  const reload = reloadFrom(request, readAlbumAudios, listAlbumAudios);
  const played = await playFrom({
    source: 'FavoriteAlbumAudios',
    sourceId: 0,
    list: listAlbumAudios(readAlbumAudios(reply) ?? []),
    // The next user would get the tracks of albums of their own.
    reload: async () => (getState().my_profile.id === userId ? reload() : []),
    anew: true,
  });
  return { outcome: played === 'locked' ? 'notAnyAudioCanPlay' : 'playing' };
}
