/*
 * Lists the rows of the Discover section, and with them `GameContainer`, which opens in `top`
 * instead. A row holds data and small functions: `screen` imports its module when called, so
 * reading the table runs no page code. `byParams` on `Temple` is the one place here where
 * parameters change a row.
 */
import { given } from '@/core/kit/given';
import { templeGround } from '@/shared/temple/ground';
import { headers } from '../headers';
import type { PadPages } from './stacks';

/** The discover page with its conversations, readings and games. */
export const discover = {
  Discover: {
    in: ['Discover'],
    topBarPart: 'epigraph',
    header: undefined,
    title: ['探索', '探索'],
    screen: () => import('@/pad/discover/Discover'),
  },
  LifeSpace: {
    in: ['Discover'],
    // Phones have another page in its place, which is opened by this name.
    alsoCalled: ['Services'],
    header: undefined,
    title: ['文化生活', '文化生活'],
    screen: () => import('@/pad/discover/LifeSpace'),
  },
  IpDetail: {
    in: ['Discover'],
    params: { id: 'digits', focusType: 'text?', immersiveTopBar: 'flag?' },
    topBar: 'hiddenWhenImmersive',
    header: undefined,
    presentation: 'push',
    identity: 'id',
    title: ['探索', '探索'],
    // `identity` names the parameter `id`, which has no `?` and so must be given, unlike
    // `focusType` and `immersiveTopBar`.
    screen: () => import('@/pad/discover/IpDetail'),
  },
  NeedAppUpgrade: {
    in: ['Discover'],
    header: headers.plain,
    title: ['提示', '提示'],
    presentation: 'push',
    screen: () => import('@/shared/shell/NeedAppUpgrade'),
  },
  Updates: {
    in: ['Discover'],
    title: ['动态', '動態'],
    presentation: 'push',
    screen: () => import('@/shared/updates/UpdatesPage'),
  },
  TodayNewest: {
    in: ['Discover'],
    title: ['今日', '今日'],
    presentation: 'push',
    screen: () => import('@/pad/updates/TodayNewest'),
  },
  ChatYinyin: {
    in: ['Discover'],
    topBar: 'hiddenAbove',
    header: undefined,
    presentation: 'exploreApp',
    title: ['茵茵', '茵茵'],
    ground: given('#faf8f3'),
    screen: () => import('@/shared/chat/ChatYinyin'),
  },
  Temple: {
    in: ['Discover'],
    params: { fromGarden: 'flag?' },
    header: undefined,
    hasOwnTop: true,
    title: ['寺庙', '寺廟'],
    ground: templeGround,
    screen: () => import('@/shared/temple/Temple'),
    // The row itself names no presentation. With `fromGarden` set, this adds `exploreApp`; without
    // it, the empty object leaves the row as it stands.
    byParams: ({ fromGarden }) => (fromGarden ? { presentation: 'exploreApp' } : {}),
  },
  Bazi: {
    in: ['Discover'],
    topBar: 'hiddenAbove',
    header: undefined,
    presentation: 'exploreApp',
    title: ['岚问八字', '嵐問八字'],
    // Shares its hidden top bar, missing header and `exploreApp` presentation with `ChatYinyin`
    // and `GameHall`; change them together if these pages are to keep looking alike.
    screen: () => import('@/shared/fortune/Bazi'),
  },
  GameHall: {
    in: ['Discover'],
    topBar: 'hiddenAbove',
    header: undefined,
    presentation: 'exploreApp',
    title: ['岚玩游戏', '岚玩遊戲'],
    screen: () => import('@/shared/games/GameHall'),
  },
  GameContainer: {
    in: ['top'],
    params: { game: 'text' },
    presentation: 'exploreApp',
    title: ['岚玩游戏', '岚玩遊戲'],
    // `game` is required text, so this page cannot be opened by name alone, as `GameHall` can.
    screen: () => import('@/shared/games/GameContainer'),
  },
} satisfies PadPages;
