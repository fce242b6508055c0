import { headers } from '../headers';
import { shareable } from './shareable';
import { everywhere, type PhonePages } from './stacks';

const myWork = () => import('@/shared/compositions/MyWork');
const themes = () => import('@/phone/creation/Themes');

/** Pages to compose, and to work on themes together. */
export const creation = {
  Workhub: {
    in: ['MyPageTab'],
    screen: () => import('@/phone/works/WorkhubSideTabs'),
    header: headers.plain,
    title: ['创作基地', '創作基地', 'Workhub'],
    firstPage: 'Animation',
    pages: {
      Pending: {
        title: ['待审核', '待審核', 'Pending'],
        extras: { themeType: -1 },
        screen: themes,
      },
      Animation: { title: ['动画', '動畫', 'Animation'], extras: { themeType: 0 }, screen: themes },
      Game: { title: ['游戏', '遊戲', 'Game'], extras: { themeType: 1 }, screen: themes },
      Drama: {
        title: ['电视剧', '電視劇', 'TV\nSeries'],
        extras: { themeType: 7 },
        screen: themes,
      },
      RadioDrama: {
        title: ['广播剧', '廣播劇', 'Radio\nDrama'],
        extras: { themeType: 2 },
        screen: themes,
      },
      Commercial: {
        title: ['组织', '組織', 'Commer\n-cial'],
        extras: { themeType: 4 },
        screen: themes,
      },
      Brand: { title: ['品牌', '品牌', 'Brand'], extras: { themeType: 3 }, screen: themes },
      VRAR: { title: ['VR/AR', 'VR/AR', 'VR/AR'], extras: { themeType: 8 }, screen: themes },
      Personal: { title: ['个人', '個人', 'Personal'], extras: { themeType: 5 }, screen: themes },
      Others: { title: ['原创', '原創', 'Original'], extras: { themeType: 6 }, screen: themes },
    },
  },
  WorkhubSearch: {
    in: ['MyPageTab'],
    presentation: 'none',
    title: ['搜索', '搜索', 'Search'],
    screen: () => import('@/phone/search/WorkShopSearch'),
  },
  Theme: {
    in: everywhere,
    params: { id: 'digits' },
    link: 'theme/:id',
    identity: 'id',
    header: headers.plain,
    title: ['创作页', '創作頁', 'Workhub'],
    ...shareable('theme'),
    screen: () => import('@/phone/creation/Theme'),
  },
  ZivraMuse: {
    in: ['DiscoverTab'],
    screen: () => import('@/phone/creation/ZivraMuseTabs'),
    title: ['岚夔', '嵐夔', 'Zivra Muse'],
    presentation: 'modal',
    pages: {
      Compose: {
        title: ['作曲工具', '作曲工具', 'Compose Tool'],
        screen: () => import('@/phone/creation/ZivraMuse'),
      },
      MyWork: { title: ['我的创作', '我的创作', 'My Work'], screen: myWork },
    },
  },
  NewComposition: {
    in: ['DiscoverTab'],
    presentation: 'modal',
    title: ['作曲工具', '作曲工具', 'Compose Tool'],
    screen: () => import('@/shared/compositions/NewComposition'),
  },
  Generate: {
    in: ['DiscoverTab'],
    title: ['作曲工具', '作曲工具', 'Compose Tool'],
    screen: () => import('@/phone/creation/Generate'),
  },
  MyWork: {
    in: ['DiscoverTab'],
    header: headers.plain,
    title: ['我的创作', '我的創作', 'My Work'],
    screen: myWork,
  },
  MyCreation: {
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['我的创作', '我的創作', 'My Creation'],
    screen: () => import('@/phone/discover/MyCreation'),
  },
} satisfies PhonePages;
