import { info } from '@/core/device/info';
import { settings } from '@/core/device/settings';
import { dispatch, getState } from '@/core/state';
import { setShareModal } from '@/core/state/actions';
import { shareLink } from './shareLink';

type Id = string | number;

function showCode(site: string, path: Id[], id: Id) {
  const profileId = getState().my_profile.id;
  const link = shareLink({ site, path, id, profileId, time: Date.now(), system: info.os });
  dispatch(setShareModal(true, link));
}

const albumPaths = ['ost_albums', 'original_albums', 'request_albums'];

/** Shows an album's page on the mobile site as a code to scan. */
export const shareAlbum = (id: Id, type: Id = 0) =>
  showCode(
    `${settings.mobileSite}/#`,
    ['our_works', albumPaths[Number(type)] ?? albumPaths[0]!, id],
    id,
  );

export const shareMusicPackage = (id: Id) =>
  showCode(settings.mobileSite, ['music_package', id], id);
