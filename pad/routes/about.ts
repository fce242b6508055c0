import { aboutUsPages } from '@/pad/about/pages';
import { headers } from '../headers';
import type { PadPages } from './stacks';

/** Pages about the company, the app and its terms. */
export const about = {
  AboutUs: {
    in: ['Home'],
    topBarPart: 'aboutUsTabs',
    header: undefined,
    title: ['关于我们', '關於我們'],
    presentation: 'push',
    screen: () => import('@/pad/about/AboutUsTabs'),
    pages: aboutUsPages,
  },
  Instruction: {
    in: ['Home'],
    header: undefined,
    title: ['如何使用', '如何使用'],
    screen: () => import('@/pad/about/InstructionTabs'),
    pages: {
      HowToUse: {
        screen: () => import('@/shared/about/HowToUse'),
        title: ['如何使用', '如何使用'],
      },
      IntellectualProperty: {
        screen: () => import('@/shared/about/IntellectualProperty'),
        title: ['知识产权声明', '智慧產權宣告'],
      },
    },
  },
  UserAgreement: {
    in: ['MyPage'],
    screen: () => import('@/shared/legal/UserAgreement'),
    title: ['服务协议', '服務協議'],
  },
  FullScreenUserAgreement: {
    in: ['top'],
    screen: () => import('@/shared/legal/UserAgreement'),
    header: headers.plain,
    title: ['服务协议', '服務協議'],
  },
  PrivacyPolicy: {
    in: ['MyPage'],
    screen: () => import('@/shared/legal/PrivacyPolicy'),
    title: ['隐私政策', '隱私政策'],
  },
} satisfies PadPages;
