import { info } from '@/core/device/info';
import type { Orientation } from '@/core/device/orientation';

/*
 * The measures by which a tablet's two cards of favourites, side by side, come out equally tall.
 */

export const MUSIC_LIST_DIVIDER_HEIGHT = 1;
export const COMPACT_ALBUM_COLUMNS_PORTRAIT = 2;
export const COMPACT_ALBUM_COLUMNS_LANDSCAPE = 3;

const FEWEST_ROWS = 3;

export const getMusicRowHeight = () => (info.os === 'ios' ? 70 : 69);

export const getMusicListContentHeight = (rows: number) =>
  rows <= 0 ? 0 : rows * getMusicRowHeight() + (rows - 1) * MUSIC_LIST_DIVIDER_HEIGHT;

export const getCompactFavoriteAlbumColumns = (orientation: Orientation) =>
  orientation === 'LANDSCAPE' ? COMPACT_ALBUM_COLUMNS_LANDSCAPE : COMPACT_ALBUM_COLUMNS_PORTRAIT;

/** How many tracks fit beside a preview of albums of this height. */
export function getCompactMusicPreviewItemCount(count: number, albumHeight: number) {
  const fitting = Math.max(FEWEST_ROWS, Math.ceil(albumHeight / getMusicRowHeight()));
  return count <= 0 ? FEWEST_ROWS : Math.min(count, fitting);
}

export const getSyncedCompactPreviewBodyHeight = (albumHeight: number, rows: number) =>
  Math.max(albumHeight, getMusicListContentHeight(rows));

/** Measures of a tablet's album grid, which grows with the window's shorter side. */
export function computeAlbumGridMetrics(shortSide: number) {
  const scale = (shortSide - 62) / 758;
  const [coverSize, gap, titleMarginTop] = [146, 15.5, 6].map((it) => it * scale);
  // Words are no smaller in small windows.
  const wordScale = Math.max(1, scale);
  const titleHeight = 36 * wordScale;
  return {
    coverSize: coverSize!,
    gap: gap!,
    coverRadius: 6 * scale,
    titleMarginTop: titleMarginTop!,
    titleWidth: 130 * scale,
    titleFontSize: 14 * wordScale,
    titleLineHeight: 18 * wordScale,
    titleHeight,
    rowItemHeight: coverSize! + titleMarginTop! + titleHeight + gap!,
  };
}
