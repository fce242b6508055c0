import type { Act } from '@/core/acting/act';
import type { Fields } from '@/core/loading/read';

export const channels = ['wechat', 'alipay'] as const;
export type Channel = (typeof channels)[number];

/** Bills of goods and of memberships are paid alike, each at its own address. */
const billTill = (resource: 'purchase' | 'subscribe') =>
  ({
    trade: (channel: Channel): Act['path'] => [resource, `app_${channel}_pay_trade`],
    query: (channel: Channel): Act['path'] => [resource, `app_${channel}_pay_query`],
    refusals: {
      notLogin: 62104,
      84201: 'missingParams',
      84202: 'noBill',
      84203: 'alreadyPaid',
    },
    answers: {
      200: 'paid',
      notLogin: 62104,
      62500: 'missingParams',
      62501: 'noBill',
      62503: 'onItsWay',
    },
    bodyKind: 'json',
    isOpened: ({ code }: Fields): boolean => code === 200,
  }) as const;

const coinRefusals = {
  notLogin: 62104,
  62105: 'limited',
  62501: 'noSuchItem',
  62504: 'notForSale',
  62508: 'noAddress',
} as const;

/**
 * Where something is paid by WeChat or Alipay: the addresses, the codes that say why no trade was
 * opened, and those that say what became of one.
 */
export const tills = {
  purchase: {
    ...billTill('purchase'),
    refusals: { ...billTill('purchase').refusals, 84204: 'outOfStock' },
  },
  subscribe: billTill('subscribe'),
  coins: {
    trade: (channel: Channel): Act['path'] =>
      channel === 'wechat' ? ['wechat', 'app', 'coin_trade'] : ['alipay', 'coin_trade'],
    query: (channel: Channel): Act['path'] =>
      channel === 'wechat' ? ['wechat', 'app', 'query_coin_trade'] : ['alipay', 'query_coin_trade'],
    refusals: coinRefusals,
    answers: {
      notLogin: 62104,
      62502: 'paid',
      62503: 'onItsWay',
      62500: 'noTrade',
      62501: 'noTrade',
    },
    bodyKind: 'plain',
    isOpened: ({ code }: Fields): boolean =>
      Number(code) !== coinRefusals.notLogin && !(Number(code) in coinRefusals),
  },
} as const;

export type TillName = keyof typeof tills;

type Names<Codes> = Extract<Codes[keyof Codes], string> | 'notLogin';

/** The names of refusals at each till. */
export interface Refusals extends Record<TillName, string> {
  purchase: Names<(typeof tills)['purchase']['refusals']>;
  subscribe: Names<(typeof tills)['subscribe']['refusals']>;
  coins: Names<typeof coinRefusals>;
}

/** What the server can say of a trade. */
export type TradeAnswer = { [Name in TillName]: Names<(typeof tills)[Name]['answers']> }[TillName];
