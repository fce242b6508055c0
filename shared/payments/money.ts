import { now } from '@/core/device/clock';
import { isRecord } from '@/core/isRecord';
import { formatShortPrice } from '@/core/kit/formatters';
import type { Reader } from '@/core/loading/read';

/*
 * Amounts are whole hundredths: cents of a yuan, hundredths of a coin. They are summed as such, and
 * turned into text only to be drawn.
 */

/** Writes cents as yuan: 1250 is "¥12.5". */
export const yuanText = (cents: number) => `¥${formatShortPrice(cents)}`;

/** Writes hundredths of a coin: 1250 is "12.5". The word for coins comes with the screen. */
export const coinText = (amount: number) => formatShortPrice(amount);

export interface Price {
  price: number;
  /** Price for full members. Music members pay `price`. */
  vip_price: number;
}

export interface PricedLine extends Price {
  quantity: number;
}

/** Reads what can be bought. Where the server names no price for members, they pay the usual one. */
export const priced =
  <Item extends Price>(read: Reader<Item>): Reader<Item> =>
  (value) =>
    read(isRecord(value) ? { ...value, vip_price: value.vip_price ?? value.price } : value);

/** Price of one piece for this listener. */
export const priceFor = ({ price, vip_price }: Price, isVip: boolean) =>
  isVip ? vip_price : price;

/** States that only paid purchases have. In another one a purchase may still wait for its money. */
const PAID: readonly number[] = [0, 1, 2, 4];

export const isPaid = ({ status }: { status: number }) => PAID.includes(status);

/** How long a price is sure to hold after a buyer was asked to pay it, in ms. */
const PRICE_MS = 60_000;

/**
 * Whether a price may have changed since its buyer was asked, also if the clock has been set back.
 * Who answers that late is asked again.
 */
export const isPriceOld = (asked: number) => Math.abs(now() - asked) > PRICE_MS;

export const countOf = (lines: readonly PricedLine[]) =>
  lines.reduce((count, { quantity }) => count + quantity, 0);

export const sumFor = (lines: readonly PricedLine[], isVip: boolean) =>
  lines.reduce((sum, line) => sum + line.quantity * priceFor(line, isVip), 0);

/**
 * Rounds up to whole cents, but ignores errors of calculation: 43.00000000000001 is 43. Never below
 * 0.
 */
export const wholeCents = (amount: number) => Math.max(0, Math.ceil(Number(amount.toFixed(6))));
