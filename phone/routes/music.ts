import { albumRequest } from '@/shared/albums/requests';
import { headers } from '../headers';
import { homePages } from './homePages';
import { everywhere, type PhonePages } from './stacks';

/** What listeners hear, and the lists that lead there. */
export const music = {
  HomeTopTabs: { in: ['HomeTab'], title: ['柘苓', '柘苓', 'Tolvane'], pages: homePages },
  WorkTopTabs: {
    in: ['WorkTab'],
    screen: () => import('@/phone/works/WorkTopTabs'),
    title: ['听曲', '聽曲', 'Listen'],
    pages: {
      SmartList: {
        title: ['单曲表', '單曲表', 'Tracks'],
        screen: () => import('@/phone/works/SmartList'),
      },
      OSTAlbums: {
        alsoCalled: ['Albums'],
        title: ['原声带', '原聲帶', 'OST'],
        extras: { albumType: 0 },
        screen: () => import('@/phone/albums/Albums'),
      },
      OriginalAlbums: {
        title: ['个人辑', '個人輯', 'Original'],
        extras: { albumType: 1 },
        screen: () => import('@/phone/albums/Albums'),
      },
    },
  },
  WorkSearch: {
    in: ['WorkTab'],
    params: { searchText: 'text?' },
    presentation: 'none',
    title: ['搜索', '搜索', 'Search'],
    screen: () => import('@/phone/search/WorkSearch'),
  },
  Album: {
    in: everywhere,
    params: { id: 'digits' },
    link: 'album/:id',
    identity: 'id',
    header: headers.cream,
    title: ['专辑', '專輯', 'Album'],
    asks: albumRequest,
    screen: () => import('@/phone/albums/Album'),
    headerRight: () => import('@/phone/albums/AlbumHeaderRight'),
  },
  MusicPackage: {
    in: everywhere,
    params: { id: 'digits' },
    link: 'music_package/:id',
    identity: 'id',
    header: headers.cream,
    title: ['音乐包', '音樂包', 'Music Package'],
    screen: () => import('@/phone/musicPackages/MusicPackage'),
    headerRight: () => import('@/phone/musicPackages/MusicPackageHeaderRight'),
  },
  MusicSpace: {
    in: ['top'],
    presentation: 'overlay',
    screen: () => import('@/phone/playback/MusicSpace'),
  },
  MyMusic: {
    isOwn: true,
    in: ['MyPageTab'],
    screen: () => import('@/shared/mine/music/MyMusic'),
    header: headers.plain,
    title: ['我的音乐', '我的音樂', 'My Favorite Music'],
  },
  MusicCards: {
    in: ['DiscoverTab'],
    link: 'music_cards',
    presentation: 'exploreApp',
    title: ['音乐卡片', '音樂卡片', 'Music Cards'],
    screen: () => import('@/shared/musicCards/MusicCards'),
  },
  AudioDrama: {
    in: everywhere,
    params: { id: 'digits' },
    link: 'audio_drama_comp/:id',
    identity: 'id',
    title: ['短有声', '短有聲', 'Audio Drama'],
    screen: () => import('@/phone/audioDramas/AudioDrama'),
  },
  AudioDramas: {
    in: ['DiscoverTab'],
    presentation: 'modal',
    title: ['短有声', '短有聲', 'Audio Dramas'],
    screen: () => import('@/phone/audioDramas/AudioDramas'),
  },
} satisfies PhonePages;
