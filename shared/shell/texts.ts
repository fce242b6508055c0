import type { Texts } from '@/core/state/language';

/** What stands in place of content that couldn't be loaded. */
export const failureTexts = {
  failed: [
    '- 网络有误，请稍后重试 -',
    '- 網路有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
  retry: ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed, click here to retry.'],
} satisfies Texts;
