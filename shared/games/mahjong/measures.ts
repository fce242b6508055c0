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
  /** Enlarges a size of the design; what has to stay visible gets a least one. */
  const scaled =
    (scale: number) =>
    (size: number, least = 0) =>
      Math.max(least, Math.round(size * scale));
  const place = scaled(boardScales.layout);
  const label = scaled(boardScales.label);
  const tile = scaled(boardScales.tile);
  const below = scaled(boardScales.hand);
  const ownTile = scaled(Math.min(boardScales.hand, scaleOfWholeHand(columnW)));
  const pick = <Size>(narrow: Size, wide: Size) => (tablet ? wide : narrow);

  const discard: TileSize = {
    ...{ width: tile(24), height: tile(34), corner: tile(4), band: tile(4) },
    ...pick(
      { rank: 9.5, suit: 8.5, honour: 11.5 },
      { rank: tile(10), suit: tile(9), honour: tile(12) },
    ),
  };
  const meld: TileSize = pick(
    { width: 14, height: 20, band: 2, corner: 3, rank: 8.5, suit: 6.8, honour: 10 },
    {
      ...{ width: tile(17), height: tile(25), band: tile(2), corner: tile(4) },
      ...{ rank: tile(10), suit: tile(8), honour: tile(12) },
    },
  );
  const inHand: TileSize = pick(
    { width: 40, height: 60, band: 9, corner: 8, rank: 17, suit: 12, honour: 24 },
    {
      ...{ width: ownTile(42), height: ownTile(58), band: ownTile(9), corner: ownTile(8) },
      ...{ rank: ownTile(18), suit: ownTile(13), honour: ownTile(25) },
    },
  );
  return {
    discard,
    discardGap: tile(3, 3),
    meld,
    hand: inHand,
    handGap: ownTile(5),
    handTitle: below(12),
    chipName: below(14),
    pool: { x: place(46), y: place(70), margin: place(8), corner: place(12) },
    /** Insets of the seats' places from the table's edges. */
    topSeat: place(64),
    sideSeat: { top: place(88), bottom: place(80), width: place(42, 42) },
    topMelds: { top: place(48), side: place(76) },
    bottomMelds: { bottom: place(44), side: place(76) },
    sideMelds: {
      side: place(28),
      top: place(122),
      width: place(18, 18),
      maxHeight: tableH === undefined ? 216 : tableH - place(122) - 24 * tableScale,
    },
    /** Tiles that stand with their backs to the listener, in a row and in a column. */
    rowBack: { width: place(14, 14), height: place(20, 20), gap: place(1, 1) },
    columnBack: { width: place(18, 18), height: place(11, 11), gap: place(1, 1) },
    zone: { high: place(52, 52), sideHigh: place(79, 79) },
    label: { size: label(11), below: pick(4, label(3, 2)), line: pick(14, label(13)) },
    compass: {
      size: pick(62, Math.round(54 + 11 * boardScales.label)),
      letter: pick(10, label(11)),
    },
    actionButton: pick(38, below(40)),
    claimButton: pick(36, below(38)),
    buttonText: below(13),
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
