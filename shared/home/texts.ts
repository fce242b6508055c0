import type { Texts } from '@/core/state/language';

export const texts = {
  title: ['岚栖小柘苓', '嵐棲小柘苓', 'Corvala Tolvane'],
  slogan: ['"最懂你的伙伴"', '"最懂妳的夥伴"', '"The Partner Who Knows You Best"'],
  package: ['音乐包', '音樂包', ' Music Package'],
  playing: ['正在播放：', '正在播放：', 'Playing: '],
  open: ['《', '《', '"'],
  close: ['》', '》', '"'],
  next: ['下一首', '下一首', 'Play next'],
  retry: ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed, click here to retry.'],
  aboutUs: ['关于岚栖', '關於嵐棲', 'About us'],
  instruction: ['使用说明', '使用說明', 'Instruction'],
} satisfies Texts;
