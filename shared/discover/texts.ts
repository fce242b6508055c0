import type { Texts } from '@/core/state/language';

export const texts = {
  sourceAlbum: ['源专辑', '源專輯', 'Source Album'],
  goAlbum: ['去听专辑', '去聽專輯'],
  expressions: ['多元表达', '多元表達', 'Expressions'],
  empty: ['暂无延伸内容，敬请期待', '暫無延伸內容，敬請期待', 'No extensions yet. Stay tuned.'],
  back: ['返回', '返回', 'Back'],
  play: ['播放', '播放', 'Play'],
  pause: ['暂停', '暫停', 'Pause'],
  notLoaded: ['专辑加载失败，请重试', '專輯載入失敗，請重試', 'The album didn’t load. Try again.'],
} satisfies Texts;

const retry = ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed, tap to retry'] as const;

/** What the pages say of their loading. */
export const loadTexts = {
  phone: { loading: ['正在加载…', '正在載入…', 'Loading…'], retry },
  tablet: { retry },
} satisfies Record<string, Texts>;
