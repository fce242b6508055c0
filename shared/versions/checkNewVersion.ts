import { dispatch, getLayout, getState } from '@/core/state';
import { setVersionTip } from '@/core/state/actions';
import { switchFeatures } from './features';
import type { VersionCheckReply, VersionTip } from './records';
import { requestVersionCheck } from './requests';
import { decideUpgrade, noTip } from './rules';
import { showUpgrade } from './showUpgrade';
import { noteNewestUpdate } from './updateMarkers';

/** The kept offers. Phones ignore them, as they offer a new version at every launch. */
function readTip(): VersionTip {
  const { server_latest_version, version_tip_times, version_last_tip_time } = getState();
  return getLayout() === 'phone'
    ? noTip('')
    : {
        version: server_latest_version,
        times: version_tip_times,
        lastTime: version_last_tip_time,
      };
}

function offerUpgrade(reply: VersionCheckReply) {
  const upgrade = decideUpgrade(reply, readTip(), Date.now());
  if (upgrade.kind === 'none') return;
  if (upgrade.kind === 'offered') {
    const { version, times, lastTime } = upgrade.tip;
    dispatch(setVersionTip(version, times, lastTime));
  }
  void showUpgrade(upgrade.texts, reply.download_url ?? '', upgrade.kind === 'forced');
}

const report = (error: Error) => console.warn('version check:', error.name);

/** Asks the server for a newer version; false when there was no answer. */
export async function checkNewVersion(): Promise<boolean> {
  const reply = await requestVersionCheck();
  if (!reply) return false;
  noteNewestUpdate(reply.last_update_creation_time).catch(report);
  offerUpgrade(reply);
  switchFeatures(reply);
  return true;
}
