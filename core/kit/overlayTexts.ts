import type { Texts } from '@/core/state/language';

export const overlayTexts = {
  ok: ['好的', '好的', 'OK'],
  cancel: ['取消', '取消', 'Cancel'],
  wait: ['请稍候', '請稍候', 'Please wait'],
} satisfies Texts;
