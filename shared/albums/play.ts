import { info } from '@/core/device/info';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { playFrom, type PlayOutcome, type PlayRequest } from '@/shared/playback/play';
import type { AlbumDiskRecord, AlbumRecord } from './records';
import { getDiskSourceId, listAlbum, listDisk, listMaster } from './rules';

const repeatsSingle = info.layout === 'phone';

async function playOrSubscribe(request: PlayRequest): Promise<PlayOutcome> {
  const outcome = await playFrom({ ...request, repeatsSingle });
  if (outcome === 'locked') openRoute('SubscribeVip');
  return outcome;
}

/** Plays the album from one of its tracks, or from the first that can be played. */
export const playAlbum = (album: AlbumRecord, position?: number) =>
  playOrSubscribe({ source: 'Album', sourceId: album.album_id, list: listAlbum(album), position });

export const playDisk = (album: AlbumRecord, disk: AlbumDiskRecord, position: number) =>
  playOrSubscribe({
    source: 'AlbumDisk',
    sourceId: getDiskSourceId(album, disk, position),
    list: listDisk(album, disk, position),
  });

/** Either membership is enough for the master tape. */
export async function playMaster(album: AlbumRecord): Promise<PlayOutcome> {
  const { is_vip, is_music_vip } = getState().my_profile;
  if (!album.master_audio || (!is_vip && !is_music_vip)) {
    openRoute('SubscribeVip');
    return 'locked';
  }
  const list = listMaster(album, album.master_audio);
  return playOrSubscribe({ source: 'AlbumMaster', sourceId: album.album_id, list });
}
