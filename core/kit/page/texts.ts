import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';

export const texts = {
  unreachable: [
    '- 网络有误，请稍后重试 -',
    '- 網路有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
  again: ['再试一次', '再試一次', 'Try again'],
  retry: ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed, click here to retry.'],
  missing: [
    '该项不存在，可能已下架',
    '該項不存在，可能已下架',
    "This item doesn't exist or may have been taken down.",
  ],
} satisfies Texts;

/** On tablets this text has only its simplified form, whatever language is chosen. */
export const contentLoading = info.layout === 'tablet' ? '正在载入…' : undefined;
