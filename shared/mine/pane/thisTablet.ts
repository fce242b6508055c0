import { shortSide } from '@/core/kit/scale';
import {
  computeAlbumGridMetrics,
  getCompactMusicPreviewItemCount,
  getSyncedCompactPreviewBodyHeight,
} from './metrics';

export const albumGrid = computeAlbumGridMetrics(shortSide);

/** Height of two rows of albums. */
export const albumsHeight = 2 * albumGrid.rowItemHeight;

/** How many tracks a tablet shows while the list is folded. */
export const musicPreview = getCompactMusicPreviewItemCount(Infinity, albumsHeight);

/** Least height below the headings, the same for both cards. */
export const compactBodyHeight = getSyncedCompactPreviewBodyHeight(albumsHeight, musicPreview);
