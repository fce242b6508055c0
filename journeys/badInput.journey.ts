import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { follow, gone, keeps, press, says, shown } from './walk';

const unloaded = '加载失败，点此重试';
const unreachable = '- 网络有误，请稍后重试 -';

/** Main pages, with a text that each shows while the server sends nothing of use. */
const pages = {
  phone: {
    '/app/WorkTopTabs': unloaded,
    '/app/WorkTopTabs?screen=OSTAlbums': unloaded,
    '/app/album/12': unreachable,
    '/app/music_package/1': unreachable,
    '/app/AppThemes': unloaded,
    '/app/MyPage': '登录',
    '/app/Settings': '隐私政策',
  },
  tablet: {
    '/app/Work': unloaded,
    '/app/WorksAlbums': unloaded,
    '/app/SmartLabel?id=1': unreachable,
    '/app/album/12': unreachable,
    '/app/music_package/1': unreachable,
    '/app/MyPage': '登录',
  },
};
const devices = ['phone', 'tablet'] as const;

describe.each(devices)('on a %s every page says what is wrong when replies are', (device) => {
  test.each([
    ['pages of HTML', { body: '<!doctype html><h1>Bad Gateway</h1>' }],
    ['cut off', { body: '{"objects":[{"album_id":12,"chinese_ti' }],
    ['empty', { body: '' }],
    ['of a wrong type', { body: [null, 'text'] }],
    ['errors', { status: 500, body: { error_message: 'down' } }],
  ])('%s', async (_, reply) => {
    await server.rule({ path: '/api/*', ...reply });
    const page = await openApp({ device });
    for (const [address, text] of Object.entries(pages[device])) {
      await follow(page, address);
      await says(page, text);
    }
  });
});

test.each(devices)(
  'the home page of a %s says that it could not load, and loads again',
  async (device) => {
    await server.rule({ path: '/api/v1/*', body: '<html>' });
    const page = await openApp({ device });
    await says(page, unloaded);
    await server.clearRules();
    await press(page, unloaded);
    await gone(shown(page, unloaded));
  },
);

test.each(devices)('a %s shows what its last visit left', async (device) => {
  const path = device === 'phone' ? '/app/WorkTopTabs?screen=OSTAlbums' : '/app/WorksAlbums';
  const page = await openApp({ device, path });
  const album = page.getByText(/^©/).first();
  await album.waitFor();
  await keeps(page, 'album');
  await follow(page, '/app/Settings');
  await says(page, '隐私政策');

  await server.rule({ path: '/api/*', body: '<html>' });
  await page.goBack();
  await page.reload();
  await album.waitFor();
  await gone(page.getByText(unloaded));
});

test('a page recovers once the server does', async () => {
  await server.rule({ path: '/api/v1/album/*', body: '' });
  const page = await openApp({ path: '/app/WorkTopTabs?screen=OSTAlbums' });
  await says(page, unloaded);
  await server.clearRules();
  await press(page, unloaded);
  await page.getByText(/^©/).first().waitFor();
});

test.each(devices)('a %s shows a record in which most is missing', async (device) => {
  const album = {
    album_id: 12,
    chinese_title: '无名之辑',
    introduction: null,
    audios: null,
    disks: null,
    themes: null,
  };
  await server.rule({ path: '/api/v1/album/12/', body: album });
  const page = await openApp({ device, path: '/app/album/12' });
  await says(page, '无名之辑');
  await gone(page.getByRole('heading', { name: '创作者自述' }));
});

const member = { id: 7, nickname: '小岚', user: { username: 'xiaolan' } };

describe.each(devices)('a %s starts with a stored state', (device) => {
  test.each([
    ['that is cut off', '{"my_profile":{"id":7,"nick'],
    ['that is no record', '["CHT"]'],
  ])('%s, and sets it aside', async (_, root) => {
    const page = await openApp({ device, storage: { root } });
    await says(page, device === 'phone' ? '体验' : '首页');
    expect(await page.evaluate(() => localStorage['root:unreadable'])).toBe(root);
  });

  test('of another version, and keeps what it doesn’t know', async () => {
    await server.rule({ path: '/api/v1/user/login_status/', drop: true });
    expectProblem(/ERR_EMPTY_RESPONSE/);
    const root = {
      my_profile: { ...member, photo: { uri: 'gone' }, coin_balance: null },
      current_language: 'CHT',
      language_follows_system: false,
      play_mode: 'once',
      of_tomorrow: ['kept'],
    };
    const broken = { '@system:app_theme': '{"configs":', '@read:last_update_creation_time': 'x' };
    const page = await openApp({ device, path: '/app/MyPage', storage: { root, ...broken } });
    await says(page, '小岚');
    // The version check switches features, which writes the state anew.
    const stored = () => page.evaluate(() => JSON.parse(localStorage.root));
    await expect.poll(async () => (await stored()).message_part_visible).toBe(true);
    expect(await stored()).toMatchObject({ my_profile: member, of_tomorrow: ['kept'] });
  });
});
