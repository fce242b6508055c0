import type { RouteRows } from '@/core/navigation/table';
import { headers } from '../headers';
import { homePages } from './homePages';

/** Pages that hold several others as tabs. Their pages are rows too. */
export const tabs: RouteRows = {
  BottomTab: {},
  HomeTopTabs: { pages: homePages },
  WorkTopTabs: {
    screen: () => import('@/phone/works/WorkTopTabs'),
    pages: {
      SmartList: {
        title: ['单曲表', '單曲表', 'Tracks'],
        screen: () => import('@/phone/works/SmartList'),
      },
      OSTAlbums: {
        title: ['原声带', '原聲帶', 'OST'],
        params: { albumType: 0 },
        screen: () => import('@/phone/albums/Albums'),
      },
      OriginalAlbums: {
        title: ['个人辑', '個人輯', 'Original'],
        params: { albumType: 1 },
        screen: () => import('@/phone/albums/Albums'),
      },
    },
  },
  Workhub: {
    screen: () => import('@/phone/works/WorkhubSideTabs'),
    header: headers.plain,
    title: ['创作基地', '創作基地', 'Workhub'],
    firstPage: 'Animation',
    pages: {
      Pending: { title: ['待审核', '待審核', 'Pending'], params: { themeType: -1 } },
      Animation: { title: ['动画', '動畫', 'Animation'], params: { themeType: 0 } },
      Game: { title: ['游戏', '遊戲', 'Game'], params: { themeType: 1 } },
      Drama: { title: ['电视剧', '電視劇', 'TV\nSeries'], params: { themeType: 7 } },
      RadioDrama: { title: ['广播剧', '廣播劇', 'Radio\nDrama'], params: { themeType: 2 } },
      Commercial: { title: ['组织', '組織', 'Commer\n-cial'], params: { themeType: 4 } },
      Brand: { title: ['品牌', '品牌', 'Brand'], params: { themeType: 3 } },
      VRAR: { title: ['VR/AR', 'VR/AR', 'VR/AR'], params: { themeType: 8 } },
      Personal: { title: ['个人', '個人', 'Personal'], params: { themeType: 5 } },
      Others: { title: ['原创', '原創', 'Original'], params: { themeType: 6 } },
    },
  },
  ZivraMuse: {
    screen: () => import('@/phone/creation/ZivraMuseTabs'),
    presentation: 'modal',
    pages: {
      Compose: { title: ['作曲工具', '作曲工具', 'Compose Tool'] },
      MyWork: { title: ['我的创作', '我的创作', 'My Work'] },
    },
  },
  ShopTopTabs: {
    screen: () => import('@/phone/shop/ShopTopTabs'),
    pages: {
      VIP: { title: ['岚栖会员', '嵐棲會員', 'VIP'] },
      Shop: { title: ['实体产品', '實體產品', 'Product'] },
    },
  },
  AboutUs: {
    screen: () => import('@/phone/about/AboutUsTabs'),
    pages: {
      OurEnterprise: { title: ['公司简介', '公司簡介', 'Enterprise'] },
      OurTeam: { title: ['核心团队', '核心團隊', 'Core Team'], params: { identity: 3 } },
      AiTeam: { title: ['AI生命体', 'AI生命體', 'AI Being'], params: { identity: 6 } },
      OurHistory: { title: ['发展历史', '發展歷史', 'History'] },
    },
  },
  Instruction: {
    screen: () => import('@/phone/about/InstructionTabs'),
    pages: {
      HowToUse: { title: ['如何使用', '如何使用', 'How To Use'] },
      IntellectualProperty: {
        title: ['知识产权声明', '智慧產權宣告', 'Intellectual Property'],
      },
    },
  },
};
