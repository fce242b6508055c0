import type { Texts } from '@/core/state/language';

export const elementTexts = {
  title: ['五行图生成', '五行圖生成', 'Five Elements Generate'],
  note: ['本项目仅供娱乐', '本項目僅供娛樂', 'For entertainment only'],
  pickDate: ['选择日期', '選擇日期', 'Select Date'],
} satisfies Texts;

/** Texts that the elements and the whole reading of a birth have in common. */
export const birthTexts = {
  legend: ['* 浅色圆圈代表是杂气', '* 淺色圓圈代表是雜氣', '* Light circles = misc energy'],
  date: ['公历日期：', '公曆日期：', 'Birth Date: '],
  hour: ['出生时辰：', '出生時辰：', 'Birth Hour: '],
  generate: ['生成', '生成', 'Generate'],
} satisfies Texts;
