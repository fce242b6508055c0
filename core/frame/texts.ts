import type { Texts } from '@/core/state/language';

export const texts = {
  back: ['返回', '返回', 'Back'],
  broken: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error has occurred, please try again later.',
  ],
} satisfies Texts;
