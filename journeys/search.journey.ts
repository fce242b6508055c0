import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { field, gone, holdAnswers, placeOf, press, rest, says, shown } from './walk';

test('a search waits for no kind below what is there, and never shows an older search', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/WorkSearch' });
  const path = `/api/v1/music_package/search/?q=${encodeURIComponent('雨')}`;
  const release = await holdAnswers(page, path);
  const late = page.waitForRequest((request) => request.url().includes(path));
  await field(page, '搜索').fill(' 雨 ');
  await field(page, '搜索').press('Enter');
  await says(page, '音乐：');
  await gone(page.getByRole('heading', { name: '音乐包：' }).filter({ visible: true }));

  // Nothing has this name; the package that the first search still waits for stays away.
  await field(page, '搜索').fill('“&+#”没有');
  await field(page, '搜索').press('Enter');
  await says(page, '搜索不到““&+#”没有”的相关作品');
  release();
  await (await late).response();
  await rest(page.getByText('搜索不到““&+#”没有”的相关作品'));
  await gone(page.getByText('雨天限定').filter({ visible: true }));
  const asked = await server.requests('/api/v1/album/search/');
  expect(asked.map(({ query }) => new URLSearchParams(query).get('q'))).toEqual([
    '雨',
    '“&+#”没有',
  ]);
});

test('what is found late pushes nothing down that stands already', async () => {
  const page = await openApp({ path: '/app/WorkSearch' });
  const release = await holdAnswers(page, '/api/v1/album_audio/search/');
  await field(page, '搜索').fill('慢船');
  await field(page, '搜索').press('Enter');
  const heading = (name: string) => page.getByRole('heading', { name }).filter({ visible: true });
  const before = await placeOf(heading('专辑：'));
  release();
  expect((await placeOf(heading('音乐：'))).y).toBeGreaterThan(before.y);
  expect((await placeOf(heading('专辑：'))).y).toBe(before.y);
});

test.each([
  ['phone', 'WorkSearch', 'album_audio', '解缆'],
  ['tablet', 'WorkSearch', 'music_package', '雨天限定'],
  ['phone', 'WorkhubSearch', 'theme_approved_preview', '听雨计划'],
] as const)(
  'on a %s, %s never says that there is nothing when it couldn’t ask',
  async (...given) => {
    const [device, name, kind, title] = given;
    const page = await openApp({ device, path: `/app/${name}` });
    await server.rule({ path: `/api/v1/${kind}/search/`, status: 500 });
    await field(page, '搜索').fill(title);
    await field(page, '搜索').press('Enter');
    await shown(page, '加载失败，点此重试').waitFor();
    await gone(page.getByText(/^搜索不到/));
    await server.clearRules();
    await press(page, '加载失败，点此重试');
    await says(page, new RegExp(`^${title}`));
  },
);

test.each([
  ['phone', 'WorkhubSearch', 'theme_audio', { theme: { theme_id: 1, title: '为一座灯塔写首歌' } }],
  ['phone', 'WorkSearch', 'album_audio', { album: { album_id: 15, chinese_title: '慢船' } }],
  ['tablet', 'WorkSearch', 'music_package_audio', { music_package: { music_package_id: 1 } }],
] as const)(
  'on a %s, %s shows music that is known by its name alone, and leads to its whole: %s',
  async (device, name, kind, whole) => {
    const objects = ['潮声', '雾号'].map((title) => ({ filename_without_suffix: title, ...whole }));
    await server.rule({ path: `/api/v1/${kind}/search/`, body: { objects, meta: {} } });
    const page = await openApp({ device, path: `/app/${name}` });
    await field(page, '搜索').fill('海');
    await field(page, '搜索').press('Enter');
    await says(page, '潮声');
    await press(page, /雾号/);
    await expect.poll(() => page.url()).toMatch(/\/(theme\/1|album\/15|music_package\/1)\b/);
  },
);

test('all searches remember the last texts, until they are cleared', async () => {
  const page = await openApp({ device: 'phone', path: '/app/WorkSearch?searchText=慢船' });
  await press(page, /慢船（/);
  await says(page, '播放专辑');
  await page.goto(new URL('/app/WorkhubSearch?device=phone', page.url()).href);
  await shown(page, '慢船').waitFor();
  await field(page, '搜索').fill('灯塔');
  await field(page, '搜索').press('Enter');
  await says(page, '创作页：');
  await page.reload();
  const texts = () => page.evaluate(() => localStorage['@system:workSearch']);
  await expect.poll(texts).toBe('["灯塔","慢船"]');
  await press(page, '清空搜索历史');
  await expect.poll(texts).toBe('[]');
  await gone(shown(page, '灯塔'));
});
