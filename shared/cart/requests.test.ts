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
    updateQuantity(401, quantity, () => shown.push(quantity));
    await vi.advanceTimersByTimeAsync(1000);
  }

  answers[0]!();
  await vi.advanceTimersByTimeAsync(0);
  expect([shown, asAsked(line).quantity]).toEqual([[], 4]);
  answers[1]!();
  await vi.advanceTimersByTimeAsync(0);
  expect(shown).toEqual([4]);
});
