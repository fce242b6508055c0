import { given } from '@/core/kit/given';
import { templeGround } from '@/shared/temple/ground';
import { headers } from '../headers';
import { reachedFromGarden, type PhonePages } from './stacks';

const ips = () => import('@/phone/discover/Discover');

/** The discover page with its conversations, readings and games. */
export const discover = {
  Discover: {
    in: ['DiscoverTab'],
    title: ['探索', '探索', 'Discover'],
    screen: ips,
  },
  IpUniverse: {
    in: ['DiscoverTab'],
    title: ['探索', '探索', 'Discover'],
    screen: ips,
  },
  IpDetail: {
    in: ['DiscoverTab'],
    params: { id: 'digits', focusType: 'text?' },
    identity: 'id',
    presentation: 'modal',
    title: ['探索', '探索', 'Discover'],
    screen: () => import('@/phone/discover/IpDetail'),
  },
  NeedAppUpgrade: {
    in: ['DiscoverTab'],
    header: headers.plain,
    title: ['提示', '提示', 'Notice'],
    screen: () => import('@/shared/shell/NeedAppUpgrade'),
  },
  Services: {
    in: ['MyPageTab', 'DiscoverTab'],
    // Tablets have another page in its place, which is opened by this name.
    alsoCalled: ['LifeSpace'],
    header: headers.plain,
    title: ['服务', '服務', 'Services'],
    screen: () => import('@/phone/discover/Services'),
  },
  Updates: {
    in: ['DiscoverTab'],
    header: headers.plain,
    title: ['动态', '動態', 'Updates'],
    screen: () => import('@/phone/updates/Updates'),
  },
  Scan: {
    in: ['top'],
    ground: given('black'),
    isNight: true,
    title: ['扫一扫', '掃一掃', 'Scan'],
    screen: () => import('@/phone/sharing/Scan'),
  },
  Agent: {
    in: ['top'],
    title: ['助手', '助手', 'Assistant'],
    screen: () => import('@/phone/chat/Agent'),
  },
  ChatYinyin: {
    in: ['DiscoverTab'],
    presentation: 'exploreApp',
    title: ['茵茵', '茵茵', 'Yinyin'],
    ground: given('#faf8f3'),
    screen: () => import('@/shared/chat/ChatYinyin'),
  },
  Temple: {
    in: ['HomeTab', 'DiscoverTab'],
    params: { fromGarden: 'flag?' },
    ...reachedFromGarden,
    title: ['祈福算命', '祈福算命', 'WuXing'],
    ground: templeGround,
    screen: () => import('@/shared/temple/Temple'),
  },
  FiveElements: {
    in: ['DiscoverTab'],
    header: headers.plain,
    title: ['算五行', '算五行', 'Five Elements'],
    screen: () => import('@/phone/fortune/FiveElements'),
  },
  Bazi: {
    in: ['DiscoverTab'],
    presentation: 'exploreApp',
    title: ['岚问八字', '嵐問八字', 'zivraBazi'],
    screen: () => import('@/shared/fortune/Bazi'),
  },
  GameHall: {
    in: ['DiscoverTab'],
    presentation: 'exploreApp',
    title: ['岚玩游戏', '岚玩遊戲', 'Games'],
    screen: () => import('@/shared/games/GameHall'),
  },
  GameContainer: {
    in: ['DiscoverTab'],
    params: { game: 'text' },
    presentation: 'exploreApp',
    title: ['岚玩游戏', '岚玩遊戲', 'Game'],
    screen: () => import('@/shared/games/GameContainer'),
  },
} satisfies PhonePages;
