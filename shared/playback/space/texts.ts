import type { Texts } from '@/core/state/language';

export const spaceTexts = {
  player: ['播放器', '播放器', 'Player'],
  close: ['关闭', '關閉', 'Close'],
  share: ['分享', '分享', 'Share'],
  play: ['播放', '播放', 'Play'],
  pause: ['暂停', '暫停', 'Pause'],
  retry: ['无法播放，点按重试', '無法播放，點按重試', 'Can’t play. Tap to try again'],
  previous: ['上一首', '上一首', 'Previous'],
  next: ['下一首', '下一首', 'Next'],
  favorite: ['收藏', '收藏', 'Add to favorites'],
  unfavorite: ['取消收藏', '取消收藏', 'Remove from favorites'],
  previewing: ['正在试听', '正在試聽', 'Previewing'],
  price: ['VIP仅15元/月 · 畅听全曲', 'VIP僅15元/月 · 暢聽全曲', 'VIP ¥15/month Unlock'],
  subscribeTitle: ['温馨提示', '溫馨提示', 'Friendly Reminder'],
  subscribeMessage: [
    '开通会员，享听精美曲目',
    '開通會員，享聽精美曲目',
    'Become VIP and enjoy listening to exquisite music',
  ],
  okay: ['好的', '好的', 'Okay'],
  subscribe: ['前往开通', '前往開通', 'Subscribe'],
} satisfies Texts;
