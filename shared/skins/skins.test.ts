import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { files } from '@/core/device/files';
import { keyValue } from '@/core/device/keyValue';
import { dispatch, getState, openState } from '@/core/state';
import { resetMyProfile, setMyProfile } from '@/core/state/actions';
import type { ProfileRecord } from '@/core/state/records';
import { cacheAppThemeResource, checkCachesExists } from './cache';
import { readSkin, type AppThemeRecord } from './records';
import { preApplyTheme } from './rules';
import { applySkin, followSkin, recheckSkin, removeSkin } from './skin';

const entry = '@system:app_theme';
const folder = `${files.documents}/cache/app_themes`;
const stored = new Map<string, string>();

const person = (id: number, is_vip: boolean) =>
  ({ id, is_vip, user: { username: `user${id}` } }) as ProfileRecord;

const pictures = ['sky.svg', 'ground.svg', 'moon.svg'];
const configs = {
  components: { home_elements: { elements: [] } },
  resources: Object.fromEntries(pictures.map((name) => [name, `https://media.example/1/${name}`])),
};
const winter: AppThemeRecord = {
  app_theme_id: 1,
  app_theme_product_id: 'winter',
  app_theme_name_chs: '冬',
  unlock_mode: 0,
  configs,
};

/** Serves every picture but those that are named. */
function serve(missing: string[] = [], meanwhile = () => {}) {
  const fetch = vi.fn(async (url: string) => {
    meanwhile();
    const isMissing = missing.some((name) => url.endsWith(name));
    return new Response('picture', { status: isMissing ? 404 : 200 });
  });
  vi.stubGlobal('fetch', fetch);
  return fetch;
}

beforeEach(async () => {
  stored.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  vi.spyOn(keyValue, 'remove').mockImplementation(async (key) => void stored.delete(key));
  vi.spyOn(console, 'warn').mockReturnValue();
  await openState('phone');
  dispatch(setMyProfile(person(7, true)));
});
afterEach(async () => {
  await files.delete(folder);
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

describe('the pictures of a skin', () => {
  test('a failed download keeps what came before it, and the next one goes on from there', async () => {
    serve(['moon.svg']);
    await expect(cacheAppThemeResource('winter', configs)).rejects.toThrow('url not exist');
    expect(await checkCachesExists('winter', configs)).toBe(false);

    const fetch = serve();
    const progress: number[] = [];
    const { resources } = await cacheAppThemeResource('winter', configs, (part) =>
      progress.push(part),
    );
    expect(fetch.mock.calls.map(([url]) => url)).toEqual(['https://media.example/1/moon.svg']);
    expect(resources?.['moon.svg']).toBe(`file://${folder}/winter/moon.svg`);
    expect(progress.at(-1)).toBe(1);
    expect(await checkCachesExists('winter', configs)).toBe(true);
    expect(await checkCachesExists('spring', configs)).toBe(false);
  });

  test('those whose addresses end alike are files of their own, also after a restart', async () => {
    const fetch = serve();
    const query = `?process=image/resize,w_1080&signature=${'0'.repeat(300)}`;
    const urls = pictures.map((name) => [name, `https://media.example/1/${name}${query}`]);
    const cached = await cacheAppThemeResource('winter', { resources: Object.fromEntries(urls) });
    const names = Object.values(cached.resources!).map((url) => url.split('/').at(-1)!);
    expect(names.map((name) => name.split('?')[0])).toEqual(pictures);
    // With the ending that it has while it is loaded.
    for (const name of names) expect(name.length).toBeLessThanOrEqual(255 - '.downloading'.length);
    expect(await checkCachesExists('winter', cached)).toBe(true);
    expect(fetch).toHaveBeenCalledTimes(pictures.length);
  });

  test.each([
    ['..', 'https://media.example/a.svg'],
    ['a/../../music', 'https://media.example/a.svg'],
    ['a\\b', 'https://media.example/a.svg'],
    ['', 'https://media.example/a.svg'],
    ['winter', 'https://media.example/..'],
    ['winter', 'https://media.example/a\\b'],
    ['winter', 'https://media.example/'],
  ])('product %j with %s is refused before anything is asked for', async (productId, url) => {
    const fetch = serve();
    await expect(cacheAppThemeResource(productId, { resources: { url } })).rejects.toThrow();
    expect(fetch).not.toHaveBeenCalled();
  });
});

describe('the applied skin', () => {
  const appliedId = () => getState().app_theme_product_id;
  const restart = async () => {
    await openState('phone');
    dispatch(setMyProfile(person(7, true)));
  };

  test('comes back after a restart, from wherever the files lie by then', async () => {
    serve();
    expect(await applySkin(winter)).toBe('applied');
    await restart();
    expect(appliedId()).toBe('');
    expect(stored.get(entry)).not.toContain(folder);
    await recheckSkin();
    expect(getState()).toMatchObject({
      app_theme_product_id: 'winter',
      app_theme_names: { chs: '冬' },
      app_theme_configs: { resources: { 'sky.svg': `file://${folder}/winter/sky.svg` } },
    });
  });

  test.each([
    { who: 'nobody', profile: null, worn: true, keeps: false, wears: false },
    { who: 'nobody', profile: null, worn: false, keeps: false, wears: false },
    { who: 'a listener', profile: person(7, false), worn: true, keeps: false, wears: false },
    { who: 'a listener', profile: person(7, false), worn: false, keeps: true, wears: false },
    { who: 'a member', profile: person(7, true), worn: true, keeps: true, wears: true },
    { who: 'a member', profile: person(7, true), worn: false, keeps: true, wears: true },
  ])(
    'of $who, worn ($worn): is kept ($keeps) and worn ($wears)',
    async ({ profile, worn, keeps, wears }) => {
      serve();
      await applySkin(winter);
      if (!worn) await restart();
      dispatch(profile ? setMyProfile(profile) : resetMyProfile());
      await recheckSkin();
      expect(stored.has(entry)).toBe(keeps);
      expect(appliedId()).toBe(wears ? 'winter' : '');
    },
  );

  test('is forgotten when one of its pictures is gone', async () => {
    serve();
    await applySkin(winter);
    await restart();
    await files.delete(`${folder}/winter/sky.svg`);
    await recheckSkin();
    expect(appliedId()).toBe('');
    expect(stored.has(entry)).toBe(false);
  });

  test.each(['{}', '{"configs":', 'null', '[]', '{"app_theme_product_id":"../x","configs":{}}'])(
    'an entry like %s counts as none',
    async (text) => {
      stored.set(entry, text);
      await recheckSkin();
      expect(appliedId()).toBe('');
    },
  );

  test('does not come on after its listener has signed out or lost the membership', async () => {
    for (const change of [resetMyProfile(), setMyProfile(person(7, false))]) {
      dispatch(setMyProfile(person(7, true)));
      serve([], () => dispatch(change));
      expect(await applySkin({ ...winter, app_theme_product_id: change.type })).toBe('outdone');
      expect(appliedId()).toBe('');
    }
  });

  test('does not come back when it is taken off while it is being restored', async () => {
    serve();
    await applySkin(winter);
    await restart();
    const restoring = recheckSkin();
    await removeSkin();
    await restoring;
    expect(appliedId()).toBe('');
  });

  test('follows who is signed in', async () => {
    serve();
    const stop = followSkin();
    await applySkin(winter);
    dispatch(resetMyProfile());
    await expect.poll(() => stored.has(entry)).toBe(false);
    expect(appliedId()).toBe('');
    stop();
  });
});

test.each([
  ['nothing', { configs: undefined }, person(-1, false)],
  ['signIn', { unlock_mode: 2, app_maximum_version: '1.0.0' }, person(-1, false)],
  ['tooNew', { unlock_mode: 2, app_maximum_version: '6.2.9' }, person(7, false)],
  ['upgrade', { app_minimum_version: '6.3.1' }, person(7, true)],
  ['upgrade', { unlock_mode: 2 }, person(7, false)],
  ['upgrade', { unlock_mode: undefined }, person(7, true)],
  ['becomeVip', { unlock_mode: 0 }, person(7, false)],
  ['apply', { app_minimum_version: '6.3.0', app_maximum_version: '6.3.0' }, person(7, true)],
  ['apply', { unlock_mode: 1 }, person(7, true)],
])('leads to %s: %o for %o', (kind, skin, profile) => {
  expect(preApplyTheme({ ...winter, ...skin }, profile, '6.3.0').kind).toBe(kind);
});

test('comes without the pictures that are broken', () => {
  const elements = [null, { resource_id: 'moon', width: null }, 'sun'];
  const components = { home_elements: { elements }, flow_layer: null, mypage_header: true };
  const resources = { moon: 'https://media.example/moon.svg', sun: null };
  const skin = { ...winter, app_theme_product_id: 1, configs: { components, resources } };
  expect(readSkin(skin)).toMatchObject({
    app_theme_product_id: '1',
    configs: {
      components: { home_elements: { elements: [{ resource_id: 'moon' }] }, mypage_header: {} },
      resources: { moon: resources.moon },
    },
  });
  expect(readSkin({ app_theme_name_chs: '冬' })).toBeUndefined();
});
