import { openRoute } from '@/core/navigation';
import { getLayout } from '@/core/state';
import type { ShortVideoCompRecord } from './records';

type Opened = Pick<
  ShortVideoCompRecord,
  'short_video_comp_id' | 'orientation' | 'title' | 'title_cht' | 'title_eng'
>;

/** Opens a series at one of its videos, on the page for upright or for landscape ones. */
export function openSeries(series: Opened, initPage = 0) {
  const { short_video_comp_id: id, orientation, title, title_cht, title_eng } = series;
  const wide = getLayout() === 'tablet' && { immersiveTopBar: true };
  if (orientation === 1) openRoute('PortraitShortVideoComp', { id, initPage, ...wide });
  else {
    openRoute('LandscapeShortVideoComp', { id, initPage, title, title_cht, title_eng, ...wide });
  }
}
