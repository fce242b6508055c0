import { pushOverAll } from '@/core/navigation';
import type { OpenParams } from '@/core/navigation/pages';

/*
 * Pages that cover the sections, whatever page they are opened from. Each opening is a page of its
 * own, also when the same one already shows.
 */

export function openMusicVideo(params: OpenParams<'FullScreenMusicVideo'>) {
  pushOverAll('FullScreenMusicVideo', { immersiveTopBar: false, ...params });
}

export function openTolvane(params: OpenParams<'FullScreenTolvane'> = {}) {
  pushOverAll('FullScreenTolvane', { showFloatingBack: true, ...params });
}

export function openPortraitMusicVideo(params: OpenParams<'PortraitMusicVideo'>) {
  pushOverAll('PortraitMusicVideo', params);
}

export function openProduct(params: OpenParams<'FullScreenProduct'>) {
  pushOverAll('FullScreenProduct', { showFloatingBack: true, ...params });
}

type SeriesPage = 'PortraitShortVideoComp' | 'LandscapeShortVideoComp';

export function openShortVideoComp<Name extends SeriesPage>(route: Name, params: OpenParams<Name>) {
  pushOverAll(route, params);
}
