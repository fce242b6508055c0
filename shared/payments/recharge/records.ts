import { isRecord } from '@/core/isRecord';
import { flag, id, list, needed, number, record, text, type Read } from '@/core/loading/read';
import type { Till } from '../payChannels';

const readPack = record({
  product_id: id(),
  /** Amount in hundredths of a coin. */
  coin_count: needed(number()),
  price: needed(number()),
  slogan: text(),
  /** True when something is sent by post with the pack. */
  need_address: flag(),
});
export type CoinPackRecord = Read<typeof readPack>;

const readOffer = record({
  can_buy: flag(),
  /** Text in place of the buttons while nothing is sold. */
  status_text: text(),
  objects: list(readPack),
});

/** The packs of coins for sale. A reply without any is of no use. */
export const readCoinOffer = (reply: unknown) =>
  isRecord(reply) && Array.isArray(reply.objects) ? readOffer(reply) : undefined;

const refusals = {
  62104: 'signedOut',
  62105: 'limited',
  62501: 'noSuchItem',
  62504: 'notForSale',
  62508: 'noAddress',
} as const;

/** Addresses and codes for buying coins. */
export const coinTill = {
  trade: (channel) =>
    channel === 'wechat' ? ['wechat', 'app', 'coin_trade'] : ['alipay', 'coin_trade'],
  query: (channel) =>
    channel === 'wechat' ? ['wechat', 'app', 'query_coin_trade'] : ['alipay', 'query_coin_trade'],
  refusals,
  answers: { 62502: 'paid', 62503: 'notYet', 62500: 'noTrade', 62501: 'noTrade' },
  bodyKind: 'plain',
  isOpened: ({ code }) => !(Number(code) in refusals),
} as const satisfies Till;

/** The user's default address; all texts are empty when there is none. */
export const readUsualAddress = record({ full_name: text(), phone: text(), detail: text() });
