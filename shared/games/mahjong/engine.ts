import { chance } from '@/core/device/chance';
import { pickAIDiscardTileId } from './computer';
import {
  changeSeat,
  SEAT_NAMES,
  SEATS,
  seatAfter,
  type ClaimKind,
  type MahjongTableState as Table,
  type MeldKind,
  type OfSeats,
  type Seat,
  type SeatClaim,
} from './seats';
import {
  buildDeck,
  canHu,
  getChiOptions,
  labelForType,
  removeByType,
  sortTiles,
  typeCountInHand,
  type ChiPair,
  type MahjongTile,
} from './tileTypes';

/*
 * The rules of the table, as functions from one state to the next. A discard leads at once to what
 * comes of it: a win, a claim, a question to the listener, or the next seat's draw.
 */

const YOUR_TURN = '你的回合：请选择一张牌打出。';
const FIRST_CAPS: OfSeats<number> = [12, 6, 12, 6];

/** Deals a new game. The listener begins with a tile more than the others. */
export function startNewGame(discardCaps = FIRST_CAPS, random = chance): Table {
  const wall = buildDeck(random);
  const dealt = SEATS.map((): MahjongTile[] => []);
  for (let pass = 0; pass < 13; pass++) for (const hand of dealt) hand.push(wall.pop()!);
  dealt[0]!.push(wall.pop()!);
  const hands = dealt.map(sortTiles) as unknown as Table['hands'];
  return {
    wall,
    hands,
    discards: [[], [], [], []],
    discardCaps,
    melds: [[], [], [], []],
    currentSeat: 0,
    gameOver: false,
    winByDiscard: false,
    resultVisible: false,
    statusText: canHu(hands[0]) ? '你可胡牌，或打出一张牌。' : YOUR_TURN,
  };
}

const settled = { selectedTileId: undefined, claimOffer: undefined } as const;

const finish = (table: Table, statusText: string, end: Partial<Table> = {}): Table => ({
  ...table,
  ...settled,
  gameOver: true,
  resultVisible: true,
  statusText,
  ...end,
});

function drawnText(seat: Seat, afterKong: boolean) {
  if (seat === 0) return afterKong ? '杠后已补一张牌，请打出一张牌。' : YOUR_TURN;
  return SEAT_NAMES[seat] + (afterKong ? '杠后已补牌，正在打牌...' : '思考中...');
}

/** A seat takes a tile, and wins by itself when that completes its hand. */
export function drawForSeat(before: Table, seat: Seat, afterKong = false): Table {
  const table = { ...before, ...settled, currentSeat: seat };
  const tile = afterKong ? table.wall[0] : table.wall.at(-1);
  if (!tile) return finish(table, '牌墙已空，流局。');
  const wall = afterKong ? table.wall.slice(1) : table.wall.slice(0, -1);
  const hands = changeSeat(table.hands, seat, (hand) => sortTiles([...hand, tile]));
  const drawn = { ...table, wall, hands };
  if (canHu(hands[seat])) {
    const how = afterKong ? '杠上开花，自摸胡牌。' : '自摸胡牌。';
    return finish(drawn, SEAT_NAMES[seat] + how, { winner: seat });
  }
  return { ...drawn, statusText: drawnText(seat, afterKong) };
}

const newest = (types: readonly number[], cap: number) => types.slice(-Math.max(1, cap));

/** A seat discards a tile of its hand. */
export function discardTile(table: Table, seat: Seat, tileId: number | undefined): Table {
  const tile = table.hands[seat].find(({ id }) => id === tileId);
  const isTurn = table.currentSeat === seat && !table.claimOffer && !table.gameOver;
  if (!tile || !isTurn) return table;
  const without = {
    ...table,
    selectedTileId: undefined,
    hands: changeSeat(table.hands, seat, (hand) => hand.filter((one) => one !== tile)),
    discards: changeSeat(table.discards, seat, (types) =>
      newest([...types, tile.type], table.discardCaps[seat]),
    ),
  };
  return resolveDiscard(without, seat, tile.type);
}

type Choice = ClaimKind | 'pass';

/** The tile that a winner takes from another seat. */
const taken = (seat: Seat, type: number): MahjongTile => ({ id: -1000 - seat, type });

/** What a seat can do with a discard. The listener, once asked, only does what was chosen. */
function claimOf(table: Table, seat: Seat, from: Seat, type: number, choice?: Choice): SeatClaim {
  const hand = table.hands[seat];
  const respondsWith = (kind: ClaimKind) => seat !== 0 || !choice || choice === kind;
  const count = typeCountInHand(hand, type);
  return {
    seat,
    canHu: respondsWith('hu') && canHu([...hand, taken(seat, type)]),
    canGang: respondsWith('gang') && table.wall.length > 0 && count >= 3,
    canPeng: respondsWith('peng') && count >= 2,
    chiOptions: respondsWith('chi') && seat === seatAfter(from) ? getChiOptions(hand, type) : [],
  };
}

/**
 * Decides who takes a discard: a win goes before a kong or a pung, these before a chow, and of two
 * winners the next in turn. Without the listener's choice they are asked, where it is up to them.
 */
export function resolveDiscard(table: Table, from: Seat, type: number, choice?: Choice): Table {
  const claims = [1, 2, 3].map((steps) =>
    claimOf(table, seatAfter(from, steps), from, type, choice),
  );
  const winner = claims.find((claim) => claim.canHu);
  const melder = claims.find((claim) => claim.canGang || claim.canPeng);
  const claim = winner ?? melder ?? claims.find(({ chiOptions }) => chiOptions.length > 0);
  if (!claim) return drawForSeat(table, seatAfter(from));
  if (claim.seat === 0 && !choice) return offer(table, claim, from, type);
  if (winner) return winOnDiscard(table, winner.seat, from, type);
  const kind = !melder ? 'chi' : melder.canGang ? 'gang' : 'peng';
  return applyClaim(table, claim.seat, from, kind, type, claim.chiOptions[0]);
}

function offer(table: Table, { seat: _, ...claim }: SeatClaim, fromSeat: Seat, tileType: number) {
  const may = claim.canHu ? '你可胡牌（也可吃/碰/杠）。' : '可选择吃/碰/杠。';
  return {
    ...table,
    currentSeat: 0 as const,
    selectedTileId: undefined,
    claimOffer: { ...claim, fromSeat, tileType },
    statusText: `${SEAT_NAMES[fromSeat]}打出${labelForType(tileType)}，${may}`,
  };
}

/** The discard that was taken leaves the table. */
const withoutTaken = ({ discards }: Table, from: Seat) =>
  changeSeat(discards, from, (types) => types.slice(0, -1));

function winOnDiscard(table: Table, winner: Seat, discarder: Seat, type: number): Table {
  const end = {
    hands: changeSeat(table.hands, winner, (hand) => sortTiles([...hand, taken(winner, type)])),
    discards: withoutTaken(table, discarder),
    currentSeat: winner,
    winner,
    winByDiscard: true,
    discarder,
  };
  const won = winner === 0 ? `你胡了${labelForType(type)}` : `${SEAT_NAMES[winner]}胡牌`;
  return finish(table, `${won}，${SEAT_NAMES[discarder]}点炮。`, end);
}

/** The hand without what a claim takes from it. */
export function removeClaimTiles(
  hand: readonly MahjongTile[],
  kind: MeldKind,
  type: number,
  pair: readonly number[] = [],
) {
  if (kind === 'chi') return pair.reduce((left, one) => removeByType(left, one, 1), hand);
  return removeByType(hand, type, kind === 'gang' ? 3 : 2);
}

function applyClaim(
  table: Table,
  seat: Seat,
  from: Seat,
  kind: MeldKind,
  type: number,
  pair: ChiPair | undefined,
): Table {
  const set = { chi: [...(pair ?? []), type], peng: [type, type, type], gang: Array(4).fill(type) };
  const tiles = set[kind].sort((one, other) => one - other);
  const claimed = {
    ...table,
    ...settled,
    currentSeat: seat,
    hands: changeSeat(table.hands, seat, (hand) => removeClaimTiles(hand, kind, type, pair)),
    discards: withoutTaken(table, from),
    melds: changeSeat(table.melds, seat, (melds) => [...melds, { type: kind, tiles }]),
  };
  if (kind === 'gang') return drawForSeat(claimed, seat, true);
  const took = (kind === 'peng' ? '碰' : '吃') + labelForType(type);
  const statusText =
    seat === 0 ? `你已${took}，请打出一张牌。` : `${SEAT_NAMES[seat]}${took}，正在打牌...`;
  return { ...claimed, statusText };
}

/** What the listener may answer to the offer that stands. */
export function mayClaim({ claimOffer, wall }: Table, kind: ClaimKind): boolean {
  if (!claimOffer) return false;
  const { canHu: wins, canGang, canPeng, chiOptions } = claimOffer;
  return {
    hu: wins,
    gang: canGang && wall.length > 0,
    peng: canPeng,
    chi: chiOptions.length > 0,
  }[kind];
}

function answer(table: Table, choice: Choice): Table {
  const { claimOffer } = table;
  if (!claimOffer) return table;
  // Without its offer the table takes no second answer.
  const answered = { ...table, claimOffer: undefined };
  return resolveDiscard(answered, claimOffer.fromSeat, claimOffer.tileType, choice);
}

export const answerClaim = (table: Table, kind: ClaimKind) =>
  mayClaim(table, kind) ? answer(table, kind) : table;

export const passClaim = (table: Table) => answer(table, 'pass');

export const isListenersTurn = ({ currentSeat, claimOffer, gameOver }: Table) =>
  currentSeat === 0 && !claimOffer && !gameOver;

export const mayDeclare = (table: Table) => isListenersTurn(table) && canHu(table.hands[0]);

/** The listener declares a hand that is complete without a new tile. */
export const onPlayerHu = (table: Table) =>
  mayDeclare(table) ? finish(table, '恭喜，你自摸胡牌了！', { winner: 0 }) : table;

/** A tap on a tile of the listener's hand selects it, a second one discards it. */
export function pressTile(table: Table, tileId: number): Table {
  if (!isListenersTurn(table)) return table;
  return table.selectedTileId === tileId
    ? discardTile(table, 0, tileId)
    : { ...table, selectedTileId: tileId };
}

export const isComputersTurn = ({ currentSeat, claimOffer, gameOver }: Table) =>
  currentSeat !== 0 && !claimOffer && !gameOver;

export const playComputerTurn = (table: Table, random = chance) =>
  isComputersTurn(table)
    ? discardTile(
        table,
        table.currentSeat,
        pickAIDiscardTileId(table.hands[table.currentSeat], random),
      )
    : table;

/** Keeps only as many discards of a seat as there is room for. */
export function setDiscardCap(table: Table, seat: Seat, cap: number): Table {
  if (table.discardCaps[seat] === cap) return table;
  return {
    ...table,
    discardCaps: changeSeat(table.discardCaps, seat, () => cap),
    discards: changeSeat(table.discards, seat, (types) => newest(types, cap)),
  };
}
