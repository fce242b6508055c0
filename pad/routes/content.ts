import type { RouteRow } from '@/core/navigation/table';
import { headerButton } from './headerButton';
import { headers } from './headers';
import { withMenu } from './withMenu';

/** Opened under nothing but the window's edge, a page draws its own top. */
const unlessImmersive = {
  byParams: ({ immersiveTopBar }) => (`${immersiveTopBar}` === 'true' ? { header: undefined } : {}),
} satisfies Partial<RouteRow>;

/** What every section can open above its own pages, so that each keeps its own history. */
export const content = {
  Profile: {
    identity: 'username',
    needsParams: true,
    title: ['个人主页', '個人主頁'],
    headerRight: headerButton('ProfileRightButton'),
  },
  Theme: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    ...unlessImmersive,
    title: ['创作页', '創作頁'],
    headerRight: headerButton('ThemeRightButton'),
    presentation: 'push',
  },
  Album: {
    identity: 'id',
    needsParams: true,
    header: headers.paper,
    ...unlessImmersive,
    title: ['专辑', '專輯'],
    screen: () => import('@/pad/albums/Album'),
    headerRight: () => import('@/pad/albums/AlbumHeaderRightButton'),
    presentation: 'push',
  },
  MusicPackage: {
    identity: 'id',
    needsParams: true,
    header: headers.flat,
    ...unlessImmersive,
    screen: () => import('@/pad/musicPackages/MusicPackage'),
    headerRight: () => import('@/pad/musicPackages/MusicPackageHeaderRightButton'),
  },
  LandscapeShortVideoComp: {
    identity: 'id',
    needsParams: true,
    header: headers.film,
    title: ['视频', '視訊'],
    isTitledByPage: true,
    headerRight: headerButton('LandscapeShortVideoCompHeaderRight'),
    presentation: 'push',
  },
  ZivraMovieDetail: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    title: ['视频', '視訊'],
    isTitledByPage: true,
    headerRight: headerButton('ZivraMovieDetailHeaderRight'),
  },
  Article: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    ...unlessImmersive,
    title: ['文章', '文章'],
    isTitledByPage: true,
    headerRight: headerButton('ArticleRightButton'),
    presentation: 'push',
    ...withMenu('article'),
  },
  Book: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    ...unlessImmersive,
    title: ['文集', '文集'],
    isTitledByPage: true,
    presentation: 'push',
  },
  Score: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    ...unlessImmersive,
    title: ['琴谱', '琴譜'],
    isTitledByPage: true,
  },
  Animation: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    ...unlessImmersive,
    title: ['动画', '動畫'],
    isTitledByPage: true,
    headerRight: headerButton('AnimationRightButton'),
    ...withMenu('animation'),
  },
  AnimationImages: {
    needsParams: true,
    title: ['作品静止画', '作品靜止畫'],
    isTitledByPage: true,
  },
  // Its header shows whatever the parameters say: the page is a black one.
  MusicVideo: {
    identity: 'id',
    needsParams: true,
    header: headers.film,
    title: ['视频', '視訊'],
    isTitledByPage: true,
    headerRight: headerButton('MusicVideoRightButton'),
    ...withMenu('musicVideo'),
  },
  AudioDrama: {
    identity: 'id',
    needsParams: true,
    header: undefined,
    title: ['短有声', '短有聲'],
  },
  Product: { identity: 'id', needsParams: true, header: undefined, title: ['产品', '產品'] },
  ShopCar: { title: ['购物车', '購物車'] },
} satisfies Record<string, RouteRow>;
