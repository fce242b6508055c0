import { act, type Act } from '@/core/acting/act';
import { getState } from '@/core/state';
import type { Request } from '@/core/server/request';
import type { ShopCarItemRecord } from './records';

const cart = 'shop_car_item';

export const cartRequest: Request = { path: [cart], query: { limit: 30 } };

const SETTLED_MS = 1000;

interface Change {
  quantity: number;
  /** What the line had before, to which it turns back if this comes to nothing. */
  before: number;
  /** Runs until it is sent. */
  timer?: ReturnType<typeof setTimeout>;
  send: () => Promise<void>;
}

/**
 * The last change of each line, by the line's id, until the server has answered it. They outlive the
 * page, so that they are sent even after it has closed.
 */
const asked = new Map<number, Change>();

const pending = () => [...asked.values()].filter(({ timer }) => timer !== undefined);

export const hasPendingQuantities = () => pending().length > 0;

/** A line with the quantity that was last asked for, whatever the page or the server has by now. */
export function asAsked(line: ShopCarItemRecord): ShopCarItemRecord {
  const change = asked.get(line.shop_car_item_id);
  return change ? { ...line, quantity: change.quantity } : line;
}

/** Changes a line. The server may refuse by the reply's code alone. */
async function settle(id: number, order: Omit<Act, 'path'>) {
  const { outcome, code } = await act(
    { ...order, path: [cart, id], success: 'status' },
    { success: 'done', 404: 'gone' },
  );
  return outcome === 'done' && code !== 0 && code !== 200 ? 'refused' : outcome;
}

type Outcome = Awaited<ReturnType<typeof settle>>;

/**
 * Sends a line's new quantity, once it has not been changed for a moment. `onSent` is called unless
 * it was changed again meanwhile, and told what came of it and what the line had before.
 */
export function updateQuantity(
  line: ShopCarItemRecord,
  quantity: number,
  onSent: (outcome: Outcome, before: number) => void,
) {
  const id = line.shop_car_item_id;
  const before = asked.get(id)?.before ?? line.quantity;
  const userId = getState().my_profile.id;
  async function send() {
    clearTimeout(change.timer);
    change.timer = undefined;
    const outcome = await settle(id, { method: 'PATCH', body: { quantity }, userId });
    if (asked.get(id) !== change) return;
    asked.delete(id);
    onSent(outcome, before);
  }
  const timer = setTimeout(() => void send(), SETTLED_MS);
  const change: Change = { quantity, before, send, timer };
  forgetQuantity(id);
  asked.set(id, change);
}

function forgetQuantity(id: number) {
  clearTimeout(asked.get(id)?.timer);
  asked.delete(id);
}

/**
 * Sends all waiting quantities at once; call it before the cart is loaded, so that the reply has
 * them.
 */
export const sendPendingQuantities = () => Promise.all(pending().map(({ send }) => send()));

/** Takes a line out of the cart. One that is gone already counts as taken out. */
export async function removeLine(id: number) {
  forgetQuantity(id);
  const outcome = await settle(id, { method: 'DELETE' });
  return outcome === 'gone' ? 'done' : outcome;
}
