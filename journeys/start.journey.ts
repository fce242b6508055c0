import { expect, test } from 'vitest';
import { openApp } from './harness';

test.each(['phone', 'tablet'] as const)('the app draws on a %s', async (device) => {
  const page = await openApp({ device });
  await expect.poll(() => page.locator('#root').innerText()).not.toBe('');
});
