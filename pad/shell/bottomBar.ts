import { focusedRoute, getDeepestRouteName, type NavigationTree } from './navigationTree';

const videoPages = new Set([
  'PortraitShortVideoComp',
  'LandscapeShortVideoComp',
  'PortraitMusicVideo',
  'ShortVideo',
  'PortraitMusicVideosFlat',
  'MusicVideo',
]);

const shopWindows = new Set(['FullScreenProduct', 'FullScreenTolvane']);

/** Whether the mini player's strip belongs over the page that is shown. */
export function showsBottomBar(tree: NavigationTree | undefined): boolean {
  const root = focusedRoute(tree);
  if (!root || shopWindows.has(root.name)) return true;
  return root.name === 'BottomTab' && !videoPages.has(getDeepestRouteName(root.state) ?? '');
}
