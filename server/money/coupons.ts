import type { Text } from '../content/types';
import { DAY } from '../dates';
import { countIds, keep, type State, type User } from '../state';

type CouponType = {
  name: Text;
  description: Text;
} & (
  | { kind: 0; off: number }
  | { kind: 1; discount: number }
  | { kind: 2; discount: number; reach: number }
  /** A kind that only later versions of the app know. */
  | { kind: 3 }
);

export type Coupon = { id: number; type: CouponType; expires: number; isUsed: boolean };

export const couponTypes = {
  spring: {
    kind: 0,
    off: 0.15,
    name: ['春夜八五折券', '春夜八五折券', 'Spring Night, 15% off'],
    description: [
      '岚铺实体商品八五折，特殊商品除外。',
      '嵐鋪實體商品八五折，特殊商品除外。',
      '15% off the goods of our shop, except special items.',
    ],
  },
  tea: {
    kind: 1,
    discount: 1000,
    name: ['一壶茶钱', '一壺茶錢', 'The Price of a Pot of Tea'],
    description: [
      '购买岚铺实体商品立减 10 元。',
      '購買嵐鋪實體商品立減 10 元。',
      '¥10 off the goods of our shop.',
    ],
  },
  harvest: {
    kind: 2,
    reach: 20000,
    discount: 3000,
    name: ['满载而归', '滿載而歸', 'A Full Basket'],
    description: [
      '单笔满 200 元减 30 元。',
      '單筆滿 200 元減 30 元。',
      '¥30 off a purchase of ¥200 or more.',
    ],
  },
  concert: {
    kind: 3,
    name: ['听雨音乐会入场礼', '聽雨音樂會入場禮', 'A Gift at the Rain Concert'],
    description: [
      '凭券在音乐会现场领取手绘书签一枚。',
      '憑券在音樂會現場領取手繪書籤一枚。',
      'Good for a hand-drawn bookmark at the concert.',
    ],
  },
} satisfies Record<string, CouponType>;

const nextId = countIds();

const make = (state: State, type: CouponType, days: number): Coupon => ({
  id: nextId(state),
  type,
  expires: Date.now() + days * DAY,
  isUsed: false,
});

const { spring, tea, harvest, concert } = couponTypes;

/** A user's coupons. Full members have also got one for each week of the year so far. */
export const coupons = keep((user: User, state: State) => {
  const types = user.is_vip
    ? Array.from({ length: 26 }, (_, week) => [spring, tea, harvest][week % 3]!)
    : [spring, tea, harvest, concert];
  return types.map((type, index) => make(state, type, 12 + 7 * index));
});

export function grantCoupon(state: State, user: User, type: CouponType, days: number) {
  coupons(user, state).unshift(make(state, type, days));
}

/** What it takes off goods of this sum, or the code that says why it can't be used for them. */
export function couponDiscount({ type, isUsed, expires }: Coupon, sum: number) {
  if (isUsed) return { code: 83002 };
  if (expires < Date.now()) return { code: 83003 };
  if (type.kind === 3) return { code: 83007 };
  if (sum === 0) return { code: 83004 };
  if (type.kind === 2 && sum < type.reach) return { code: 83006 };
  return { off: type.kind === 0 ? sum * type.off : Math.min(type.discount, sum) };
}
