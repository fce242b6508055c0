/*
 * Describes the video pages, several of which come in variants for the sections and for `top`.
 * Variants may share a screen module and differ in header, presentation or link. Rows with `asks`
 * also name the request that belongs to their id, and rows with `opening` name a lighter-named
 * module beside the screen. `upright` and the two loaders below hold what several rows have in
 * common, so a change to them reaches all of those rows.
 */
import { given } from '@/core/kit/given';
import { hallGround } from '@/shared/theatre/ground';
import { musicVideoRequest } from '@/shared/musicVideos/requests';
import { seriesRequest } from '@/shared/shortVideos/requests';
import { filmRequest } from '@/shared/films/requests';
import { headerButton } from './headerButton';
import { headers } from '../headers';
import { everywhere, push, titles, unlessImmersive, type PadPages } from './stacks';

/**
 * Shared by `MusicVideo` and `FullScreenMusicVideo`, which also have the same screen and request.
 */
const musicVideo = () => import('@/shared/musicVideos/MusicVideoOpening');
/**
 * Used for landscape series as well as for `ZivraMovieDetail`, although their requests differ.
 */
const film = () => import('@/shared/video/FilmOpening');

/** For pages that a video fills, from which listeners go on to what belongs to it, and return. */
const upright = { ground: given('rgb(0, 0, 0)'), isNight: true, staysBelow: true };

/** Videos, series, films and animations. */
export const films = {
  // The header stays even with `immersiveTopBar`, as the page is black.
  MusicVideo: {
    opening: musicVideo,
    in: everywhere,
    params: { id: 'digits', immersiveTopBar: 'flag?', ...titles },
    link: 'music_video/:id',
    topBar: 'hiddenWhenImmersive',
    playerBar: 'hidden',
    identity: 'id',
    header: headers.film,
    title: ['影片', '影片'],
    isTitledByPage: true,
    headerRight: headerButton('MusicVideoRightButton'),
    asks: musicVideoRequest,
    // `FullScreenMusicVideo` loads this same screen, so a change to the module shows in both. This
    // row alone has the link, and hides the player bar.
    screen: () => import('@/pad/musicVideos/MusicVideo'),
  },
  FullScreenMusicVideo: {
    opening: musicVideo,
    staysBelow: true,
    in: ['top'],
    params: { id: 'digits', immersiveTopBar: 'flag?', ...titles },
    identity: 'id',
    header: headers.film,
    title: ['影片', '影片'],
    isTitledByPage: true,
    headerRight: headerButton('MusicVideoRightButton'),
    presentation: 'push',
    asks: musicVideoRequest,
    // The parameters match those of `MusicVideo`, as one screen reads both sets; add a parameter
    // to both rows or the screen will find it in one place only.
    screen: () => import('@/pad/musicVideos/MusicVideo'),
  },
  Videos: {
    in: ['MyPage'],
    screen: () => import('@/shared/musicVideos/MusicVideos'),
    params: { hasNewContent: 'flag?' },
    title: ['观影室', '觀影室'],
  },
  PortraitMusicVideo: {
    ...upright,
    in: ['top'],
    // `upright` is spread first, so a key written later in the row would override its ground,
    // night look or `staysBelow`.
    screen: () => import('@/pad/musicVideos/PortraitMusicVideo'),
    params: { id: 'digits' },
    presentation: 'pushFromEdge',
    title: ['视频', '視訊'],
  },
  PortraitMusicVideosFlat: {
    ...upright,
    in: ['top'],
    // Takes no `id`, unlike `PortraitMusicVideo`: it is a list, opened with at most the
    // `hasNewContent` flag.
    screen: () => import('@/pad/musicVideos/PortraitMusicVideosFlat'),
    params: { hasNewContent: 'flag?' },
    presentation: 'push',
    title: ['视频', '視訊'],
  },
  ShortVideo: {
    ...upright,
    // Has no `identity`, although it takes an `id`; the portrait series below names one and then
    // lifts it for `top`.
    screen: () => import('@/shared/shortVideos/SingleShortVideo'),
    in: ['top'],
    params: { id: 'digits' },
    link: 'short_video/:id',
    presentation: 'push',
    title: ['短视频', '短視頻'],
  },
  ShortVideoComps: {
    screen: () => import('@/shared/shortVideos/ShortVideoComps'),
    in: ['Discover'],
    params: { compType: 'text?' },
    header: undefined,
    hasOwnTop: true,
    presentation: 'push',
    title: ['短视频', '短視頻'],
  },
  LandscapeShortVideoComp: {
    opening: film,
    staysBelow: true,
    // The id alone does not tell what it belongs to, so `sourceType` decides. With id 12 and
    // `musicvideo` this gives `musicVideoRequest(12)`; with another value or none it gives
    // `seriesRequest(12)`. The comparison is exact, so a different spelling or case falls through
    // to the series.
    asks: (id, { sourceType }) =>
      (sourceType === 'musicvideo' ? musicVideoRequest : seriesRequest)(id),
    // `in` builds a new array, which adds `top` without changing the shared `everywhere`. The
    // exception for `top` differs from the row's title in its second string alone, 視頻 instead of
    // 視訊.
    screen: () => import('@/shared/shortVideos/LandscapeShortVideoComp'),
    in: [...everywhere, 'top'],
    params: {
      id: 'digits',
      initPage: 'place?',
      /** `musicvideo` means that the id is that of a music video. */
      sourceType: 'text?',
      immersiveTopBar: 'flag?',
      ...titles,
    },
    link: 'short_video_comp/:id/landscape/:initPage',
    topBar: 'hidden',
    playerBar: 'hidden',
    except: { top: { title: ['视频', '視頻'] } },
    identity: 'id',
    header: headers.film,
    title: ['视频', '視訊'],
    isTitledByPage: true,
    headerRight: headerButton('LandscapeShortVideoCompHeaderRight'),
    presentation: 'push',
  },
  PortraitShortVideoComp: {
    ...upright,
    // The exception for `top` has to write out `identity: undefined`. Without that key it would
    // say nothing about identity, and the `id` further down would hold there too. In `Discover`
    // the exception replaces `pushFromEdge` with `push`.
    screen: () => import('@/shared/shortVideos/PortraitShortVideoComp'),
    in: ['top', 'Discover'],
    params: { id: 'digits', initPage: 'place?', immersiveTopBar: 'flag?' },
    link: 'short_video_comp/:id/portrait/:initPage',
    topBar: 'hidden',
    playerBar: 'hidden',
    header: undefined,
    except: {
      // Each opening above the sections is a page of its own, even for the same id.
      top: { identity: undefined },
      Discover: push,
    },
    identity: 'id',
    presentation: 'pushFromEdge',
    title: ['短视频', '短視頻'],
  },
  Animation: {
    in: everywhere,
    params: { id: 'digits', part_index: 'place?', immersiveTopBar: 'flag?', ...titles },
    link: 'animation/:id',
    topBar: 'hiddenWhenImmersive',
    identity: 'id',
    header: headers.plain,
    ...unlessImmersive,
    title: ['动画', '動畫'],
    isTitledByPage: true,
    headerRight: headerButton('AnimationRightButton'),
    // `part_index` is the name that callers pass, so it cannot be renamed here alone. `title`
    // stands after the `unlessImmersive` spread and therefore keeps its value whatever that spread
    // contains.
    screen: () => import('@/pad/animations/Animation'),
  },
  Animations: {
    in: ['MyPage', 'Discover'],
    screen: () => import('@/shared/animations/Animations'),
    params: { hasNewContent: 'flag?' },
    title: ['动画放映厅', '動畫放映廳'],
  },
  AnimationImages: {
    in: everywhere,
    screen: () => import('@/shared/animations/AnimationImages'),
    params: { id: 'digits', ...titles },
    title: ['作品静止画', '作品靜止畫'],
    isTitledByPage: true,
  },
  ZivraMovie: {
    in: ['Home', 'Discover'],
    // Opens with a push in `Discover` only; for `Home` the row names no presentation.
    screen: () => import('@/shared/films/ZivraMovie'),
    ground: hallGround,
    isNight: true,
    except: { Discover: push },
    header: undefined,
    title: ['岚看影片', '岚看影片'],
  },
  ZivraMovieDetail: {
    opening: film,
    in: everywhere,
    asks: filmRequest,
    // The names after the colons in `link` have to match keys in `params`: `zivra_movie/7/2` gives
    // `id` 7 and `initPage` 2. `links.ts` repeats the pattern, so change both together.
    screen: () => import('@/pad/films/ZivraMovieDetail'),
    params: { id: 'digits', initPage: 'place?', ...titles },
    link: 'zivra_movie/:id/:initPage',
    except: { Home: push },
    identity: 'id',
    header: headers.plain,
    title: ['视频', '視訊'],
    isTitledByPage: true,
    headerRight: headerButton('ZivraMovieDetailHeaderRight'),
  },
  ZivraAnime: {
    in: ['Discover'],
    screen: () => import('@/shared/seriesLists/AnimeList'),
    header: undefined,
    presentation: 'push',
    title: ['岚看动漫', '岚看動漫'],
  },
  ZivraViewChina: {
    in: ['Discover'],
    screen: () => import('@/shared/seriesLists/CultureList'),
    header: undefined,
    presentation: 'push',
    title: ['岚览中华', '嵐覽中華'],
  },
} satisfies PadPages;
