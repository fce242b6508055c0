import type { Texts } from '@/core/state/language';
import { offerTexts as usualOffer } from '@/shared/shortVideos/texts';

export const texts = {
  heading: ['岚看影片', '岚看影片', 'zivraMovie'],
  close: ['关闭', '關閉', 'Close'],
} satisfies Texts;

/** Texts of the grid and the episode card. */
export const gridTexts = {
  count: (count: number) => `共 ${count} 集`,
  choose: (count: number) => `选择集数（共 ${count} 集）`,
  number: (position: number) => `EP.${position + 1}`,
  untitled: (position: number) => `第${position + 1}集`,
  playing: '播放中',
};

/** Texts that lie over a single episode. */
export const offerTexts = {
  ...usualOffer,
  coins: ['使用{n}岚币解锁此集', '使用{n}嵐幣解鎖此集', 'Unlock this video with {n} zivraCoins'],
} satisfies Texts;
