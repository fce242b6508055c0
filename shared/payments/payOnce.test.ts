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

/** The listener's balance on the server; the app learns of it by loading the profile. */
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

  // Only the answer got lost, so the coins are gone.
  expect(await buy('cup', { doubt: 'lost' })).toBe('made');
  expect(await buy('cup')).toBe('ended');

  // The request itself got lost. A later purchase must not make it look successful.
  expect(await buy('book', { doubt: 'lost', price: 0 })).toBe('ended');
  expect(await buy('pen')).toBe('ended');
  expect(await buy('book')).toBe('ended');

  // At first nobody can tell whether it was paid. Once that is known, the same can be bought again.
  isReachable = false;
  expect(await buy('tea', { doubt: 'lost' })).toBe('ended');
  expect(await buy('tea')).toBe('unknown');
  isReachable = true;
  expect(await buy('tea')).toBe('madeBefore');
  expect(await buy('tea')).toBe('ended');
});
