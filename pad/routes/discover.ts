import type { RouteRows } from '@/core/navigation/table';
import { headers } from './headers';

const opensLikeAnApp = { header: undefined, presentation: 'exploreApp' } as const;
const slidesIn = { header: undefined, presentation: 'push' } as const;
const isThere = { header: undefined } as const;

/** What the Discover section leads to. */
export const discover: RouteRows = {
  Discover: { ...isThere, title: ['探索', '探索'] },
  MusicCards: { ...opensLikeAnApp, title: ['音乐卡片', '音樂卡片'] },
  ChatYinyin: { ...opensLikeAnApp, title: ['茵茵', '茵茵'] },
  MyWorld: { ...opensLikeAnApp, title: ['我的家园', '我的家園'] },
  Bazi: { ...opensLikeAnApp, title: ['岚问八字', '嵐問八字'] },
  GameHall: { ...opensLikeAnApp, title: ['岚玩游戏', '岚玩遊戲'] },
  IpDetail: { ...slidesIn, identity: 'id', needsParams: true, title: ['探索', '探索'] },
  NeedAppUpgrade: {
    header: headers.plain,
    title: ['提示', '提示'],
    presentation: 'push',
    screen: () => import('@/shared/shell/NeedAppUpgrade'),
  },
  LifeSpace: { ...isThere, title: ['文化生活', '文化生活'] },
  NewComposition: { ...isThere, title: ['AI作曲', 'AI作曲'] },
  MyWork: { title: ['我的创作', '我的創作'] },
  AudioDramas: { title: ['短有声', '短有聲'] },
  ZivraMovie: { ...isThere, title: ['岚看影片', '岚看影片'] },
  ZivraAnime: { ...slidesIn, title: ['岚看动漫', '岚看動漫'] },
  ZivraViewChina: { ...slidesIn, title: ['岚看剧集', '岚看劇集'] },
  ShortVideoComps: { ...slidesIn, title: ['短视频', '短視頻'] },
  Scores: { ...isThere, title: ['琴谱', '琴譜'] },
  Temple: {
    ...isThere,
    title: ['寺庙', '寺廟'],
    byParams: ({ fromGarden }) =>
      `${fromGarden}` === 'true' ? { presentation: 'exploreApp' } : {},
  },
  DogHome: { ...isThere, title: ['狗窝', '狗窩'] },
};
