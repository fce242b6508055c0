import { expect, test } from 'vitest';
import { rowFor } from '@/core/navigation/table';
import { addressOf, headerTitle, pagesByStack } from '../journeys/walk';
import { findStrays } from './strays.mjs';
import { onBothSystems } from './walk';

/**
 * Opens every page of a layout, whose first one shows the text `first`. Each layout has a file of
 * its own, as files run side by side.
 */
export function walkThroughPages(
  layout: 'phone' | 'tablet',
  table: Parameters<typeof pagesByStack>[0],
  first: string,
) {
  onBothSystems(({ open }) => {
    // Pages that stay open below slow those above down, so each stack gets a new start.
    test.each(pagesByStack(table))(
      `a ${layout} opens every page of $name`,
      async ({ name, stack, routes }) => {
        const device = await open({ layout });
        const { says, texts, follow } = device;
        await says(first);
        for (const route of routes) {
          const row = rowFor(table, stack, route);
          if (row.handedBy) continue;
          const before = texts();
          follow(`corvala://app/${addressOf(row, route, name)}`);
          const title = headerTitle(row);
          const shown = expect.poll(texts, { message: route });
          if (typeof title === 'string') await shown.toContain(title);
          else if (title) await shown.not.toEqual(before);
          await expect.poll(() => findStrays(device), { message: route }).toEqual([]);
        }
      },
    );
  });
}
