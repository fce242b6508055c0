import { isRecord } from '@/core/isRecord';
import { flag, id, list, needed, number, record, text, type Read } from '@/core/loading/read';
import type { Till } from '../payChannels';

const readPack = record({
  product_id: id(),
  /** Hundredths of a coin. */
  coin_count: needed(number()),
  price: needed(number()),
  slogan: text(),
  /** Something comes with it by post. */
  need_address: flag(),
});
export type CoinPackRecord = Read<typeof readPack>;

const readOffer = record({
  can_buy: flag(),
  /** In place of the buttons while nothing is sold. */
  status_text: text(),
  objects: list(readPack),
});

/** What is sold, all at once. An answer without packs is none. */
export const readCoinOffer = (reply: unknown) =>
  isRecord(reply) && Array.isArray(reply.objects) ? readOffer(reply) : undefined;

const refusals = {
  62104: 'signedOut',
  62105: 'limited',
  62501: 'noSuchItem',
  62504: 'notForSale',
  62508: 'noAddress',
} as const;

/** Coins are paid for at addresses and with codes of their own. */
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

/** The address that a user has made the usual one; all texts are empty without one. */
export const readUsualAddress = record({ full_name: text(), phone: text(), detail: text() });
