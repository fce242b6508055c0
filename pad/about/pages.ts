import type { InnerRow } from '@/core/navigation/table';

/** The pages about the company, in order, under the names by which others open them. */
export const aboutUsPages = {
  OurEnterprise: {
    screen: () => import('@/shared/about/OurEnterprise'),
    title: ['公司简介', '公司簡介'],
  },
  OurTeam: {
    screen: () => import('@/shared/about/OurTeam'),
    title: ['核心团队', '核心團隊'],
    extras: { identity: 3 },
  },
  AiTeam: {
    screen: () => import('@/shared/about/OurTeam'),
    title: ['AI生命体', 'AI生命體'],
    extras: { identity: 6 },
  },
  OurHistory: {
    screen: () => import('@/shared/about/OurHistory'),
    title: ['发展历史', '發展歷史'],
  },
  IntellectualProperty: {
    screen: () => import('@/shared/about/IntellectualProperty'),
    title: ['产权声明', '產權宣告'],
  },
} satisfies Record<string, InnerRow>;
