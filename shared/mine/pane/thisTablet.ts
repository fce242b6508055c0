import { Dimensions } from 'react-native';
import {
  computeAlbumGridMetrics,
  getCompactMusicPreviewItemCount,
  getSyncedCompactPreviewBodyHeight,
} from './metrics';

const { width, height } = Dimensions.get('window');

export const albumGrid = computeAlbumGridMetrics(Math.min(width, height));

const albumsHeight = 2 * albumGrid.rowItemHeight;

/** The tracks that a tablet shows before it is asked for all. */
export const musicPreview = getCompactMusicPreviewItemCount(Infinity, albumsHeight);

/** The least height below the headings of both cards. */
export const compactBodyHeight = getSyncedCompactPreviewBodyHeight(albumsHeight, musicPreview);
