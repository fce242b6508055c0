import { expect, test } from 'vitest';
import { openApp } from './harness';
import { holdAnswers } from './walk';

test.each([
  ['zh-CN', '岚栖小柘苓'],
  ['zh-TW', '嵐棲小柘苓'],
  ['en-US', 'Corvala Tolvane'],
])(
  'the figure stands before the app has loaded, and stays in its place (%s)',
  async (locale, name) => {
    const page = await openApp({ locale });
    const release = await holdAnswers(page, '/_expo/static/js/web/Root-');
    await page.reload({ waitUntil: 'commit' });
    const title = page.getByText(name, { exact: true });
    await title.waitFor();
    expect(await page.getByRole('tab').count()).toBe(0);
    const early = await title.boundingBox();

    release();
    await page.getByRole('tab').first().waitFor();
    await expect.poll(() => title.boundingBox()).toEqual(early);
  },
);
