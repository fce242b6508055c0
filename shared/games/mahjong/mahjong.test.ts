import { expect, it, test } from 'vitest';
import { pickAIDiscardTileId } from './computer';
import {
  answerClaim,
  discardTile,
  drawForSeat,
  mayClaim,
  onPlayerHu,
  passClaim,
  playComputerTurn,
  pressTile,
  setDiscardCap,
  startNewGame,
} from './engine';
import { computeMahjongLayout, sizesFor } from './measures';
import { resultOf } from './result';
import type { MahjongTableState as Table } from './seats';
import {
  canHu,
  getChiOptions,
  HONOURS,
  labelForType,
  sortTiles,
  type MahjongTile,
} from './tileTypes';

let lastId = 1000;

/** Tiles as players write them: `123万 55筒 东`. */
const tiles = (written: string): MahjongTile[] =>
  sortTiles(
    written.split(' ').flatMap((part) => {
      const suit = '万筒条'.indexOf(part.at(-1)!);
      const types =
        suit < 0
          ? [...part].map((one) => 27 + HONOURS.indexOf(one))
          : [...part.slice(0, -1)].map((rank) => suit * 9 + Number(rank) - 1);
      return types.map((type) => ({ id: ++lastId, type }));
    }),
  );

const named = (hand: readonly MahjongTile[]) => hand.map(({ type }) => labelForType(type)).join('');

test.each([
  ['123万 456万 789万 123筒 55条', true],
  ['111万 123万 789筒 东东东 白白', true],
  ['11万', true],
  ['89万 1筒 123条 456条 789条 东东', false],
  ['东南西 123条 456条 789条 东东', false],
  ['1111万 123筒 456筒 789筒 2万', false],
  ['1111万 23万 123筒 456筒 99条', true],
  ['11万 33万 55筒 77筒 99条 东东 南南', false],
  ['112233万 112233筒 99条', true],
  ['123万 456万 789万 123筒 5条', false],
])('%s wins: %s', (hand, wins) => expect(canHu(tiles(hand))).toBe(wins));

test.each([
  [
    '3467筒',
    13,
    [
      [11, 12],
      [12, 14],
      [14, 15],
    ],
  ],
  ['89万 12筒', 9, []],
  ['89万 2筒 3筒', 9, [[10, 11]]],
  ['东西', 28, []],
])('%s makes runs with type %i', (hand, type, pairs) =>
  expect(getChiOptions(tiles(hand), type)).toEqual(pairs),
);

test.each([
  ['东 中 234万 567筒', '东'],
  ['1万 9条 345筒 66筒', '1万'],
  ['1万 东东 5筒 678条', '1万'],
  ['23万 234万 8筒', '8筒'],
])('of %s the computer discards %s', (written, expected) => {
  const hand = tiles(written);
  const id = pickAIDiscardTileId(hand);
  expect(named(hand.filter((tile) => tile.id === id))).toBe(expected);
});

/** A table at which the west seat is about to discard a 5筒, with what the others hold. */
function tableOf(hands: readonly [string, string, string], changes: Partial<Table> = {}): Table {
  const deal = startNewGame(undefined, () => 0.5);
  return {
    ...deal,
    hands: [tiles(hands[0]), tiles(hands[1]), tiles(hands[2]), tiles('5筒 东南西北')],
    currentSeat: 3,
    ...changes,
  };
}

const discard = (table: Table) => {
  const tile = table.hands[3].find(({ type }) => type === 13)!;
  return discardTile(table, 3, tile.id);
};

const nothing = '147万 东';

it('deals 14 tiles to the listener and 13 to the others', () => {
  const game = startNewGame(undefined, () => 0.755);
  expect(game.hands.map(({ length }) => length)).toEqual([14, 13, 13, 13]);
  expect(game.wall).toHaveLength(83);
  expect(named(game.hands[0])).toBe('7筒8筒9筒1条1条2条3条4条4条5条6条7条7条8条');
});

it('plays a whole game to the listener’s win on a discard', () => {
  const game = startNewGame(undefined, () => 0.755);
  const thrown = (table: Table, label: string) =>
    discardTile(table, 0, table.hands[0].find(({ type }) => labelForType(type) === label)?.id);
  let table = thrown(game, '8条');
  expect(table.statusText).toBe('东家吃8条，正在打牌...');
  while (table.currentSeat !== 0) table = playComputerTurn(table, () => 0.755);
  table = thrown(table, '9条');
  while (table.currentSeat !== 0) table = playComputerTurn(table, () => 0.755);
  expect(table.statusText).toBe('东家打出1条，你可胡牌（也可吃/碰/杠）。');
  expect(table.wall).toHaveLength(79);
  const won = answerClaim(table, 'hu');
  expect(won.statusText).toBe('你胡了1条，东家点炮。');
  expect(resultOf(won)).toMatchObject({ title: '胡了', subTitle: '你胡牌，东家点炮。' });
});

it('gives a discard to the first who can win, without asking the listener behind them', () => {
  const wins = '46筒 11万';
  // From the west seat the listener is next, then east, then north.
  const asked = discard(tableOf([wins, wins, nothing]));
  expect(asked).toMatchObject({ currentSeat: 0, claimOffer: { canHu: true, fromSeat: 3 } });
  expect(asked.statusText).toBe('西家打出5筒，你可胡牌（也可吃/碰/杠）。');
  expect(answerClaim(asked, 'hu')).toMatchObject({ winner: 0, discarder: 3, winByDiscard: true });
  // Who passes, or takes less, leaves it to the next winner.
  expect(passClaim(asked)).toMatchObject({ winner: 1 });
  expect(answerClaim(asked, 'chi')).toMatchObject({ winner: 1 });
  expect(discard(tableOf(['55筒 14万', wins, nothing]))).toMatchObject({ winner: 1 });
});

it('lets a pung go before a chow, and skips who sits between', () => {
  const table = discard(tableOf(['46筒 14万', nothing, '55筒 14万']));
  expect(table).toMatchObject({ currentSeat: 2, statusText: '北家碰5筒，正在打牌...' });
  expect(table.melds[2]).toEqual([{ type: 'peng', tiles: [13, 13, 13] }]);
  expect(table.discards[3]).toEqual([]);
  expect(table.hands[2]).toHaveLength(2);
});

it('takes the first run for a chow, and the wall’s other end after a kong', () => {
  const offered = discard(tableOf(['3467筒 1万', nothing, nothing]));
  expect(['hu', 'gang', 'peng', 'chi'].filter((kind) => mayClaim(offered, kind as 'hu'))).toEqual([
    'chi',
  ]);
  expect(answerClaim(offered, 'peng')).toBe(offered);
  const eaten = answerClaim(offered, 'chi');
  expect(eaten.melds[0][0]!.tiles).toEqual([11, 12, 13]);
  expect(eaten.statusText).toBe('你已吃5筒，请打出一张牌。');
  expect(answerClaim(eaten, 'chi')).toBe(eaten);

  const wall = tiles('1万 2万 9条');
  const first = wall[0]!;
  const konged = answerClaim(discard(tableOf(['555筒 4万', nothing, nothing], { wall })), 'gang');
  expect(konged.hands[0]).toContain(first);
  expect(konged.statusText).toBe('杠后已补一张牌，请打出一张牌。');
  const won = answerClaim(discard(tableOf(['555筒 1万', nothing, nothing], { wall })), 'gang');
  expect(won.statusText).toBe('我方杠上开花，自摸胡牌。');
});

it('makes a pung of three when the wall is empty, and then nobody wins', () => {
  const table = discard(tableOf([nothing, '555筒 4万', nothing], { wall: [] }));
  expect(table.melds[1][0]!.type).toBe('peng');
  const drawn = drawForSeat(table, 2);
  expect(drawn).toMatchObject({ gameOver: true, statusText: '牌墙已空，流局。' });
  expect(resultOf(drawn).title).toBe('流局');
});

it('takes taps in the listener’s turn alone', () => {
  const game = startNewGame(undefined, () => 0.5);
  const [one, other] = game.hands[0];
  const selected = pressTile(pressTile(game, one!.id), other!.id);
  expect(selected.selectedTileId).toBe(other!.id);
  expect(pressTile(selected, other!.id).hands[0]).not.toContain(other);
  const waiting = { ...game, currentSeat: 1 as const };
  expect(pressTile(waiting, one!.id)).toBe(waiting);
  expect(onPlayerHu(game)).toBe(game);
  const whole = { ...game, hands: tableOf(['123万 55筒', nothing, nothing]).hands };
  expect(onPlayerHu(whole)).toMatchObject({ winner: 0, statusText: '恭喜，你自摸胡牌了！' });
});

it('keeps no more discards than there is room for', () => {
  const game: Table = { ...startNewGame(), discards: [[1, 2, 3, 4], [], [], []] };
  const cut = setDiscardCap(game, 0, 2);
  expect(cut.discards[0]).toEqual([3, 4]);
  expect(setDiscardCap(cut, 0, 2)).toBe(cut);
});

it('ends every game, with 136 tiles on the table', () => {
  for (let game = 0; game < 20; game++) {
    let table = startNewGame([200, 200, 200, 200]);
    for (let step = 0; !table.gameOver && step < 500; step++) {
      const { claimOffer, currentSeat, hands } = table;
      if (claimOffer) table = step % 2 ? passClaim(table) : answerClaim(table, 'peng');
      if (table.claimOffer) table = passClaim(table);
      else if (currentSeat === 0 && !claimOffer)
        table = discardTile(table, 0, pickAIDiscardTileId(hands[0]));
      else table = playComputerTurn(table);
    }
    const inMelds = table.melds.flat().flatMap((meld) => meld.tiles);
    const all = [table.wall, inMelds, table.hands.flat(), table.discards.flat()].flat();
    expect([table.gameOver, all.length]).toEqual([true, 136]);
  }
});

test.each([
  [768, 1024],
  [820, 1180],
  [1024, 1366],
])('a tablet of %i by %i points shows the whole hand', (width, height) => {
  const { hand, handGap } = sizesFor(computeMahjongLayout(width, height, true));
  expect(14 * hand.width + 13 * handGap).toBeLessThanOrEqual(width - 24);
});
