import type { Texts } from '@/core/state/language';

export const barTexts = {
  open: ['打开播放器：', '打開播放器：', 'Open the player:'],
  empty: ['没有正在播放的音乐', '沒有正在播放的音樂', 'Nothing is playing'],
  loading: ['正在载入', '正在載入', 'Loading'],
  failed: ['无法播放', '無法播放', 'Can’t play'],
  play: ['播放', '播放', 'Play'],
  pause: ['暂停', '暫停', 'Pause'],
  stop: ['停止载入', '停止載入', 'Stop loading'],
  playlist: ['播放列表', '播放列表', 'Playlist'],
} satisfies Texts;
