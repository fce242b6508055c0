import { playUiSound } from '@/core/kit/playUiSound';
import { loadRecord } from '@/core/loading/ask';
import { getState } from '@/core/state';
import { playForMembers } from '@/shared/membership/playForMembers';
import { skipBy } from '@/shared/playback/controls';
import { clearPlaylist, type PlayRequest } from '@/shared/playback/play';
import { readSmartLabel, type SmartLabelRecord } from '@/shared/smartLabels/records';
import { reloadSmartLabel, smartLabelRequest } from '@/shared/smartLabels/requests';
import { listSmartLabel } from '@/shared/smartLabels/rules';
import { asNew, isNew } from './requests';

/** Whether a kept label holds previews of audios that the listener may hear in full by now. */
const isOutdated = ({ audios }: SmartLabelRecord) => {
  const { is_vip, is_music_vip } = getState().my_profile;
  return (is_vip || is_music_vip) && audios.some((it) => it.is_vip_audio && !it.can_listen);
};

/** The server may have no music for a label, which no membership would change. */
const toRequest = (label: SmartLabelRecord): PlayRequest | undefined =>
  label.audios.length === 0
    ? undefined
    : {
        source: 'SmartLabel',
        sourceId: label.smart_label_id,
        list: listSmartLabel(label),
        reload: reloadSmartLabel(label.smart_label_id),
      };

/**
 * How long a press waits for the server, in ms. On a bad line it plays the label as it was kept, with
 * the files on the device.
 */
const PATIENCE_MS = 2000;

/** The latest records of the labels that show, as far as those had to be asked for. */
const renewed = new WeakMap<SmartLabelRecord, SmartLabelRecord>();

/**
 * The label as it is now: the addresses of an older one may have run out. One that comes without music
 * plays as it was shown.
 */
async function loadAnew(label: SmartLabelRecord) {
  const request = smartLabelRequest(label.smart_label_id);
  const patience = isOutdated(label) ? undefined : PATIENCE_MS;
  const latest = await loadRecord({ ...request, patience }, readSmartLabel);
  if (!latest?.audios.length) return toRequest(label);
  renewed.set(label, asNew(latest));
  return toRequest(latest);
}

/**
 * Plays a label's audios from the first one that this listener may hear: at once if they came in the
 * last few minutes.
 */
export function playLabel(label: SmartLabelRecord) {
  const known = renewed.get(label) ?? label;
  return playForMembers((isNew(known) && toRequest(known)) || loadAnew(label));
}

export const playNext = () => skipBy(1);

/** Ends the music, if it is a label's. */
export async function stopLabel() {
  if (getState().music_source === 'SmartLabel') await clearPlaylist();
}

export const popBubble = () => playUiSound('bubble.mp3');
