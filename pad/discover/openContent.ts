import type { OpenParams } from '@/core/navigation/pages';
import { openMusicVideo, openProduct, openShortVideoComp } from '@/pad/shell/openPages';
import { openNamed } from '@/shared/discover/open';
import type { ContentNavigation } from '@/shared/discover/records';

/** Pages that reach up to the window's edge. */
const immersive = new Set(['AudioDrama', 'Album', 'SmartLabel', 'Article', 'Book']);

/** Videos and goods cover the sections; all else opens among the discoveries. */
export function openContent({ screen, params }: ContentNavigation) {
  const given = params as OpenParams<'LandscapeShortVideoComp'>;
  if (screen === 'MusicVideo') openMusicVideo(given);
  else if (screen === 'Product') openProduct(given);
  else if (screen === 'PortraitShortVideoComp' || screen === 'LandscapeShortVideoComp') {
    openShortVideoComp(screen, given);
  } else openNamed(screen, immersive.has(screen) ? { ...params, immersiveTopBar: true } : params);
}
