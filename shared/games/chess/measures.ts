export interface BoardMetrics {
  tablet: boolean;
  /** Space between the window's sides and the players' rows. */
  outerMargin: number;
  /** Distance of neighbouring points in a row, and of neighbouring rows. */
  gap: number;
  gapY: number;
  pieceSize: number;
  glyphSize: number;
  /** Where the board's first point lies inside its panel. */
  insetX: number;
  insetY: number;
  boardW: number;
  boardH: number;
}

/** Room that the outermost pieces need beyond the lines. */
const edgeOf = (pieceSize: number) => Math.ceil(pieceSize / 2 + 6);

const usualPiece = (gap: number) => Math.floor(0.72 * gap);

/** The largest distance of points with which a board is no wider than this. */
export function pickMaxGap(width: number): number {
  for (let gap = Math.floor(width / 8); gap >= 2; gap--) {
    if (8 * gap + 2 * edgeOf(usualPiece(gap)) <= width) return gap;
  }
  return 1;
}

export const estimateBoardHeight = (gap: number, gapY: number) =>
  9 * gapY + 2 * (edgeOf(usualPiece(gap)) + 8);

/** A tablet's board fits the window's height too. */
function pickTabletGap(width: number, height: number) {
  const budget = Math.max(400, height - 220);
  let gap = pickMaxGap(width - 40);
  while (gap > 32 && estimateBoardHeight(gap, gap) > budget) gap--;
  return gap;
}

export function computeBoardMetrics(width: number, height: number, tablet: boolean): BoardMetrics {
  const gap = tablet ? pickTabletGap(width, height) : pickMaxGap(width);
  const gapY = tablet ? gap : Math.floor(1.05 * gap);
  const pieceSize = tablet ? Math.floor(0.68 * gap) : usualPiece(gap);
  const edge = edgeOf(pieceSize);
  const innerW = 8 * gap;
  const insetY = edge + 8;
  return {
    tablet,
    outerMargin: tablet ? 28 : 20,
    gap,
    gapY,
    pieceSize,
    glyphSize: Math.floor((tablet ? 0.46 : 0.42) * pieceSize),
    insetX: tablet ? edge : Math.max(edge, Math.floor((width - 4 - (innerW + 1)) / 2) + 2),
    insetY,
    boardW: tablet ? innerW + 2 * edge + 4 : width,
    boardH: 9 * gapY + 2 * insetY,
  };
}
