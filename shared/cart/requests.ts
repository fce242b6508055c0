import { act } from '@/core/acting/act';
import { getState } from '@/core/state';
import type { Request } from '@/core/server/request';

const cart = 'shop_car_item';

export const cartRequest: Request = { path: [cart], query: { limit: 30 } };

const SETTLED_MS = 1000;

interface Change {
  timer: ReturnType<typeof setTimeout>;
  send: () => Promise<unknown>;
}

/**
 * Quantities not sent yet, by the line's id. They outlive the page, so that they are sent even
 * after it has closed.
 */
const pending = new Map<number, Change>();

export const hasPendingQuantities = () => pending.size > 0;

/**
 * Sends a line's new quantity, once it has not been changed for a moment. `onSent` is called unless
 * it was changed again meanwhile.
 */
export function updateQuantity(id: number, quantity: number, onSent: () => void) {
  const userId = getState().my_profile.id;
  async function send() {
    forgetQuantity(id);
    await act(
      { method: 'PATCH', path: [cart, id], body: { quantity }, userId, success: 'status' },
      {},
    );
    if (!pending.has(id)) onSent();
  }
  forgetQuantity(id);
  pending.set(id, { send, timer: setTimeout(() => void send(), SETTLED_MS) });
}

function forgetQuantity(id: number) {
  clearTimeout(pending.get(id)?.timer);
  pending.delete(id);
}

/**
 * Sends all waiting quantities at once; call it before the cart is loaded, so that the reply has
 * them.
 */
export const sendPendingQuantities = () =>
  Promise.all([...pending.values()].map(({ send }) => send()));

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
