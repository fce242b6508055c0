import type { TextRow, Texts } from '@/core/state/language';
import { accountTexts } from '@/shared/account/texts';
import type { ReportedKind } from './tipOff';

export const texts = {
  report: ['举报', '舉報', 'Report'],
  title: ['提示', '提示', 'Alert'],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
  taken: [
    '举报成功，我们将尽快处理您的反馈',
    '舉報成功，我們將盡快處理您的反饋',
    'Report submitted successfully. We will process your report as soon as possible.',
  ],
  notLogin: [
    '您还没有登录，请先登录',
    '您還沒有登入，請先登入',
    'You are not logged in yet. Please login or sign up first.',
  ],
  refused: accountTexts.refused,
} satisfies Texts;

/** Tablets ask in different words to sign in, except on music videos. */
export const tabletSignedOut: TextRow = ['您还没有登录，请先登录', '您還沒有登錄，請先登錄'];

export const kindTexts = {
  animation: {
    question: [
      '您是否要举报该动画？',
      '您是否要舉報該動畫？',
      'Do you want to report this animation?',
    ],
    gone: ['该动画已不存在', '該動畫已不存在', 'This animation no longer exists.'],
  },
  article: {
    question: [
      '您是否要举报该篇文章？',
      '您是否要舉報該篇文章？',
      'Do you want to report this article?',
    ],
    gone: ['该文章已不存在', '該文章已不存在', 'This article no longer exists.'],
  },
  musicVideo: {
    question: ['您是否要举报该视频？', '您是否要舉報該視訊？', 'Do you want to report this video?'],
    gone: ['该视频已不存在', '該視訊已不存在', 'This video no longer exists.'],
  },
} satisfies Record<ReportedKind, Texts>;
