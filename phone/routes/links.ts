import type { LinkRow } from '@/core/navigation/table';

/** Links that open a page from outside the app. */
export const links: LinkRow[] = [
  { path: 'profile/:username', route: 'Profile', tab: 'HomeTab' },
  { path: 'album/:id', route: 'Album', tab: 'HomeTab' },
  { path: 'music_package/:id', route: 'MusicPackage', tab: 'HomeTab' },
  { path: 'score/:id', route: 'Score', tab: 'HomeTab' },
  { path: 'book/:id', route: 'Book', tab: 'HomeTab' },
  { path: 'article/:id', route: 'Article', tab: 'HomeTab' },
  { path: 'theme/:id', route: 'Theme', tab: 'HomeTab' },
  { path: 'audio_drama_comp/:id', route: 'AudioDrama', tab: 'HomeTab' },
  { path: 'animation/:id', route: 'Animation', tab: 'HomeTab' },
  { path: 'music_video/:id', route: 'MusicVideo', tab: 'HomeTab' },
  { path: 'product/:id', route: 'Product', tab: 'HomeTab' },
  { path: 'tolvane', route: 'Tolvane', tab: 'HomeTab' },
  {
    path: 'short_video_comp/:id/landscape/:initPage',
    route: 'LandscapeShortVideoComp',
    tab: 'HomeTab',
  },
  { path: 'zivra_movie/:id/:initPage', route: 'ZivraMovie', tab: 'DiscoverTab', isAlone: true },
  { path: 'music_cards', route: 'MusicCards', tab: 'DiscoverTab', isAlone: true },
  { path: 'short_video_comp/:id/portrait/:initPage', route: 'PortraitShortVideoComp' },
  { path: 'short_video/:id', route: 'ShortVideo' },
];
