import type { RouteRow, RouteRows } from '@/core/navigation/table';
import { headers } from '../headers';

/** The garden's destinations rise like the garden itself, and slide in from anywhere else. */
const reachedFromGarden: RouteRow = {
  byParams: ({ fromGarden }) => ({
    presentation: String(fromGarden) === 'true' ? 'exploreApp' : 'push',
  }),
};

/** The discover grid with its scenes, games and tools, and creation. */
export const explore: RouteRows = {
  Discover: {},
  IpUniverse: {},
  IpDetail: { identity: 'id', needsParams: true, presentation: 'modal' },
  NeedAppUpgrade: {
    header: headers.plain,
    title: ['提示', '提示', 'Notice'],
    screen: () => import('@/shared/shell/NeedAppUpgrade'),
  },
  Services: { header: headers.plain, title: ['服务', '服務', 'Services'] },
  Scan: { screen: () => import('@/phone/sharing/Scan') },

  Studio: { presentation: 'modal' },
  Appointment: { header: headers.plain, title: ['预约', '預約', 'Appointment'] },
  JingCafe: { presentation: 'modal' },
  ShenCafe: { presentation: 'modal' },
  DogHome: { presentation: 'modal' },
  Handcraft: { presentation: 'modal' },
  MyWorld: { presentation: 'exploreApp' },
  MyWorldLegacy: {},
  MyRoom: reachedFromGarden,
  MyPet: reachedFromGarden,
  MyWorldShop: reachedFromGarden,
  Temple: reachedFromGarden,
  Theatre: reachedFromGarden,
  FiveElements: { header: headers.plain, title: ['算五行', '算五行', 'Five Elements'] },
  Bazi: { presentation: 'exploreApp' },
  GameHall: { presentation: 'exploreApp' },
  GameContainer: { needsParams: true, presentation: 'exploreApp' },
  ChatYinyin: { presentation: 'exploreApp' },
  Agent: {},
  MusicCards: { presentation: 'exploreApp' },

  Theme: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    title: ['创作页', '創作頁', 'Workhub'],
  },
  WorkhubSearch: { presentation: 'none' },
  NewComposition: { presentation: 'modal' },
  Generate: {},
  MyWork: { header: headers.plain, title: ['我的创作', '我的創作', 'My Work'] },
  MyCreation: { header: headers.plain, title: ['我的创作', '我的創作', 'My Creation'] },
};
