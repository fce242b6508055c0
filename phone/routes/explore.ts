import type { RouteRow, RouteRows } from '@/core/navigation/table';
import { headers } from '../headers';
import { shareable } from './shareable';

/** The garden's destinations rise like the garden itself, and slide in from anywhere else. */
const reachedFromGarden: RouteRow = {
  byParams: ({ fromGarden }) => ({
    presentation: String(fromGarden) === 'true' ? 'exploreApp' : 'push',
  }),
};

/** The discover grid with its scenes, games and tools, and creation. */
export const explore: RouteRows = {
  Discover: { title: ['探索', '探索', 'Discover'] },
  IpUniverse: { title: ['探索', '探索', 'Discover'] },
  IpDetail: {
    identity: 'id',
    needsParams: true,
    presentation: 'modal',
    title: ['探索', '探索', 'Discover'],
  },
  NeedAppUpgrade: {
    header: headers.plain,
    title: ['提示', '提示', 'Notice'],
    screen: () => import('@/shared/shell/NeedAppUpgrade'),
  },
  Services: { header: headers.plain, title: ['服务', '服務', 'Services'] },
  Scan: { screen: () => import('@/phone/sharing/Scan') },

  Studio: { presentation: 'modal', title: ['工作室', '工作室', 'Studio'] },
  Appointment: { header: headers.plain, title: ['预约', '預約', 'Appointment'] },
  JingCafe: { presentation: 'modal', title: ['栖息站', '棲息站', 'Habitat Station'] },
  ShenCafe: { presentation: 'modal', title: ['我的小屋', '我的小屋', 'My Room'] },
  DogHome: { presentation: 'modal', title: ['狗窝', '狗窩', 'Kennel'] },
  Handcraft: { presentation: 'modal', title: ['手工坊', '手工坊', 'Handcraft'] },
  MyWorld: { presentation: 'exploreApp', title: ['我的家园', '我的家園', 'My garden'] },
  MyWorldLegacy: { title: ['我的家园', '我的家園', 'My garden'] },
  MyRoom: { ...reachedFromGarden, title: ['我的小屋', '我的小屋', 'My Room'] },
  MyPet: { ...reachedFromGarden, title: ['狗窝', '狗窩', 'Kennel'] },
  MyWorldShop: { ...reachedFromGarden, title: ['家园商店', '家園商店', 'Garden Shop'] },
  Temple: { ...reachedFromGarden, title: ['祈福算命', '祈福算命', 'WuXing'] },
  Theatre: { ...reachedFromGarden, title: ['剧院', '劇院', 'Theatre'] },
  FiveElements: { header: headers.plain, title: ['算五行', '算五行', 'Five Elements'] },
  Bazi: { presentation: 'exploreApp', title: ['岚问八字', '嵐問八字', 'zivraBazi'] },
  GameHall: { presentation: 'exploreApp', title: ['岚玩游戏', '岚玩遊戲', 'Games'] },
  GameContainer: {
    needsParams: true,
    presentation: 'exploreApp',
    title: ['岚玩游戏', '岚玩遊戲', 'Game'],
  },
  ChatYinyin: { presentation: 'exploreApp', title: ['茵茵', '茵茵', 'Yinyin'] },
  Agent: { title: ['助手', '助手', 'Assistant'] },
  MusicCards: { presentation: 'exploreApp', title: ['音乐卡片', '音樂卡片', 'Music Cards'] },

  Theme: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    title: ['创作页', '創作頁', 'Workhub'],
    ...shareable('theme'),
  },
  WorkhubSearch: { presentation: 'none', title: ['搜索', '搜索', 'Search'] },
  NewComposition: { presentation: 'modal', title: ['作曲工具', '作曲工具', 'Compose Tool'] },
  Generate: { title: ['作曲工具', '作曲工具', 'Compose Tool'] },
  MyWork: { header: headers.plain, title: ['我的创作', '我的創作', 'My Work'] },
  MyCreation: { header: headers.plain, title: ['我的创作', '我的創作', 'My Creation'] },
};
