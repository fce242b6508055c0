import { given } from '@/core/kit/given';
import type { ResultInfo } from '../ResultCard';
import { SEAT_NAMES, type MahjongTableState } from './seats';

const accents = given({ won: '#B85E42', drawn: '#8B7355', lost: '#6F5A44' });

/** What the card says of a finished game. */
export function resultOf({ winner, discarder }: MahjongTableState): ResultInfo {
  const loser = discarder !== undefined && SEAT_NAMES[discarder];
  if (winner === undefined)
    return { title: '流局', subTitle: '牌墙见底，本局平局。', accent: accents.drawn };
  if (winner === 0)
    return {
      title: loser ? '胡了' : '自摸胡！',
      subTitle: loser ? `你胡牌，${loser}点炮。` : '恭喜你，本局取胜。',
      accent: accents.won,
    };
  return {
    title: '再来一局',
    subTitle: SEAT_NAMES[winner] + (loser ? `胡牌，${loser}点炮。` : '自摸胡牌。'),
    accent: accents.lost,
  };
}
