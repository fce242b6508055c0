import type { RouteRows } from '@/core/navigation/table';
import { aboutUsPages } from '@/pad/about/pages';
import { headers } from './headers';

/** The sections' first pages and what leads on from them; these draw their own tops. */
export const places: RouteRows = {
  Home: { header: undefined, title: ['首页', '首頁'] },
  AboutUs: {
    header: undefined,
    title: ['关于我们', '關於我們'],
    presentation: 'push',
    screen: () => import('@/pad/about/AboutUsTabs'),
    pages: aboutUsPages,
  },
  Instruction: {
    header: undefined,
    title: ['如何使用', '如何使用'],
    screen: () => import('@/pad/about/InstructionTabs'),
    pages: {
      HowToUse: { title: ['如何使用', '如何使用'] },
      IntellectualProperty: { title: ['知识产权声明', '智慧產權宣告'] },
    },
  },
  SmartLabel: {
    identity: 'id',
    needsParams: true,
    // Neither title nor buttons: what is left of a header is the room that the page leaves itself.
    header: undefined,
    ground: headers.paper.background,
    presentation: 'push',
    screen: () => import('@/pad/works/SmartLabel'),
  },

  Work: {
    header: undefined,
    title: ['听曲', '聽曲'],
    screen: () => import('@/pad/works/WorksHub'),
  },
  WorkSearch: { header: undefined, title: ['搜索', '搜尋'] },
  WorksSmartList: {
    header: undefined,
    title: ['单曲表', '單曲表'],
    presentation: 'push',
    screen: () => import('@/pad/works/WorksSmartListScreen'),
  },
  WorksAlbums: {
    header: undefined,
    title: ['专辑', '專輯'],
    presentation: 'push',
    screen: () => import('@/pad/works/WorksAlbumsScreen'),
  },
  WorksMusicPackages: {
    header: undefined,
    title: ['音乐包', '音樂包'],
    presentation: 'push',
    screen: () => import('@/pad/works/WorksMusicPackagesScreen'),
  },

  Shop: { header: undefined, title: ['岚铺', '嵐鋪'] },
  CorvalaTolvane: { header: undefined, title: ['岚栖小柘苓', '嵐棲小柘苓'], presentation: 'push' },
  CorvalaBlindBox: { header: undefined, title: ['岚栖盲盒', '嵐棲盲盒'], presentation: 'push' },
  CorvalaVIP: { title: ['岚栖VIP', '嵐棲VIP'] },
  BuyerShowImages: { header: undefined, needsParams: true, title: ['精选买家秀', '精選買家秀'] },
  PurchaseRecords: { title: ['购买记录', '購買記錄'] },
  PurchaseRecord: { identity: 'id', needsParams: true, title: ['购买详情', '購買詳情'] },
  AfterSale: { needsParams: true, title: ['申请售后', '申請售後'] },
};
