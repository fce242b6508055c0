import { expect, it } from 'vitest';

import { crypto } from '.';

it('keeps a secret as a salted hash that only this secret fits', async () => {
  const [first, second] = await Promise.all([crypto.hashSecret('2580'), crypto.hashSecret('2580')]);
  expect(first).not.toBe(second);
  expect(first).not.toContain('2580');
  expect(await crypto.isSecret('2580', first)).toBe(true);
  expect(await crypto.isSecret('2581', first)).toBe(false);
  expect(await crypto.isSecret('2580', '')).toBe(false);
});
