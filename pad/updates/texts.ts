import type { Texts } from '@/core/state/language';

export const texts = {
  date: ['{month}月{day}日', '{month}月{day}日'],
  open: ['打开', '打開'],
  failed: ['- 网络有误，请稍后重试 -', '- 網路有誤，請稍後重試 -'],
  title: ['提示', '提示'],
  button: ['好', '好'],
  notSupported: ['当前App版本不支持打开，请更新App', '當前App版本不支持打開，請更新App'],
} satisfies Texts;
