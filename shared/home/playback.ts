import { playUiSound } from '@/core/kit/playUiSound';
import { loadRecord } from '@/core/loading/ask';
import { getState } from '@/core/state';
import { playForMembers } from '@/shared/membership/playForMembers';
import { skipBy } from '@/shared/playback/controls';
import { clearPlaylist, type PlayOutcome } from '@/shared/playback/play';
import { readSmartLabel, type SmartLabelRecord } from '@/shared/smartLabels/records';
import { reloadSmartLabel, smartLabelRequest } from '@/shared/smartLabels/requests';
import { listSmartLabel } from '@/shared/smartLabels/rules';

/** Whether a kept label holds previews of audios that the listener may hear in full by now. */
const isOutdated = ({ audios }: SmartLabelRecord) => {
  const { is_vip, is_music_vip } = getState().my_profile;
  return (is_vip || is_music_vip) && audios.some((it) => it.is_vip_audio && !it.can_listen);
};

let latestPress = 0;

/** Plays a label's audios from the first one that this listener may hear. */
export async function playLabel(label: SmartLabelRecord): Promise<PlayOutcome> {
  const press = ++latestPress;
  const { smart_label_id: id } = label;
  let current = label;
  if (isOutdated(label)) {
    const { playlist } = getState();
    current = (await loadRecord(smartLabelRequest(id), readSmartLabel)) ?? label;
    if (press !== latestPress || playlist !== getState().playlist) return 'outdone';
  }
  // The server has no music for this label, which no membership would change.
  if (current.audios.length === 0) return 'failed';
  return playForMembers({
    source: 'SmartLabel',
    sourceId: id,
    list: listSmartLabel(current),
    reload: reloadSmartLabel(id),
  });
}

export const playNext = () => skipBy(1);

/** Ends the music, if it is a label's. */
export async function stopLabel() {
  if (getState().music_source === 'SmartLabel') await clearPlaylist();
}

export const popBubble = () => playUiSound('bubble.mp3');
