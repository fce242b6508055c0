import { operator } from '@/core/device/settings/operator';
import { exactText, localized, type TranslatedField } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import type { RecommendContentRecord } from './recommended';

/** Descriptions of the labels by their purpose, as the server has none. */
const descriptions = [
  [
    ['睡觉', '睡覺'],
    ['在柔和旋律中缓慢放松，陪你安稳入睡。', '在柔和旋律中緩慢放鬆，陪你安穩入睡。'],
  ],
  [
    ['有点困意', '有點困意'],
    ['适合午后放空与小憩，轻轻收住注意力。', '適合午後放空與小憩，輕輕收住注意力。'],
  ],
  [
    ['躺平', '躺平'],
    ['卸下紧绷节奏，让身体和情绪自然回落。', '卸下緊繃節奏，讓身體和情緒自然回落。'],
  ],
  [
    ['早起', '早起'],
    ['用明亮而温和的节拍，开启清爽的一天。', '用明亮而溫和的節拍，開啟清爽的一天。'],
  ],
  [
    ['清晨', '清晨'],
    ['清透音色搭配舒缓律动，适合晨间整理思绪。', '清透音色搭配舒緩律動，適合晨間整理思緒。'],
  ],
  [
    ['放松', '放鬆'],
    ['缓解紧绷与疲劳，给自己留一点松弛空间。', '緩解緊繃與疲勞，給自己留一點鬆弛空間。'],
  ],
  [
    ['专注', '專注'],
    ['低干扰编排，帮助你进入稳定专注状态。', '低干擾編排，幫助你進入穩定專注狀態。'],
  ],
  [
    ['冥想', '冥想'],
    ['节奏克制、呼吸感强，适合静心与内观。', '節奏克制、呼吸感強，適合靜心與內觀。'],
  ],
] as const;

/** Named as the owner of the rights when nobody else is. */
const studio = ['岚栖音乐工作室', '嵐棲音樂工作室'] as const;

const clean = (text: string) => text.replaceAll('\\n', '').trim();

/** The texts of a recommended label. Only the name replaces a missing traditional text. */
export function packageLines(item: RecommendContentRecord, language: Language) {
  const script = language === 'CHS' ? 0 : 1;
  const chinese = script === 0 ? 'CHS' : 'CHT';
  const textOf = (field: TranslatedField<RecommendContentRecord>) =>
    exactText(item, field, chinese);
  const { release_date: date } = item;
  const name = clean(localized(item, 'title', chinese));
  const described = descriptions.find(([names]) => names[script] === name);
  const rights = textOf('copyright_information') || textOf('copyright');
  return {
    name,
    year: typeof date === 'string' && date.length >= 4 ? `（${date.slice(0, 4)}）` : '',
    subtitle: clean(textOf('subtitle') || item.english_title || item.title_eng || ''),
    description: described?.[1][script] ?? '',
    rights: `© ${rights || operator.name || studio[script]}`,
  };
}
