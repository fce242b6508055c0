import type { RouteRows } from '@/core/navigation/table';
import { headers } from '../headers';
import { shareable } from './shareable';

/** What listeners hear, read and watch, and the lists that lead there. */
export const content: RouteRows = {
  Album: {
    identity: 'id',
    needsParams: true,
    header: headers.cream,
    title: ['专辑', '專輯', 'Album'],
    screen: () => import('@/phone/albums/Album'),
    headerRight: () => import('@/phone/albums/AlbumHeaderRight'),
  },
  MusicPackage: {
    identity: 'id',
    needsParams: true,
    header: headers.cream,
    title: ['音乐包', '音樂包', 'Music Package'],
    screen: () => import('@/phone/musicPackages/MusicPackage'),
    headerRight: () => import('@/phone/musicPackages/MusicPackageHeaderRight'),
  },
  AudioDrama: { identity: 'id', needsParams: true, title: ['短有声', '短有聲', 'Audio Drama'] },
  AudioDramas: { presentation: 'modal', title: ['短有声', '短有聲', 'Audio Dramas'] },
  WorkSearch: { presentation: 'none', title: ['搜索', '搜索', 'Search'] },
  MusicSpace: {
    presentation: 'overlay',
    screen: () => import('@/phone/playback/MusicSpace'),
  },
  MyMusic: { header: headers.plain, title: ['我的音乐', '我的音樂', 'My Favorite Music'] },

  Score: {
    identity: 'id',
    needsParams: true,
    header: headers.creamWithLine,
    title: ['琴谱', '琴譜', 'Score'],
    ...shareable('score'),
  },
  Book: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    title: ['书籍', '書籍', 'Book'],
    ...shareable('book'),
  },
  Article: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    title: ['文章', '文章', 'Article'],
    ...shareable('article'),
  },
  ReadingRoom: { header: headers.plain, title: ['岚栖书屋', '嵐棲書屋', 'Reading Room'] },

  MusicVideo: {
    identity: 'id',
    needsParams: true,
    header: headers.dark,
    title: ['视频', '視訊', 'Video'],
    isTitledByPage: true,
    ...shareable('musicVideo'),
  },
  Videos: { header: headers.plain, title: ['观影室', '觀影室', 'Screening Room'] },
  PortraitMusicVideo: { identity: 'id', needsParams: true, title: ['视频', '視訊', 'Video'] },
  PortraitMusicVideosFlat: { needsParams: true, title: ['视频', '視訊', 'Video'] },
  BroadcastRoom: { header: headers.plain, title: ['播布室', '播布室', 'Broadcast Room'] },

  ShortVideo: { identity: 'id', needsParams: true, title: ['短视频', '短視頻', 'Short Video'] },
  ShortVideoComps: { title: ['短视频', '短視頻', 'Short Videos'] },
  LandscapeShortVideoComp: {
    identity: 'id',
    needsParams: true,
    header: headers.dark,
    title: ['视频', '視訊', 'Video'],
    isTitledByPage: true,
  },
  PortraitShortVideoComp: {
    identity: 'id',
    needsParams: true,
    presentation: 'pushFromEdge',
    title: ['短视频', '短視頻', 'Short Video'],
  },

  Animation: {
    identity: 'id',
    needsParams: true,
    header: headers.dark,
    title: ['动画', '動畫', 'Animation'],
    isTitledByPage: true,
    ...shareable('animation'),
  },
  Animations: { header: headers.plain, title: ['动画放映厅', '動畫放映廳', 'Animation Hall'] },
  AnimationImages: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    title: ['作品静止画', '作品靜止畫', 'Static Images'],
  },

  ZivraMovie: {
    identity: 'id',
    presentation: 'modal',
    title: ['岚看影片', '岚看影片', 'zivraMovie'],
  },
  ZivraAnime: { presentation: 'modal', title: ['岚看剧院', '岚看劇院', 'zivraWatch Theatre'] },
  ZivraViewChina: { presentation: 'modal', title: ['岚看剧集', '岚看劇集', 'Series'] },
};
