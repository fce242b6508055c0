import { player } from '@/core/device/player';
import { listen } from '@/core/events';
import { given } from '@/core/kit/given';
import { showToast } from '@/core/kit/overlay';
import { getLayout, getState } from '@/core/state';
import { textsFor, type Texts } from '@/core/state/language';
import type { Language } from '@/core/state/records';

const texts = {
  before: ['您已完成', '您已完成', 'You have completed '],
  hours: ['小时', '小時', ' hour '],
  minutes: ['分钟', '分鐘', ' minute'],
  after: ['的播放', '的播放', ' of playback'],
} satisfies Texts;

export function playedMessage(seconds: number, language: Language | '') {
  const t = textsFor(texts, language);
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor(seconds / 60) % 60;
  return `${t.before}${hours > 0 ? hours + t.hours : ''}${minutes}${t.minutes}${t.after}`;
}

const tabletLook = given({ backgroundColor: '#666', borderRadius: 20, paddingHorizontal: 20 });

/** Stops the music when the sleep timer has run out, and says how long it has played. */
export const followSleepTimer = () =>
  listen('timerReach', ({ countDownInitValue }) => {
    void player.pause();
    const message = playedMessage(countDownInitValue, getState().current_language);
    showToast(message, 3000, { style: getLayout() === 'tablet' ? tabletLook : undefined });
  });
