import type { Texts } from '@/core/state/language';

export const texts = {
  listTag: ['音乐', '音樂'],
  listTitle: ['Smartlist', 'Smartlist'],
  listSubtitle: ['AI 推荐曲目', 'AI 推薦曲目'],
  playAll: ['播放全部', '播放全部'],

  soundtracks: ['原声带', '原聲帶'],
  soundtracksSubtitle: ['动画 · 影视 · 游戏', '動畫 · 影視 · 遊戲'],
  originals: ['个人辑', '個人輯'],
  originalsSubtitle: ['岚栖原创与合作', '嵐棲原創與合作'],
  albumTag: ['专辑', '專輯'],
  packages: ['音乐包', '音樂包'],
  packagesSubtitle: ['场景定制曲目', '場景定製曲目'],
  packagesTag: ['合集', '合集'],
} satisfies Texts;
