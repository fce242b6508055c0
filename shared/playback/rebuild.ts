import { loadPage, loadRecord } from '@/core/loading/ask';
import { getState } from '@/core/state';
import { readAlbum } from '@/shared/albums/records';
import { albumRequest } from '@/shared/albums/requests';
import { listAlbum } from '@/shared/albums/rules';
import { readMusicPackage } from '@/shared/musicPackages/records';
import { musicPackageRequest } from '@/shared/musicPackages/requests';
import { listMusicPackage } from '@/shared/musicPackages/rules';
import { readSmartLabel, readSmartListRow } from '@/shared/smartLabels/records';
import { smartLabelRequest } from '@/shared/smartLabels/requests';
import { listSmartLabel, listSmartList } from '@/shared/smartLabels/rules';
import { isSameQueue, toEntries } from './entries';
import { replacePlaylist } from './play';
import type { ListedAudio } from './records';

/** Loads the content of the running playlist again, with what the user may hear of it now. */
async function getAudiosWithMusicSource(): Promise<ListedAudio[] | undefined> {
  const { music_source, music_source_id: id, playlist, playlist_index } = getState();
  switch (music_source) {
    case 'Album':
    case 'AlbumMaster': {
      const album = await loadRecord(albumRequest(id), readAlbum);
      return album && listAlbum(album);
    }
    case 'MusicPackage': {
      const musicPackage = await loadRecord(musicPackageRequest(id), readMusicPackage);
      return musicPackage && listMusicPackage(musicPackage);
    }
    case 'SmartLabel': {
      const label = await loadRecord(smartLabelRequest(id), readSmartLabel);
      return label && listSmartLabel(label);
    }
    case 'SmartList': {
      // The list is longer than the playlist, which lacks the locked audios, so enough of it must
      // be loaded to reach the current one.
      const place = Number(playlist[playlist_index]?.id ?? 0) + 1;
      const lastQuery = { limit: Math.max(playlist.length, place) };
      const page = await loadPage({ path: ['smart_list'], lastQuery }, readSmartListRow);
      return page && listSmartList(page.items);
    }
    default:
      console.log('the music source not support update playlist:', music_source);
      return undefined;
  }
}

/**
 * Turns the previews of the running playlist into full tracks; call it after a membership began.
 */
export async function updatePlaylistForVip() {
  const { playlist, music_source, music_source_id } = getState();
  if (!playlist.some((entry) => entry.is_vip_audio && entry.is_audition)) return;
  const list = await getAudiosWithMusicSource();
  const now = getState();
  const isSame = now.music_source === music_source && now.music_source_id === music_source_id;
  const entries = list ? toEntries(list) : [];
  if (entries.length === 0 || !isSame || isSameQueue(entries, now.playlist)) return;
  await replacePlaylist(entries);
}
