import { expect, test } from 'vitest';
import { rowFor } from '@/core/navigation/table';
import { table as tablet } from '@/pad/routes/table';
import { table as phone } from '@/phone/routes/table';
import { addressOf, headerTitle, pagesByStack } from '../journeys/walk';
import { findStrays } from './strays.mjs';
import { onBothSystems } from './walk';

onBothSystems(({ open }) => {
  test.each([
    { layout: 'phone', first: '听曲', table: phone },
    { layout: 'tablet', first: '音乐包', table: tablet },
  ] as const)(
    'a $layout starts, knows its user and opens every page',
    async ({ layout, first, table }) => {
      const device = await open({ layout });
      const { says, texts, follow } = device;
      await says(first);
      // The server gave the profile only to the owner of the session's cookie.
      follow('corvala://app/MyPage');
      await says('半山灯火');
      for (const { name, stack, routes } of pagesByStack(table)) {
        for (const route of routes) {
          const row = rowFor(table, stack, route);
          if (row.handedBy) continue;
          const before = texts();
          follow(`corvala://app/${addressOf(row, route, name)}`);
          const title = headerTitle(row);
          const shown = expect.poll(texts, { message: `${name}: ${route}` });
          if (typeof title === 'string') await shown.toContain(title);
          else if (title) await shown.not.toEqual(before);
          const strays = () => findStrays(device);
          await expect.poll(strays, { message: `${name}: ${route}` }).toEqual([]);
        }
      }
    },
  );
});
