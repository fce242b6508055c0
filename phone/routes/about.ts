import { headers } from '../headers';
import type { PhonePages } from './stacks';

/** Pages about the company, the app and its terms. */
export const about = {
  AboutUs: {
    in: ['HomeTab'],
    screen: () => import('@/phone/about/AboutUsTabs'),
    title: ['关于岚栖', '關於嵐棲', 'About us'],
    pages: {
      OurEnterprise: {
        screen: () => import('@/shared/about/OurEnterprise'),
        title: ['公司简介', '公司簡介', 'Enterprise'],
      },
      OurTeam: {
        screen: () => import('@/shared/about/OurTeam'),
        title: ['核心团队', '核心團隊', 'Core Team'],
        extras: { identity: 3 },
      },
      AiTeam: {
        screen: () => import('@/shared/about/OurTeam'),
        title: ['AI生命体', 'AI生命體', 'AI Being'],
        extras: { identity: 6 },
      },
      OurHistory: {
        screen: () => import('@/shared/about/OurHistory'),
        title: ['发展历史', '發展歷史', 'History'],
      },
    },
  },
  Instruction: {
    in: ['HomeTab', 'MyPageTab'],
    screen: () => import('@/phone/about/InstructionTabs'),
    title: ['使用说明', '使用說明', 'Instruction'],
    pages: {
      HowToUse: {
        screen: () => import('@/shared/about/HowToUse'),
        title: ['如何使用', '如何使用', 'How To Use'],
      },
      IntellectualProperty: {
        screen: () => import('@/shared/about/IntellectualProperty'),
        title: ['知识产权声明', '智慧產權宣告', 'Intellectual Property'],
      },
    },
  },
  UserAgreement: {
    in: ['MyPageTab'],
    screen: () => import('@/shared/legal/UserAgreement'),
    header: headers.plain,
    title: ['服务协议', '服務協議', 'User Agreement'],
  },
  FullScreenUserAgreement: {
    in: ['top'],
    screen: () => import('@/shared/legal/UserAgreement'),
    header: headers.plain,
    title: ['服务协议', '服務協議', 'User Agreement'],
  },
  PrivacyPolicy: {
    in: ['MyPageTab'],
    screen: () => import('@/shared/legal/PrivacyPolicy'),
    header: headers.plain,
    title: ['隐私政策', '隱私政策', 'Privacy Policy'],
  },
} satisfies PhonePages;
