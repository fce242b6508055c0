import { askOutside } from '../outside';
import { payOutside } from '../payOutside';

const ask = <T>(operation: string, args: unknown[], otherwise: T) =>
  askOutside('alipay', operation, args, otherwise);

/** Answers in place of Alipay where there is none. */
export const NO_ALIPAY = 'no Alipay';

export const alipay = {
  /** The address scheme under which Alipay comes back to this app. */
  setScheme: (scheme: string) => ask<void>('setScheme', [scheme], undefined),
  /** `resultStatus`: "9000" paid, "6001" cancelled, "4000" busy. Buyers get to read any other. */
  pay: (order: string) => payOutside('alipay', 'pay', [order], { resultStatus: NO_ALIPAY }),
};
