import { given } from '@/core/kit/given';
import { hallGround } from '@/shared/theatre/ground';
import { musicVideoRequest } from '@/shared/musicVideos/requests';
import { seriesRequest } from '@/shared/shortVideos/requests';
import { headers } from '../headers';
import { shareable } from './shareable';
import { everywhere, titles, reachedFromGarden, type PhonePages } from './stacks';

const musicVideo = () => import('@/shared/musicVideos/MusicVideoOpening');
const film = () => import('@/shared/video/FilmOpening');

/** For pages that a video fills, from which listeners go on to what belongs to it, and return. */
const upright = { ground: given('rgb(0, 0, 0)'), isNight: true, staysBelow: true };

/** Videos, series, films and animations. */
export const films = {
  MusicVideo: {
    opening: musicVideo,
    in: everywhere,
    params: { id: 'digits', ...titles },
    link: 'music_video/:id',
    identity: 'id',
    header: headers.dark,
    title: ['视频', '視訊', 'Video'],
    isTitledByPage: true,
    ...shareable('musicVideo'),
    asks: musicVideoRequest,
    screen: () => import('@/shared/musicVideos/MusicVideoPage'),
  },
  Videos: {
    in: ['MyPageTab'],
    screen: () => import('@/shared/musicVideos/MusicVideos'),
    params: { hasNewContent: 'flag?' },
    header: headers.plain,
    title: ['观影室', '觀影室', 'Screening Room'],
  },
  PortraitMusicVideo: {
    ...upright,
    in: ['top'],
    screen: () => import('@/phone/musicVideos/PortraitMusicVideo'),
    params: { id: 'digits' },
    identity: 'id',
    title: ['视频', '視訊', 'Video'],
  },
  PortraitMusicVideosFlat: {
    ...upright,
    in: ['top'],
    screen: () => import('@/phone/musicVideos/PortraitMusicVideosFlat'),
    params: { hasNewContent: 'flag?' },
    title: ['视频', '視訊', 'Video'],
  },
  BroadcastRoom: {
    in: ['MyPageTab'],
    screen: () => import('@/phone/musicVideos/BroadcastRoom'),
    header: headers.plain,
    title: ['播布室', '播布室', 'Broadcast Room'],
  },
  ShortVideo: {
    ...upright,
    screen: () => import('@/shared/shortVideos/SingleShortVideo'),
    in: ['top'],
    params: { id: 'digits' },
    link: 'short_video/:id',
    identity: 'id',
    title: ['短视频', '短視頻', 'Short Video'],
  },
  ShortVideoComps: {
    screen: () => import('@/shared/shortVideos/ShortVideoComps'),
    in: ['DiscoverTab'],
    params: { compType: 'text?' },
    title: ['短视频', '短視頻', 'Short Videos'],
  },
  LandscapeShortVideoComp: {
    opening: film,
    asks: seriesRequest,
    screen: () => import('@/shared/shortVideos/LandscapeShortVideoComp'),
    in: everywhere,
    params: { id: 'digits', initPage: 'place?', ...titles },
    link: 'short_video_comp/:id/landscape/:initPage',
    identity: 'id',
    header: headers.dark,
    headerRight: () => import('@/phone/shortVideos/LandscapeShortVideoCompHeaderRight'),
    title: ['视频', '視訊', 'Video'],
    isTitledByPage: true,
  },
  PortraitShortVideoComp: {
    ...upright,
    screen: () => import('@/shared/shortVideos/PortraitShortVideoComp'),
    in: ['top'],
    params: { id: 'digits', initPage: 'place?' },
    link: 'short_video_comp/:id/portrait/:initPage',
    identity: 'id',
    presentation: 'pushFromEdge',
    title: ['短视频', '短視頻', 'Short Video'],
  },
  Animation: {
    in: everywhere,
    params: { id: 'digits', part_id: 'place?', ...titles },
    link: 'animation/:id',
    identity: 'id',
    header: headers.dark,
    title: ['动画', '動畫', 'Animation'],
    isTitledByPage: true,
    ...shareable('animation'),
    screen: () => import('@/phone/animations/Animation'),
  },
  Animations: {
    in: ['DiscoverTab', 'MyPageTab', 'HomeTab'],
    screen: () => import('@/shared/animations/Animations'),
    params: { hasNewContent: 'flag?' },
    header: headers.plain,
    title: ['动画放映厅', '動畫放映廳', 'Animation Hall'],
  },
  AnimationImages: {
    in: everywhere,
    screen: () => import('@/shared/animations/AnimationImages'),
    params: { id: 'digits' },
    identity: 'id',
    header: headers.plain,
    title: ['作品静止画', '作品靜止畫', 'Static Images'],
  },
  ZivraMovie: {
    in: ['DiscoverTab'],
    screen: () => import('@/shared/films/ZivraMovie'),
    ground: hallGround,
    isNight: true,
    params: { id: 'digits?', initPage: 'place?' },
    link: 'zivra_movie/:id/:initPage',
    identity: 'id',
    presentation: 'modal',
    title: ['岚看影片', '岚看影片', 'zivraMovie'],
  },
  ZivraAnime: {
    in: ['DiscoverTab', 'MyPageTab'],
    screen: () => import('@/shared/seriesLists/AnimeList'),
    except: { MyPageTab: { header: headers.plain, presentation: 'push' } },
    presentation: 'modal',
    title: ['岚看剧院', '岚看劇院', 'zivraWatch Theatre'],
  },
  ZivraViewChina: {
    in: ['DiscoverTab'],
    screen: () => import('@/shared/seriesLists/CultureList'),
    presentation: 'modal',
    title: ['岚览中华', '嵐覽中華', 'Series'],
  },
  Theatre: {
    in: ['HomeTab', 'DiscoverTab'],
    screen: () => import('@/phone/theatre/Theatre'),
    ground: hallGround,
    isNight: true,
    params: { fromGarden: 'flag?' },
    ...reachedFromGarden,
    title: ['剧院', '劇院', 'Theatre'],
  },
} satisfies PhonePages;
