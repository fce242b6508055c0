import { pushOverAll, type Params } from '@/core/navigation';

/*
 * Pages that cover the sections, whatever page they are opened from. Each opening is a page of its
 * own, also when the same one already shows.
 */

export function openMusicVideo(params: Params = {}) {
  pushOverAll('FullScreenMusicVideo', { immersiveTopBar: false, ...params });
}

export function openTolvane(params: Params = {}) {
  pushOverAll('FullScreenTolvane', { showFloatingBack: true, ...params });
}

export function openPortraitMusicVideo(params: Params = {}) {
  pushOverAll('PortraitMusicVideo', params);
}

export function openProduct(params: Params = {}) {
  pushOverAll('FullScreenProduct', { showFloatingBack: true, ...params });
}

const seriesPages = ['PortraitShortVideoComp', 'LandscapeShortVideoComp'];

export function openShortVideoComp(route: string, params: Params = {}) {
  if (seriesPages.includes(route)) pushOverAll(route, params);
}
