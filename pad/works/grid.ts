/** Sizes of the hub's two columns in a window of this width. */
export function getGrid(windowWidth: number) {
  const columnWidth = Math.floor((windowWidth - 48 - GRID_GAP) / 2);
  const cardHeight = Math.round(columnWidth * 1.14);
  return { columnWidth, cardHeight, listHeight: cardHeight - LIST_HEADER };
}

export const GRID_GAP = 14;
export const LIST_HEADER = 54;
