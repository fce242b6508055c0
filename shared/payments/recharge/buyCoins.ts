import type { Express } from '@/shared/addresses/records';
import { payByChannel, type ChannelOutcome } from '../road/payByChannel';
import { payOnce, type RoadOutcome } from '../road/payOnce';
import { keepBalance } from '../road/payWithCoins';
import type { Channel, Refusals } from '../road/tills';
import type { Ended } from '../road/witness';
import type { CoinPackRecord } from './records';

interface CoinOrder {
  pack: Pick<CoinPackRecord, 'product_id' | 'need_address'>;
  channel: Channel;
  /** Destination, for packs with which something is sent; undefined when it isn't complete. */
  express?: Express;
  isWanted: () => boolean;
  onChecking?: () => void;
}

export type CoinEnd = Ended<Refusals['coins'] | ChannelOutcome | RoadOutcome>;

/** Buys a pack of coins by WeChat or Alipay. */
export async function buyCoins({ pack, express, isWanted, ...how }: CoinOrder): Promise<CoinEnd> {
  const { product_id, need_address } = pack;
  let userId = -1;
  const end = await payOnce<CoinEnd['outcome']>({
    thing: 'coins',
    isWanted,
    pay(paying) {
      userId = paying.userId;
      return payByChannel({
        ...how,
        till: 'coins',
        body: need_address ? { product_id, express } : { product_id },
        objection: () => (need_address && !express ? 'noAddress' : undefined),
        paying,
      });
    },
  });
  if (end.outcome === 'paid') keepBalance(userId, end.reply.coin_balance);
  return end;
}
