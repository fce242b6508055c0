import { isRecord } from '@/core/isRecord';
import { flag, list, needed, number, record, text, type Read } from '@/core/loading/read';

const readPack = record({
  /** The pack's name on the server, which goes back there as it came. */
  product_id: needed((value) =>
    typeof value === 'number' || typeof value === 'string' ? value : undefined,
  ),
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

/** The user's default address; all texts are empty when there is none. */
export const readUsualAddress = record({ full_name: text(), phone: text(), detail: text() });
