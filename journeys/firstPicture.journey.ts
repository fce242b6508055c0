import { expect, test } from 'vitest';
import { openApp, server } from './harness';

test.each([
  ['zh-CN', '岚栖小柘苓'],
  ['zh-TW', '嵐棲小柘苓'],
  ['en-US', 'Corvala Tolvane'],
])(
  'the figure stands before the app has loaded, and stays in its place (%s)',
  async (locale, name) => {
    await server.rule({ path: '/_expo/static/js/web/Root-*', delay_ms: 1500 });
    const page = await openApp({ locale });
    const title = page.getByText(name, { exact: true });
    await title.waitFor();
    expect(await page.getByRole('tab').count()).toBe(0);
    const early = await title.boundingBox();

    await page.getByRole('tab').first().waitFor();
    await expect.poll(() => title.boundingBox()).toEqual(early);
  },
);
