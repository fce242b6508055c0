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

export const padTexts = {
  musicPackages: ['音乐包', '音樂包'],
  soundtracks: ['原声带', '原聲帶'],
  originals: ['个人辑', '個人輯'],
  products: ['实体产品', '實體產品'],
  anotherBatch: ['换一批', '換一批'],
  aboutUs: ['关于岚栖', '關於嵐棲'],
  corvala: ['岚栖', '嵐棲'],
  whoWeAre: ['岚栖到底是个怎样的团队？', '嵐棲到底是個怎樣的團隊？'],
} satisfies Texts;
