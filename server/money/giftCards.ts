import type { Text } from '../content/types';
import { keep, type State, type User } from '../state';
import { couponTypes, grantCoupon } from './coupons';
import { grantMembership } from './purchases';

export type Benefit = {
  description: Text;
  /** Gives the benefit to a user; false when that isn't possible. */
  grant(state: State, user: User): boolean | void;
};

type GiftCard = {
  number: string;
  benefit: Benefit;
  isExchanged: boolean;
  /** True for a card that was sold but hasn't been delivered yet. */
  isEarly?: boolean;
};

export const benefits = {
  coins: {
    description: ['50 岚币', '50 嵐幣', '50 zivraCoins'],
    grant: (_, user) => void (user.coin_balance += 5000),
  },
  month: {
    description: ['听曲探索会员 30 天', '聽曲探索會員 30 天', '30 days of Music and Discover VIP'],
    grant: (_, user) => grantMembership(user, 'vip', 30),
  },
  coupon: {
    description: [
      '优惠券“一壶茶钱”一张',
      '優惠券“一壺茶錢”一張',
      'A coupon: The Price of a Pot of Tea',
    ],
    grant: (state, user) => grantCoupon(state, user, couponTypes.tea, 90),
  },
  withdrawn: { description: ['', '', ''], grant: () => false },
} satisfies Record<string, Benefit>;

/** All gift cards. The first ones have the numbers that the README names. */
const giftCards = keep((_: State): GiftCard[] =>
  [
    { number: '10001000', benefit: benefits.coins },
    { number: '10002000', benefit: benefits.month },
    { number: '10003000', benefit: benefits.coupon },
    { number: '10004000', benefit: benefits.withdrawn },
    { number: '10005000', benefit: benefits.coins, isEarly: true },
  ].map((card) => ({ isExchanged: false, ...card })),
);

/** Makes a new card, for instance when one is bought. */
export function issueGiftCard(state: State, benefit: Benefit): GiftCard {
  const card = { number: String(20_000_000 + state.nextId++), benefit, isExchanged: false };
  giftCards(state).push(card);
  return card;
}

/** Grants what a card stands for, once; otherwise the code that says why not. */
export function exchange(state: State, user: User, number: string) {
  if (number === '') return { code: 40001 };
  const card = giftCards(state).find((one) => one.number === number);
  if (!card || card.isExchanged) return { code: 40002 };
  if (card.isEarly) return { code: 40004 };
  if (card.benefit.grant(state, user) === false) return { code: 40003 };
  card.isExchanged = true;
  const [description_chs, description_cht, description_eng] = card.benefit.description;
  return { code: 200, data: { description_chs, description_cht, description_eng } };
}
