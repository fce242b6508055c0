import { showToast } from '@/core/kit/overlay';
import { loadRecord } from '@/core/loading/ask';
import { getState, useAppState } from '@/core/state';
import { textsNow } from '@/core/state/language';
import type { AppState } from '@/core/state/records';
import { readAlbum, type AlbumRecord } from '@/shared/albums/records';
import { albumRequest } from '@/shared/albums/requests';
import { listAlbum } from '@/shared/albums/rules';
import { playForMembers } from '@/shared/membership/playForMembers';
import { togglePlaying } from '@/shared/playback/controls';
import { reloadFrom } from '@/shared/playback/rebuild';
import { texts } from './texts';

/** The tracks of the album, or else those of its discs, one disc after the other. */
export const collectAlbumAudios = ({ audios = [], disks = [] }: AlbumRecord) =>
  audios.length > 0 ? audios : disks.flatMap((disk) => disk.audios ?? []);

const listSourceAlbum = (album: AlbumRecord) =>
  listAlbum({
    ...album,
    audios: collectAlbumAudios(album),
    disks: [],
  });

const isCurrentSource = ({ music_source, music_source_id }: AppState, albumId: number) =>
  music_source === 'Album' && String(music_source_id) === String(albumId);

export const useIsAlbumPlaying = (albumId: number | undefined) =>
  useAppState(
    (state) => state.is_playing && albumId !== undefined && isCurrentSource(state, albumId),
  );

/** Plays the album from which a story grew, or pauses and resumes it; says when it can't be loaded. */
export async function playSourceAlbum(albumId: number) {
  const state = getState();
  if (isCurrentSource(state, albumId)) {
    togglePlaying(state.is_playing);
    return;
  }
  const load = async () => {
    const album = await loadRecord(albumRequest(albumId), readAlbum);
    return (
      album && {
        source: 'Album' as const,
        sourceId: album.album_id,
        list: listSourceAlbum(album),
        reload: reloadFrom(albumRequest(albumId), readAlbum, listSourceAlbum),
      }
    );
  };
  if ((await playForMembers(load())) === 'failed') showToast(textsNow(texts).notLoaded);
}
