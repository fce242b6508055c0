import { player } from '@/core/device/player';
import { emit } from '@/core/events';
import { given } from '@/core/kit/given';
import { showAlert } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { textsNow, type Texts } from '@/core/state/language';
import type { AppState } from '@/core/state/records';
import { playOther } from './controls';
import { clearPlaylist } from './play';
import { getNextFreeAudioIndex, isHeldBack, needsVip } from './vipRules';

const texts = {
  title: ['提示', '提示', 'Alert'],
  locked: [
    '该音乐需要开通会员才能收听',
    '該音樂需要開通會員才能收聽',
    'This music requires a VIP to listen it.',
  ],
  cancel: ['再看看', '再看看', 'Cancel'],
  activate: ['前往开通', '前往開通', 'Activate'],
  thisLocked: [
    '这首音乐需要开通会员才能收听',
    '這首音樂需要開通會員才能收聽',
    'This music requires subscribe VIP to listen it.',
  ],
  playNext: ['播下一首', '播下一首', 'Play next'],
  subscribe: ['前往开通', '前往開通', 'Subscribe'],
} satisfies Texts;

export function goToUnlockVip() {
  emit('unlockVip', {});
  openRoute('SubscribeVip');
}

const playNextTrack = () =>
  playOther((active) => getNextFreeAudioIndex(getState().playlist, active));

let isAsking = false;

/** Pauses what the user may not hear, and offers a membership or the next free track. */
export async function checkPlayVipAudio(index: number, state: AppState) {
  if (!isHeldBack(index, state)) return;
  await player.pause();
  if (isAsking) return;
  isAsking = true;
  const t = textsNow(texts);
  const isAllLocked = state.playlist.every(needsVip);
  const [grey, blue] = given(['#555', '#078eff']);
  try {
    const pressed = await showAlert({
      title: t.title,
      message: isAllLocked ? t.locked : t.thisLocked,
      buttons: isAllLocked
        ? [
            { text: t.cancel, color: grey },
            { text: t.activate, color: blue },
          ]
        : [
            { text: t.playNext, color: blue },
            { text: t.subscribe, color: blue },
          ],
    });
    if (pressed === 1) goToUnlockVip();
    else if (pressed === 0) await (isAllLocked ? clearPlaylist() : playNextTrack());
  } finally {
    isAsking = false;
  }
}

/** Stops the current track when it isn't covered by the membership of a user who has just come. */
export function recheckPlaying() {
  const state = getState();
  if (state.is_playing) void checkPlayVipAudio(state.playlist_index, state);
}
