import type { Texts } from '@/core/state/language';

export const texts = {
  title: ['我喜欢的音乐', '我喜歡的音樂', 'My Favorite Music'],
  unfold: ['展开全部 (共{count}首)', '展開全部 (共{count}首)', 'Expand all ({count})'],
  failed: [
    '- 网络有误，请稍后重试 -',
    '- 網路有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
  empty: ['您暂无收藏任何音乐', '您暫無收藏任何音樂', 'No favorite music yet'],
  toWorks: ['前往“作品”收听音乐 >>', '前往“作品”收聽音樂 >>', "Go to 'Works' for music >>"],
  play: ['播放', '播放', 'Play'],
  cached: ['表示音乐已缓存', '表示音樂已緩存', 'Means the music is cached'],
  move: ['移动', '移動', 'Move'],
} satisfies Texts;

export const vipTexts = {
  title: ['温馨提示', '溫馨提示', 'Alert'],
  cancelText: ['再看看', '再看看', 'Next time'],
  gotoUnlockVipText: ['前往开通', '前往開通', 'Subscribe'],
  allAudiosIsVip: [
    '请开通会员，享听全部音乐',
    '請開通會員，享聽全部音樂',
    'Subscribe VIP for listen all music',
  ],
  audioIsVip: [
    '该音乐是会员专享，请先开通会员',
    '該音樂是會員專享，請先開通會員',
    'The music is exclusive to VIP. Please subscribe first.',
  ],
} satisfies Texts;
