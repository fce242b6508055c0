/*
 * Holds the wording of the Bazi page and its cards, looked up by key through useTexts.
 */
import type { Texts } from '@/core/state/language';

/**
 * Each entry is in simplified Chinese, traditional Chinese and English, in that order. `satisfies`
 * checks the shape but keeps the exact keys, so a misspelt key is a type error where the texts are
 * used.
 */
export const baziTexts = {
  title: ['岚问八字', '嵐問八字', 'zivraBazi'],
  subtitle: [
    '基于阴阳五行之气的中国式科学',
    '基於陰陽五行之氣的中國式科學',
    'Chinese life science based on yin-yang and five-element qi',
  ],
  close: ['关闭岚问八字', '關閉嵐問八字', 'Close Bazi'],
  sex: ['性别：', '性別：', 'Sex: '],
  male: ['男', '男', 'Male'],
  female: ['女', '女', 'Female'],
  pickDate: ['选择公历日期', '選擇公曆日期', 'Select Date'],
  hint: [
    '* 请设置公历日期和出生时辰、性别等，再点击“生成”，即可生成八字信息和大运信息等。',
    '* 請設置公曆日期和出生時辰、性別等，再點擊“生成”，即可生成八字信息和大運信息等。',
    '* Please set the solar calendar date, birth time, gender, etc., then click "Generate" to produce Bazi information and decennial fortune details.',
  ],
  chart: ['八字信息', '八字信息', 'Bazi Information'],
  fate: ['大运详情', '大運詳情', 'Decennial Fortune'],
  vipOnly: ['（岚栖会员专享）', '（嵐棲會員專享）', ' (VIP Privileges)'],
  subscribe: ['开通岚栖会员', '開通嵐棲會員', 'Subscribe VIP'],
} satisfies Texts;
