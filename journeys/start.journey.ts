import { expect, test } from 'vitest';
import { expectProblem, openApp } from './harness';
import { follow, says, shown } from './walk';

test.each(['phone', 'tablet'] as const)('the app draws on a %s', async (device) => {
  const page = await openApp({ device });
  await expect.poll(() => page.locator('#root').innerText()).not.toBe('');
});

test('an address that is followed while the first page is being drawn opens its page', async () => {
  const page = await openApp();
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[role=tablist]')) return;
      observer.disconnect();
      history.pushState({}, '', '/app/album/15');
      dispatchEvent(new PopStateEvent('popstate', { state: {} }));
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto('/');
  await says(page, '邮戳');
});

test('a page whose code is gone comes with the next release, and no other try begins anew', async () => {
  const page = await openApp();
  const code = '**/web/GameHall-*.js';
  expectProblem(/404.*GameHall/);
  await page.route(code, (route) => route.fulfill({ status: 404 }));
  await follow(page, '/app/GameHall');
  const retry = shown(page, '加载失败，点此重试');
  const isSame = () => page.evaluate(() => 'isSame' in window);
  // More code is on its way meanwhile, from a file with such a name as the app's first one.
  await page.route('**/index-1.js', () => {});
  await page.evaluate(() => {
    const more = Object.assign(document.createElement('script'), { src: '/index-1.js' });
    document.head.append(more);
    Object.assign(window, { isSame: true });
  });
  const looked = page.waitForResponse((reply) => reply.url() === page.url());
  await retry.click();
  await (await looked).finished();
  await retry.waitFor();
  expect(await isSame()).toBe(true);

  await page.route('**/app/GameHall*', async (route) => {
    if (route.request().isNavigationRequest()) {
      await page.unroute(code);
      return route.continue();
    }
    const response = await route.fetch();
    const body = (await response.text()).replace(/index-\w+/, 'index-2');
    return route.fulfill({ response, body });
  });
  await retry.click();
  await says(page, '五子棋');
  expect(await isSame()).toBe(false);
});
