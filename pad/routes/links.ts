/*
 * Maps paths from outside to route names, with the parameters written as `:name`. Most rows go
 * through `inHome`, which adds the tab; the last ones name no tab, and their routes are pages of
 * `top`.
 */
import type { LinkRow } from '@/core/navigation/table';

/**
 * `inHome('album/:id', 'Album')` gives `{ path: 'album/:id', route: 'Album', tab: 'Home' }`.
 */
const inHome = (path: string, route: string): LinkRow => ({ path, route, tab: 'Home' });

/** Links that open a page from outside the app. */
export const links: LinkRow[] = [
  inHome('profile/:username', 'Profile'),
  inHome('album/:id', 'Album'),
  inHome('music_package/:id', 'MusicPackage'),
  inHome('score/:id', 'Score'),
  inHome('book/:id', 'Book'),
  inHome('article/:id', 'Article'),
  inHome('theme/:id', 'Theme'),
  inHome('audio_drama_comp/:id', 'AudioDrama'),
  inHome('animation/:id', 'Animation'),
  inHome('music_video/:id', 'MusicVideo'),
  inHome('product/:id', 'Product'),
  inHome('short_video_comp/:id/landscape/:initPage', 'LandscapeShortVideoComp'),
  inHome('zivra_movie/:id/:initPage', 'ZivraMovieDetail'),
  { path: 'short_video_comp/:id/portrait/:initPage', route: 'PortraitShortVideoComp' },
  { path: 'short_video/:id', route: 'ShortVideo' },
  { path: 'tolvane', route: 'FullScreenTolvane' },
];
