import { afterEach, expect, test, vi } from 'vitest';
import { readShopCarItem } from './records';
import { asAsked, updateQuantity } from './requests';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a late answer doesn’t bring an older number of pieces back', async () => {
  vi.useFakeTimers();
  const answers: (() => void)[] = [];
  const fetch = () =>
    new Promise((resolve) => answers.push(() => resolve(new Response(null, { status: 204 }))));
  vi.stubGlobal('fetch', fetch);
  const line = readShopCarItem({ shop_car_item_id: 401, quantity: 2 })!;
  const shown: number[] = [];
  for (const quantity of [3, 4]) {
    updateQuantity(line, quantity, () => shown.push(quantity));
    await vi.advanceTimersByTimeAsync(1000);
  }

  answers[0]!();
  await vi.advanceTimersByTimeAsync(0);
  expect([shown, asAsked(line).quantity]).toEqual([[], 4]);
  answers[1]!();
  await vi.advanceTimersByTimeAsync(0);
  expect(shown).toEqual([4]);
});

test.each([
  ['kept', 200, { code: 200 }, 'done'],
  ['refused by a code alone', 200, { code: 40001 }, 'refused'],
  ['refused', 400, {}, 'refused'],
  ['gone', 404, {}, 'gone'],
  ['in doubt', 502, {}, 'unknown'],
])('a number of pieces that is %s', async (_, status, reply, outcome) => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', async () => Response.json(reply, { status }));
  const line = readShopCarItem({ shop_car_item_id: 402, quantity: 2 })!;
  const onSent = vi.fn();
  for (const quantity of [3, 4]) updateQuantity(asAsked(line), quantity, onSent);
  await vi.advanceTimersByTimeAsync(1000);
  expect(onSent.mock.calls).toEqual([[outcome, 2]]);
});
