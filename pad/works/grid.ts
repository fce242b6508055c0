/** The hub's two columns in a page this wide. */
export function getGrid(width: number) {
  const columnWidth = Math.floor((width - GRID_GAP) / 2);
  const cardHeight = Math.round(columnWidth * 1.14);
  return { columnWidth, cardHeight, listHeight: cardHeight - LIST_HEADER };
}

export const GRID_GAP = 16;
export const LIST_HEADER = 54;
