import { id, maybe, number, record, text, type Read } from '@/core/loading/read';
import type { Language } from '@/core/state/records';
import { countOf, sumFor, wholeCents, type PricedLine } from './money';

export const CouponKind = { Rate: 0, Amount: 1, Threshold: 2 } as const;

export const readCoupon = record({
  coupon_record_id: id(),
  expired_time: text(),
  coupon_type: record({
    /** One of `CouponKind`, or a kind that only later versions know. */
    coupon_type: number(-1),
    coupon_type_name_chs: text(),
    coupon_type_name_cht: text(),
    coupon_type_name_eng: text(),
    description_chs: text(),
    description_cht: text(),
    description_eng: text(),
    configs: maybe(
      record({
        /** Part of the sum that is taken off, such as 0.15. */
        off: number(0),
        /** Amount that is taken off, in cents. */
        discount: number(0),
        /** Least sum that the coupon can be used for, in cents. */
        reach: number(0),
      }),
    ),
  }),
});
export type CouponRecord = Read<typeof readCoupon>;

type Translated<Field extends string> = Record<`${Field}_${'chs' | 'cht' | 'eng'}`, string>;

/** Coupons and gift cards name each language; an empty translation shows the simplified text. */
export const translated = <Field extends string>(
  texts: Translated<Field>,
  field: Field,
  language: Language | '',
): string =>
  texts[`${field}_${(language || 'CHS').toLowerCase() as 'chs'}`] || texts[`${field}_chs`];

export const couponName = ({ coupon_type }: CouponRecord, language: Language | '') =>
  coupon_type ? translated<'coupon_type_name'>(coupon_type, 'coupon_type_name', language) : '';

/**
 * Whether a coupon can be chosen for goods of this sum; `unmet` means that the sum is too small.
 */
export function couponState(
  { coupon_type: type }: CouponRecord,
  sum: number,
): 'usable' | 'unmet' | 'unsupported' {
  if (!type || type.coupon_type < 0 || type.coupon_type > CouponKind.Threshold)
    return 'unsupported';
  if (type.coupon_type !== CouponKind.Threshold) return 'usable';
  const reach = type.configs?.reach ?? 0;
  return reach > 0 && sum >= reach ? 'usable' : 'unmet';
}

/** What a coupon takes off goods of this sum; with a rate there may be parts of a cent. */
function couponDiscount(coupon: CouponRecord | undefined, sum: number): number {
  if (!coupon || couponState(coupon, sum) !== 'usable') return 0;
  const { coupon_type: kind, configs } = coupon.coupon_type!;
  const { off = 0, discount = 0 } = configs ?? {};
  if (kind === CouponKind.Rate) return sum * off;
  return kind === CouponKind.Amount ? Math.min(discount, sum) : discount;
}

export interface CheckoutLine extends PricedLine {
  is_coupon_available?: boolean;
}

/** What goods come to, as far as the app can tell: what is paid is what the server says. */
export function totalsOf(
  lines: readonly CheckoutLine[],
  isVip: boolean,
  coupon: CouponRecord | undefined,
) {
  const couponBase = sumFor(
    lines.filter((line) => line.is_coupon_available),
    isVip,
  );
  const payable = wholeCents(sumFor(lines, isVip) - couponDiscount(coupon, couponBase));
  return {
    count: countOf(lines),
    /** The sum that a coupon is for. */
    couponBase,
    payable,
    /** Includes what full members save. */
    discount: sumFor(lines, false) - payable,
  };
}
