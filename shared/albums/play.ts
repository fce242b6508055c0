import { openRoute } from '@/core/navigation';
import { getLayout, getState } from '@/core/state';
import { playForMembers } from '@/shared/membership/playForMembers';
import type { PlayOutcome } from '@/shared/playback/play';
import { reloadFrom } from '@/shared/playback/rebuild';
import { readAlbum, type AlbumDiskRecord, type AlbumRecord } from './records';
import { albumRequest } from './requests';
import { getDiskSourceId, getSortedDisks, listAlbum, listDisk, listMaster } from './rules';

/** Plays the album from one of its tracks, or from the first that can be played. */
export const playAlbum = (album: AlbumRecord, position?: number) =>
  playForMembers({
    source: 'Album',
    sourceId: album.album_id,
    list: listAlbum(album),
    reload: reloadFrom(albumRequest(album.album_id), readAlbum, listAlbum),
    position,
    // On tablets the button for the whole album always starts at the beginning.
    anew: position === undefined && getLayout() === 'tablet',
  });

export function playDisk(album: AlbumRecord, disk: AlbumDiskRecord, position: number) {
  const sourceId = getDiskSourceId(album, disk, position);
  return playForMembers({
    source: 'AlbumDisk',
    sourceId,
    list: listDisk(album, disk, position),
    reload: reloadFrom(albumRequest(album.album_id), readAlbum, (latest) =>
      getSortedDisks(latest).flatMap((one, place) =>
        getDiskSourceId(latest, one, place) === sourceId ? listDisk(latest, one, place) : [],
      ),
    ),
  });
}

/** Either membership is enough for the master tape. */
export async function playMaster(album: AlbumRecord): Promise<PlayOutcome> {
  const { is_vip, is_music_vip } = getState().my_profile;
  if (!album.master_audio || (!is_vip && !is_music_vip)) {
    openRoute('SubscribeVip');
    return 'locked';
  }
  const { album_id: sourceId } = album;
  return playForMembers({
    source: 'AlbumMaster',
    sourceId,
    list: listMaster(album, album.master_audio),
    reload: reloadFrom(albumRequest(sourceId), readAlbum, (latest) =>
      latest.master_audio ? listMaster(latest, latest.master_audio) : [],
    ),
    position: 0,
  });
}
