import { act } from '@/core/acting/act';
import { getState } from '@/core/state';
import type { Request } from '@/core/server/request';
import type { ShopCarItemRecord } from './records';

const cart = 'shop_car_item';

export const cartRequest: Request = { path: [cart], query: { limit: 30 } };

const SETTLED_MS = 1000;

interface Change {
  quantity: number;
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

/**
 * Sends a line's new quantity, once it has not been changed for a moment. `onSent` is called unless
 * it was changed again meanwhile, and told whether the server has no such line any more.
 */
export function updateQuantity(id: number, quantity: number, onSent: (isGone: boolean) => void) {
  const userId = getState().my_profile.id;
  async function send() {
    clearTimeout(change.timer);
    change.timer = undefined;
    const { outcome } = await act(
      { method: 'PATCH', path: [cart, id], body: { quantity }, userId, success: 'status' },
      { 404: 'gone' },
    );
    if (asked.get(id) !== change) return;
    asked.delete(id);
    onSent(outcome === 'gone');
  }
  const change: Change = { quantity, send, timer: setTimeout(() => void send(), SETTLED_MS) };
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
  const { outcome, code } = await act(
    { method: 'DELETE', path: [cart, id], success: 'status' },
    { success: 'removed', 404: 'removed' },
  );
  const isRefused = outcome === 'removed' && code !== 0 && code !== 200;
  return isRefused ? 'refused' : outcome;
}
