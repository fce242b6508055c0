import { beforeEach, describe, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { getState, openState } from '@/core/state';
import { PagedList } from './pagedList';
import {
  clearAllCache,
  getTotalCacheSize,
  readJsonCache,
  urlToSafeFilename,
  writeCache,
} from './replyCache';
import { request, requestRecord } from './request';
import { buildPath, nextPath } from './url';

type Answer = { status?: number; body: unknown } | Error;
let asked: { path: string; init: RequestInit }[] = [];
let answer: (path: string) => Answer | Promise<Answer>;

const stored = new Map<string, string>();

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockReturnValue();
  stored.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  await openState('phone');
  await clearAllCache();
  asked = [];
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    const path = url.slice(getState().host.length);
    asked.push({ path, init });
    const given = await answer(path);
    if (given instanceof Error) throw given;
    const text = typeof given.body === 'string' ? given.body : JSON.stringify(given.body);
    return new Response(text, { status: given.status ?? 200 });
  });
});

describe('an address', () => {
  it.each([
    [{ path: ['album', 12] }, '/api/v1/album/12/?from=app&version=6.3.0'],
    [
      { path: ['music', 'search'], query: { q: 'a&b #1?' } },
      '/api/v1/music/search/?q=a%26b%20%231%3F&from=app&version=6.3.0',
    ],
    [
      { path: ['album', '../user/logout'], lastQuery: { is_pad: true } },
      '/api/v1/album/..%2Fuser%2Flogout/?from=app&version=6.3.0&is_pad=true',
    ],
    [
      { path: ['favorite', 'album', 1], introduction: 'version' },
      '/api/v1/favorite/album/1/?version=6.3.0',
    ],
    [{ path: ['purchase_record', 3], introduction: 'none' }, '/api/v1/purchase_record/3/'],
    [{ path: ['app', 'share_info'], base: '/api/' }, '/api/app/share_info/?from=app&version=6.3.0'],
  ] as const)('of %j is %s', (address, path) => {
    expect(buildPath(address, '6.3.0')).toBe(path);
  });

  it('is refused when a segment could change the path', () => {
    expect(() => buildPath({ path: ['album', '..'] }, '6.3.0')).toThrow();
    expect(() => buildPath({ path: ['album', ''] }, '6.3.0')).toThrow();
  });

  it.each(['@other.site/x', '//other.site/x', '/\\other.site', 'https://other.site/', null, 7])(
    'of a next page is not %s',
    (next) => expect(nextPath(next)).toBe(''),
  );
});

describe('a reply', () => {
  it.each([
    ['a page of HTML', { body: '<html>' }],
    ['cut off', { body: '{"objects":[' }],
    ['empty', { body: '' }],
    ['no connection', new TypeError('Failed to fetch')],
  ])('that is %s counts as none', async (_, given) => {
    answer = () => given;
    expect(await request({ path: ['album', 1] })).toEqual({ answered: false });
    expect(await requestRecord({ path: ['album', 1] }, 'album_id' as never)).toBeUndefined();
  });

  it('is a record only if it succeeded and has its id', async () => {
    const load = () => requestRecord<{ album_id: number }>({ path: ['album', 1] }, 'album_id');
    answer = () => ({ body: { album_id: 1 } });
    expect(await load()).toEqual({ album_id: 1 });
    for (const given of [
      { status: 500, body: { album_id: 1 } },
      { body: null },
      { body: { code: 1 } },
    ]) {
      answer = () => given;
      expect(await load()).toBeUndefined();
    }
  });
});

it('names a kept reply whatever version asked for it', () => {
  const names = ['6.3.0', '7.0.0'].map((version) =>
    urlToSafeFilename(
      `https://corvala.example/api/v1/smart_list/?limit=100&from=app&version=${version}`,
    ),
  );
  expect(names).toEqual(Array(2).fill('corvala.exampleapiv1smart_listlimit=100'));
});

it('reads a broken kept reply as none, and can clear them all', async () => {
  await writeCache('https://corvala.example/a', '{"objects":');
  await writeCache('https://corvala.example/b', '  ');
  expect(await readJsonCache('https://corvala.example/a')).toBeUndefined();
  expect(await readJsonCache('https://corvala.example/b')).toBeUndefined();
  expect(await getTotalCacheSize()).toBeGreaterThan(0);
  expect(await clearAllCache()).toBe(true);
  expect(await getTotalCacheSize()).toBe(0);
});

describe('a paged list', () => {
  interface Row {
    album_id: number;
    is_new?: boolean;
  }
  const rows = (...ids: number[]): Row[] => ids.map((album_id) => ({ album_id, is_new: true }));
  const open = () =>
    new PagedList<Row>({
      request: { path: ['album'], query: { limit: 2 } },
      idOf: (row) => row.album_id,
      cached: true,
      marker: 'Album',
    });
  const ids = (list: PagedList<Row>) => list.getState().items.map((row) => row.album_id);
  const next = '/api/v1/album/?limit=2&offset=2';

  it('loads page after page and stops at the last', async () => {
    answer = (path) =>
      path === next
        ? { body: { objects: rows(2, 3), meta: { next: null } } }
        : { body: { objects: rows(1, 2), meta: { next } } };
    const list = open();
    await list.open();
    await Promise.all([list.loadNext(), list.loadNext()]);
    await list.loadNext();
    expect(ids(list)).toEqual([1, 2, 3]);
    expect(list.getState()).toMatchObject({ status: 'loaded', hasMore: false });
    expect(asked).toHaveLength(2);
  });

  it('shows the last visit when the server is gone, without the marks of opened items', async () => {
    answer = () => ({ body: { objects: rows(1, 2) } });
    const first = open();
    await first.open();
    first.markOpened(first.getState().items[0]!);
    await vi.waitFor(() => expect(stored.get('@read:Album_1')).toBe('true'));
    answer = () => ({ status: 500, body: { error_message: 'down' } });
    const second = open();
    await second.open();
    expect(second.getState().status).toBe('loaded');
    expect(second.getState().items).toEqual([
      { album_id: 1, is_new: false },
      { album_id: 2, is_new: true },
    ]);
  });

  it('leaves out what is no row', async () => {
    answer = () => ({ body: { objects: [null, 'text', {}, ...rows(1)] } });
    const list = open();
    await list.open();
    expect(ids(list)).toEqual([1]);
  });

  it('fails when there is nothing to show, and recovers by a retry', async () => {
    answer = () => ({ body: 'nothing' });
    const list = open();
    await list.open();
    expect(list.getState().status).toBe('failed');
    answer = () => ({ body: { objects: rows(4) } });
    await list.retry();
    expect(ids(list)).toEqual([4]);
  });

  it('keeps its rows and its next page when a refresh fails', async () => {
    answer = () => ({ body: { objects: rows(1, 2), meta: { next } } });
    const list = open();
    await list.open();
    answer = () => new TypeError();
    await list.refresh();
    expect(list.getState()).toMatchObject({ status: 'loaded', refreshing: false, hasMore: true });
    answer = () => ({ body: { objects: rows(3) } });
    await list.loadNext();
    expect(ids(list)).toEqual([1, 2, 3]);
  });

  it('drops a next page that arrives after a refresh', async () => {
    let release = () => {};
    const late = new Promise<void>((resolve) => (release = resolve));
    answer = async (path) => {
      if (path !== next) return { body: { objects: rows(7, 8), meta: { next } } };
      await late;
      return { body: { objects: rows(9) } };
    };
    const list = open();
    await list.open();
    const more = list.loadNext();
    await list.refresh();
    release();
    await more;
    expect(ids(list)).toEqual([7, 8]);
  });
});
