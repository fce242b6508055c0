import type { Texts } from '@/core/state/language';

export const texts = {
  failed: ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed, click here to retry.'],
  none: ['还没有动态', '還沒有動態', 'There are no updates yet.'],
  like: ['赞', '讚', 'Like'],
  board: ['留言板', '留言板', 'Messages'],
  picture: ['图片', '圖片', 'Picture'],
  play: ['播放', '播放', 'Play'],
  pause: ['暂停', '暫停', 'Pause'],
} satisfies Texts;
