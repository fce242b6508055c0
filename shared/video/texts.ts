import type { Texts } from '@/core/state/language';

export const playerTexts = {
  clarity: ['清晰度', '清晰度', 'Clarity'],
  controls: ['控制栏', '控制欄', 'Controls'],
  retry: ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed, click here to retry.'],
  /** Said of a video that has nothing to play. */
  unavailable: ['暂不可用', '暫不可用', 'Not available'],
  play: ['播放', '播放', 'Play'],
  pause: ['暂停', '暫停', 'Pause'],
  place: ['播放进度', '播放進度', 'Position'],
  enlarge: ['全屏', '全屏', 'Full screen'],
  reduce: ['退出全屏', '退出全屏', 'Leave full screen'],
  back: ['返回', '返回', 'Back'],
  share: ['分享', '分享', 'Share'],
  close: ['关闭', '關閉', 'Close'],
} satisfies Texts;

/** Names of the kinds of connection that devices report; all others are `unknown`. */
export const networkTexts = {
  wifi: ['WIFI', 'WIFI', 'WIFI'],
  cellular: ['蜂窝网络', '蜂窩網絡', 'Cellular'],
  none: ['网络不可用', '網絡不可用', 'No Network'],
  unknown: ['未知网络', '未知網絡', 'Unknown Network'],
} satisfies Texts;
