import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { press, says, shown } from './walk';

const field = (page: Awaited<ReturnType<typeof openApp>>) =>
  page.getByRole('textbox', { name: '搜索' }).filter({ visible: true });

test('a search shows each kind as soon as it is there, and never an older search', async () => {
  await server.rule({ path: '/api/v1/music_package/search/', delay_ms: 2500, times: 1 });
  const page = await openApp({ device: 'tablet', path: '/app/WorkSearch' });
  await field(page).fill(' 雨 ');
  await field(page).press('Enter');
  await says(page, '音乐：');
  expect(
    await page.getByRole('heading', { name: '音乐包：' }).filter({ visible: true }).count(),
  ).toBe(0);

  // Nothing has this name; the package that the first search still waits for stays away.
  await field(page).fill('“&+#”没有');
  await field(page).press('Enter');
  await says(page, '搜索不到““&+#”没有”的相关作品');
  await page.waitForTimeout(2600);
  expect(await page.getByText('雨天限定').filter({ visible: true }).count()).toBe(0);
  const asked = await server.requests('/api/v1/album/search/');
  expect(asked.map(({ query }) => new URLSearchParams(query).get('q'))).toEqual([
    '雨',
    '“&+#”没有',
  ]);
});

test('all searches remember the last texts, until they are cleared', async () => {
  const page = await openApp({ device: 'phone', path: '/app/WorkSearch?searchText=慢船' });
  await press(page, /慢船（/);
  await says(page, '播放专辑');
  await page.goto(new URL('/app/WorkhubSearch?device=phone', page.url()).href);
  await shown(page, '慢船').waitFor();
  await field(page).fill('灯塔');
  await field(page).press('Enter');
  await says(page, '创作页：');
  await page.reload();
  const texts = () => page.evaluate(() => localStorage['@system:workSearch']);
  expect(await texts()).toBe('["灯塔","慢船"]');
  await press(page, '清空搜索历史');
  await expect.poll(texts).toBe('[]');
  expect(await shown(page, '灯塔').count()).toBe(0);
});
