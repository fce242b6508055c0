import { expect, test } from 'vitest';
import { openApp } from './harness';
import { says } from './walk';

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
