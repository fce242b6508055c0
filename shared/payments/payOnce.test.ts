import { expect, test, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { mergeProfile, refreshProfile } from '@/core/session';
import { storeProfile } from '@/core/session/profile';
import { openState, type ProfileRecord } from '@/core/state';
import { payOnce, type Doubt } from './payOnce';

vi.mock('@/core/session', async (original) => ({
  ...(await original<object>()),
  refreshProfile: vi.fn(),
}));

/** What the server has of the listener; the app learns of it by a refresh. */
let balance = 100;
let isReachable = true;

const buy = (name: string, { price = 10, doubt }: { price?: number; doubt?: Doubt } = {}) =>
  payOnce({
    name,
    async pay() {
      balance -= price;
      // Every answer to a payment brings the new balance.
      if (!doubt) mergeProfile(7, { coin_balance: balance });
      return 'ended';
    },
    doubtOf: () => doubt,
    wasMade: (before, now) => now.coin_balance < before.coin_balance,
  });

test('a payment in doubt is judged by its own change of the profile alone', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(keyValue, 'get').mockResolvedValue(null);
  await openState('phone');
  storeProfile({ id: 7, user: { username: 'u' }, coin_balance: 100 } as ProfileRecord, 'u');
  vi.mocked(refreshProfile).mockImplementation(async () => {
    if (isReachable) mergeProfile(7, { coin_balance: balance });
    return isReachable;
  });

  // The answer got lost, but the coins are gone.
  expect(await buy('cup', { doubt: 'lost' })).toBe('made');
  expect(await buy('cup')).toBe('ended');

  // The request itself got lost: what is bought next doesn't make it a purchase.
  expect(await buy('book', { doubt: 'lost', price: 0 })).toBe('ended');
  expect(await buy('pen')).toBe('ended');
  expect(await buy('book')).toBe('ended');

  // Nobody can tell at first. Once it is known, the same can be bought again on purpose.
  isReachable = false;
  expect(await buy('tea', { doubt: 'lost' })).toBe('ended');
  expect(await buy('tea')).toBe('unknown');
  isReachable = true;
  expect(await buy('tea')).toBe('madeBefore');
  expect(await buy('tea')).toBe('ended');
});
