import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { encrypted } from '@/core/device/encrypted';
import { keyValue } from '@/core/device/keyValue';
import { settings } from '@/core/device/settings';
import { getState, openState } from '@/core/state';
import {
  clearAllCache,
  getTotalCacheSize,
  readJsonCache,
  urlToSafeFilename,
  writeCache,
} from './replyCache';
import { load } from './request';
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
    ['a page of HTML', { body: '<html>' }, 200],
    ['cut off', { body: '{"objects":[' }, 200],
    ['empty', { status: 404, body: '' }, 404],
    ['no connection', new TypeError('Failed to fetch'), 0],
  ])('that is %s has no data', async (_, given, status) => {
    answer = () => given;
    expect(await load({ path: ['album', 1] })).toEqual({ status });
  });

  it('that never comes is given up', async () => {
    vi.useFakeTimers();
    vi.stubGlobal('fetch', (_: string, { signal }: RequestInit) => {
      return new Promise((_, reject) =>
        signal!.addEventListener('abort', () => reject(new Error('aborted'))),
      );
    });
    const asking = load({ path: ['album', 1] });
    await vi.advanceTimersByTimeAsync(60_000);
    vi.useRealTimers();
    expect(await asking).toEqual({ status: 0 });
  });
});

it.each([
  ['https://corvala.example', 'https'],
  ['http://localhost:8090', 'http'],
])('what %s answers stays as it came, and its pictures are loaded by %s', async (host, scheme) => {
  const own = settings.host;
  onTestFinished(() => void (settings.host = own));
  settings.host = host;
  await openState('phone');
  const record = {
    photo: 'http://a.example/1.png',
    context: '"http://a.example" 很好听',
    pay_info: '{"notify_url":"http://a.example/paid","sign":"0a1b"}',
  };
  answer = () => ({ body: record });
  expect((await load({ path: ['message', 1] })).data).toEqual(record);
  expect(encrypted(record.photo)).toBe(`${scheme}://a.example/1.png`);
});

it.each([
  [{}, { 'Cache-Control': 'max-age=0' }],
  [{ cache: 'no-store' }, { 'Cache-Control': 'no-store' }],
  [{ method: 'POST', body: {} }, { 'Content-Type': 'application/json' }],
  [{ method: 'POST', body: {}, bodyKind: 'plain' }, { 'Content-Type': 'text/plain;charset=UTF-8' }],
] as const)('a request with %j says what devices leave out: %j', async (request, headers) => {
  answer = () => ({ body: {} });
  await load({ path: ['album', 1], ...request });
  expect(asked[0]!.init.headers).toMatchObject(headers);
});

it('asks nothing for somebody who has left already', async () => {
  const fetch = vi.fn(async (_: string, { signal }: RequestInit) => {
    signal!.throwIfAborted();
    return new Response('{}');
  });
  vi.stubGlobal('fetch', fetch);
  expect(await load({ path: ['album', 1], signal: AbortSignal.abort() })).toEqual({ status: 0 });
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
