import type { Texts } from '@/core/state/language';

export const texts = {
  musicPackages: ['音乐包', '音樂包'],
  soundtracks: ['原声带', '原聲帶'],
  originals: ['个人辑', '個人輯'],
  products: ['实体产品', '實體產品'],
  anotherBatch: ['换一批', '換一批'],
  aboutUs: ['关于岚栖', '關於嵐棲'],
  corvala: ['岚栖', '嵐棲'],
  whoWeAre: ['岚栖到底是个怎样的团队？', '嵐棲到底是個怎樣的團隊？'],
} satisfies Texts;
