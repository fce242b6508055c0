import type { Page } from 'playwright-core';
import { server } from './harness';
import { shown } from './walk';

export const text = (page: Page, words: string | RegExp) =>
  page
    .getByText(words, { exact: typeof words === 'string' })
    .filter({ visible: true })
    .first();

/** The requests of this kind so far, in order. */
export const sent = async (path: string, method: string) =>
  (await server.requests(`/api/v1/${path}`)).filter((one) => one.method === method);

/** What the cart or the checkout says that its goods cost. */
export const total = (page: Page) => text(page, /^合计:/).innerText();

/** Presses buttons so fast that the page draws nothing in between. */
export async function pressAtOnce(page: Page, ...names: string[]) {
  const buttons = await Promise.all(
    names.map((name) => shown(page, name).or(page.getByRole('checkbox', { name })).elementHandle()),
  );
  await page.evaluate((all) => {
    for (const button of all) {
      const { x: clientX, y: clientY } = button!.getBoundingClientRect();
      button!.dispatchEvent(
        new MouseEvent('click', { bubbles: true, detail: 1, clientX, clientY }),
      );
    }
  }, buttons);
}
