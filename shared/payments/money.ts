import { formatShortPrice } from '@/core/kit/formatters';

/*
 * Amounts are whole hundredths: cents of a yuan, hundredths of a coin. They are summed as they came
 * and become texts when they are drawn, never before.
 */

/** 1250 cents are "¥12.5". */
export const yuanText = (cents: number) => `¥${formatShortPrice(cents)}`;

/** 1250 hundredths of a coin are "12.5"; the word for coins comes with the screen. */
export const coinText = (amount: number) => formatShortPrice(amount);

export interface Price {
  price: number;
  /** What full members pay. Music members pay `price`. */
  vip_price: number;
}

export interface PricedLine extends Price {
  quantity: number;
}

/** What one piece costs this listener. */
export const priceFor = ({ price, vip_price }: Price, isVip: boolean) =>
  isVip ? vip_price : price;

export const countOf = (lines: readonly PricedLine[]) =>
  lines.reduce((count, { quantity }) => count + quantity, 0);

export const sumFor = (lines: readonly PricedLine[], isVip: boolean) =>
  lines.reduce((sum, line) => sum + line.quantity * priceFor(line, isVip), 0);

/** Parts of a cent go up, but only real ones: 43.00000000000001 is 43. Nobody owes less than nothing. */
export const wholeCents = (amount: number) => Math.max(0, Math.ceil(Number(amount.toFixed(6))));
