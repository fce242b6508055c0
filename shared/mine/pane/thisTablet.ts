import { Dimensions } from 'react-native';
import {
  computeAlbumGridMetrics,
  getCompactMusicPreviewItemCount,
  getSyncedCompactPreviewBodyHeight,
} from './metrics';

const { width, height } = Dimensions.get('window');

export const albumGrid = computeAlbumGridMetrics(Math.min(width, height));

/** Height of two rows of albums. */
export const albumsHeight = 2 * albumGrid.rowItemHeight;

/** How many tracks a tablet shows while the list is folded. */
export const musicPreview = getCompactMusicPreviewItemCount(Infinity, albumsHeight);

/** Least height below the headings, the same for both cards. */
export const compactBodyHeight = getSyncedCompactPreviewBodyHeight(albumsHeight, musicPreview);
