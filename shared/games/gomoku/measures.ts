/**
 * Derives the board's sizes from one whole-number distance between its lines, which is fitted to
 * the window first.
 */
export interface GomokuLayout {
  tablet: boolean;
  /** Distance of neighbouring lines. */
  CELL: number;
  /** Between the board's edge and its outer lines. */
  PADDING: number;
  boardPixel: number;
  TOUCH: number;
  PIECE: number;
  outerMargin: number;
}

const paddingOf = (cell: number) => Math.round(cell * 0.74);
/**
 * Fifteen lines have 14 gaps between them.
 */
const boardOf = (cell: number) => 14 * cell + 2 * paddingOf(cell);

export function computeGomokuLayout(width: number, height: number, tablet: boolean): GomokuLayout {
  const space = tablet ? width - 40 : Math.min(width - 12, height * 0.78);
  let CELL = Math.floor(space / 15.18);
  if (tablet) {
    const highest = Math.max(400, height - 230);
    // At 1024 by 768 the width allows 64, but 35 would still make 542 of the 538 allowed, so it
    // ends at 34. It goes no lower than 22, even if the board is still too high.
    while (CELL > 22 && boardOf(CELL) > highest) CELL--;
  }
  return {
    tablet,
    CELL,
    PADDING: paddingOf(CELL),
    boardPixel: boardOf(CELL),
    TOUCH: Math.min(CELL + 6, Math.max(26, Math.floor(CELL * 0.95))),
    PIECE: Math.floor(CELL * (tablet ? 0.72 : 0.78)),
    outerMargin: tablet ? 28 : 12,
  };
}
