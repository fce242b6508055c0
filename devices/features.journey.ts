import { describe, expect, test } from 'vitest';
import { findStrays } from './strays.mjs';
import { onBothSystems } from './walk';

onBothSystems(({ open }) => {
  describe.each(['phone', 'tablet'] as const)('on a %s', (layout) => {
    test.each([
      { path: 'GameHall', press: ['五子棋'], shows: '黑走' },
      { path: 'Temple', press: ['算五行'], shows: '五行图生成' },
    ])('$path answers fingers', async ({ path, press, shows }) => {
      const device = await open({ layout, path });
      for (const name of press) await device.tap(name);
      await device.says(shows);
      await expect.poll(() => findStrays(device)).toEqual([]);
    });
  });
});
