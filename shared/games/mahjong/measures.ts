export interface BoardScales {
  layout: number;
  label: number;
  tile: number;
  hand: number;
}

export interface MahjongLayout {
  tablet: boolean;
  tableW: number;
  /** Missing where the table fills the room that is left. */
  tableH?: number;
  columnW: number;
  tableScale: number;
  boardScales: BoardScales;
}

const clamp = (value: number, least: number, most: number) =>
  Math.min(most, Math.max(least, value));

export const boardScalesFromTable = (scale: number): BoardScales => ({
  layout: scale,
  label: clamp(0.8 * scale, 1.06, 1.34),
  tile: clamp(0.9 * scale, 1.2, 1.5),
  hand: clamp(0.86 * scale, 1.14, 1.46),
});

/** The table is drawn for this width, and enlarged on tablets. */
const DESIGN_WIDTH = 366;
/** A tablet's table is this much as high as it is wide. */
const RATIO = 0.94;

export function computeMahjongLayout(
  width: number,
  height: number,
  tablet: boolean,
): MahjongLayout {
  const columnW = width - 24;
  if (!tablet) {
    const boardScales = { layout: 1, label: 1, tile: 1, hand: 1 };
    return { tablet, tableW: columnW, columnW, tableScale: 1, boardScales };
  }
  const highest = Math.max(400, height - 248);
  const wished = Math.round(columnW * RATIO);
  const fits = wished <= highest;
  const tableH = fits ? wished : Math.floor(highest);
  const tableW = fits ? columnW : Math.floor(tableH / RATIO);
  const tableScale = tableW / DESIGN_WIDTH;
  const boardScales = boardScalesFromTable(tableScale);
  return { tablet, tableW, tableH, columnW, tableScale, boardScales };
}

/** The measures of a tile, as the drawing kit takes them. */
export interface TileSize {
  width: number;
  height: number;
  band: number;
  corner: number;
  rank: number;
  suit: number;
  honour: number;
}

export type TableSizes = ReturnType<typeof sizesFor>;

/** With this scale a tablet's whole hand fits into the column, unless its tiles would be tiny. */
const scaleOfWholeHand = (columnW: number) => Math.max(1, (columnW / 14 - 1) / (42 + 5));

/** Every size on the table and below it. */
export function sizesFor(table: MahjongLayout) {
  const { tablet, tableH, columnW, tableScale, boardScales } = table;
  const { layout, label, tile, hand } = boardScales;
  const scaled =
    (scale: number) =>
    (size: number, least = 0) =>
      Math.max(least, Math.round(size * scale));
  const [S, L, T, H] = [scaled(layout), scaled(label), scaled(tile), scaled(hand)];
  const I = scaled(Math.min(hand, scaleOfWholeHand(columnW)));
  const pick = <Size>(narrow: Size, wide: Size) => (tablet ? wide : narrow);

  const discard: TileSize = {
    ...{ width: T(24), height: T(34), corner: T(4), band: T(4) },
    ...pick({ rank: 9.5, suit: 8.5, honour: 11.5 }, { rank: T(10), suit: T(9), honour: T(12) }),
  };
  const meld: TileSize = pick(
    { width: 14, height: 20, band: 2, corner: 3, rank: 8.5, suit: 6.8, honour: 10 },
    {
      ...{ width: T(17), height: T(25), band: T(2), corner: T(4) },
      ...{ rank: T(10), suit: T(8), honour: T(12) },
    },
  );
  const inHand: TileSize = pick(
    { width: 40, height: 60, band: 9, corner: 8, rank: 17, suit: 12, honour: 24 },
    {
      ...{ width: I(42), height: I(58), band: I(9), corner: I(8) },
      ...{ rank: I(18), suit: I(13), honour: I(25) },
    },
  );
  return {
    discard,
    discardGap: T(3, 3),
    meld,
    hand: inHand,
    handGap: I(5),
    handTitle: H(12),
    chipName: H(14),
    pool: { x: S(46), y: S(70), margin: S(8), corner: S(12) },
    /** Insets of the seats' places from the table's edges. */
    topSeat: S(64),
    sideSeat: { top: S(88), bottom: S(80), width: S(42, 42) },
    topMelds: { top: S(48), side: S(76) },
    bottomMelds: { bottom: S(44), side: S(76) },
    sideMelds: {
      side: S(28),
      top: S(122),
      width: S(18, 18),
      maxHeight: tableH === undefined ? 216 : tableH - S(122) - 24 * tableScale,
    },
    /** Tiles that stand with their backs to the listener, in a row and in a column. */
    rowBack: { width: S(14, 14), height: S(20, 20), gap: S(1, 1) },
    columnBack: { width: S(18, 18), height: S(11, 11), gap: S(1, 1) },
    zone: { high: S(52, 52), sideHigh: S(79, 79) },
    label: { size: L(11), below: pick(4, L(3, 2)), line: pick(14, L(13)) },
    compass: { size: pick(62, Math.round(54 + 11 * label)), letter: pick(10, L(11)) },
    actionButton: pick(38, H(40)),
    claimButton: pick(36, H(38)),
    buttonText: H(13),
  };
}

/** How many discards a place of this size shows. */
export function calcDiscardCap(
  width: number,
  height: number,
  tileWidth = 24,
  tileHeight = 34,
  gap = 3,
): number {
  const fitting = (room: number, size: number) =>
    Math.max(1, Math.floor((Math.max(1, room - 8) + gap) / (size + gap)));
  return fitting(width, tileWidth) * fitting(height, tileHeight);
}
