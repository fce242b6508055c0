import { expect, test } from 'vitest';
import { openApp } from './harness';
import { gone, holdAnswers, placeOf } from './walk';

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
    await gone(page.getByRole('tab'));
    const early = await placeOf(title);

    release();
    await page.getByRole('tab').first().waitFor();
    await expect.poll(() => title.boundingBox()).toEqual(early);
  },
);
