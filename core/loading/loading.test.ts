// @vitest-environment happy-dom
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { clearAllCache } from '@/core/server/replyCache';
import { dispatch, getState, openState } from '@/core/state';
import { setMyProfile } from '@/core/state/actions';
import { useList, useRecord } from '.';
import { client } from './queries';
import { flag, id, maybe, record, text } from './read';

type Answer = { status?: number; body?: unknown } | Error;
type Server = (path: string, query: URLSearchParams) => Answer | Promise<Answer>;
let server: Server;
let asked: string[];
const stored = new Map<string, string>();

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  stored.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  await openState('phone');
  await clearAllCache();
  client.clear();
  asked = [];
  vi.stubGlobal('fetch', async (url: string) => {
    const { pathname, searchParams } = new URL(url, 'https://corvala.example');
    asked.push(pathname + (searchParams.get('offset') ?? ''));
    const answer = await server(pathname, searchParams);
    if (answer instanceof Error) throw answer;
    const { status = 200, body } = answer;
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

const signInAs = (id: number, rights = {}) =>
  act(async () => dispatch(setMyProfile({ ...getState().my_profile, id, ...rights })));

/** An answer that comes only when the test says so. */
function later() {
  let come = (_answer: Answer) => {};
  const answer = new Promise<Answer>((resolve) => (come = resolve));
  return { answer, come: (body: unknown) => act(async () => come({ body })) };
}

const readSong = record({ song_id: id(), title: text(), is_new: maybe(flag()) });

describe('a record', () => {
  const open = (first?: number, isCached = false) =>
    renderHook(
      ({ song }: { song: number | undefined }) =>
        useRecord({
          request: song === undefined ? undefined : { path: ['song', song] },
          read: readSong,
          isCached,
          needs: ['is_vip'],
        }),
      { initialProps: { song: first } as { song: number | undefined } },
    );
  const song = (title: string) => ({ body: { song_id: 1, title } });

  test.each([
    ['a sound reply', song('a'), 'loaded'],
    ['a 404 without a body', { status: 404, body: '' }, 'missing'],
    ['an error with a body', { ...song('a'), status: 500 }, 'failed'],
    ['another body', { body: { code: 1 } }, 'failed'],
    ['nothing readable', { body: '<html>' }, 'failed'],
    ['no connection', new TypeError(), 'failed'],
  ])('after %s is %j: %s', async (_, answer, status) => {
    server = () => answer;
    const { result } = open(1);
    expect(result.current.status).toBe('loading');
    await waitFor(() => expect(result.current.status).toBe(status));
    expect(result.current.record?.title).toBe(status === 'loaded' ? 'a' : undefined);
  });

  it('stays when a refresh fails, and goes when it is gone', async () => {
    server = () => song('a');
    const { result } = open(1);
    await waitFor(() => expect(result.current.status).toBe('loaded'));
    server = () => new TypeError();
    await act(() => result.current.refresh());
    expect(result.current).toMatchObject({ status: 'loaded', record: { title: 'a' } });
    server = () => ({ status: 404 });
    await act(() => result.current.refresh());
    expect(result.current).toMatchObject({ status: 'missing', record: undefined });
  });

  it('that is opened anew waits for its answer, and only when that fails is the older one', async () => {
    const openAnew = () =>
      renderHook(() => useRecord({ request: { path: ['song', 1] }, read: readSong, isAnew: true }));
    server = () => song('old');
    const { result: first, unmount } = openAnew();
    await waitFor(() => expect(first.current.record?.title).toBe('old'));
    unmount();
    for (const [answer, shown] of [
      [new TypeError(), 'old'],
      [song('new'), 'new'],
    ] as const) {
      server = () => answer;
      const { result } = openAnew();
      expect(result.current).toMatchObject({ status: 'loading', record: undefined });
      await waitFor(() => expect(result.current.record?.title).toBe(shown));
      cleanup();
    }
  });

  it('waits for its request and follows it', async () => {
    server = (path) => song(path);
    const { result, rerender } = open();
    expect([result.current.status, asked]).toEqual(['loading', []]);
    rerender({ song: 1 });
    await waitFor(() => expect(result.current.record?.title).toBe('/api/v1/song/1/'));
    rerender({ song: 2 });
    expect(result.current).toMatchObject({ status: 'loading', record: undefined });
    await waitFor(() => expect(result.current.record?.title).toBe('/api/v1/song/2/'));
  });

  it('stays while a member’s is loaded, but never reaches another user', async () => {
    server = () => song('for all');
    const { result } = open(1, true);
    await waitFor(() => expect(result.current.status).toBe('loaded'));
    for (const [userId, is_vip, shown] of [
      [7, false, 'for all'],
      [7, true, 'of 7'],
      [8, true, 'for all'],
      [-1, false, 'for all'],
    ] as const) {
      const { answer, come } = later();
      server = () => answer;
      await signInAs(userId, { is_vip });
      await act(async () => {});
      expect(result.current.record?.title).toBe(shown);
      await come({ song_id: 1, title: userId < 0 ? 'for all' : `of ${userId}` });
      await waitFor(() => expect(result.current.status).toBe('loaded'));
    }
    server = () => new TypeError();
    await signInAs(9);
    await waitFor(() => expect(asked).toHaveLength(6));
    await act(async () => {});
    expect(result.current).toMatchObject({ status: 'loaded', record: { title: 'for all' } });
  });

  it('is dropped when its user has gone meanwhile', async () => {
    const first = later();
    server = () => first.answer;
    await signInAs(7);
    const seen = vi.fn();
    renderHook(() => useRecord({ request: { path: ['me'] }, read: readSong, onReply: seen }));
    await waitFor(() => expect(asked).toHaveLength(1));
    server = () => song('nobody’s');
    await signInAs(-1);
    await first.come({ song_id: 1, title: 'of 7' });
    await waitFor(() => expect(seen).toHaveBeenCalled());
    expect(seen.mock.calls).toEqual([[{ song_id: 1, title: 'nobody’s' }, -1]]);
  });

  it('keeps a change against an older reply', async () => {
    server = () => song('old');
    const { result } = open(1);
    await waitFor(() => expect(result.current.status).toBe('loaded'));
    const old = later();
    server = () => old.answer;
    void act(() => void result.current.refresh());
    server = () => song('new');
    await act(async () => result.current.change((held) => ({ ...held, title: 'new' })));
    await old.come({ song_id: 1, title: 'old' });
    expect(result.current.record?.title).toBe('new');
  });
});

describe('a list', () => {
  const rows = (...ids: number[]) => ids.map((song_id) => ({ song_id, is_new: true }));
  const page = (ids: number[], next?: number): Answer => ({
    body: {
      objects: rows(...ids),
      meta: { next: next ? `/api/v1/song/?offset=${next}` : null, total: 5 },
    },
  });
  /** Items 1 to 5 on three pages; the second one repeats the last item of the first. */
  const three: Server = (_, query) =>
    ({ 0: page([1, 2], 2), 2: page([2, 3, 4], 4), 4: page([5]) })[query.get('offset') ?? 0]!;

  const open = (options: Partial<Parameters<typeof useList>[0]> = {}) =>
    renderHook(() =>
      useList({
        request: { path: ['song'] },
        read: readSong,
        idOf: (song) => song.song_id,
        ...(options as object),
      }),
    );
  type Opened = ReturnType<typeof open>['result'];
  const ids = ({ current }: Opened) => current.items.map((song) => song.song_id);
  const loaded = async (result: Opened, ...expected: number[]) =>
    waitFor(() => expect([result.current.status, ids(result)]).toEqual(['loaded', expected]));

  it('loads page after page, each row once, and stops at the last', async () => {
    server = three;
    const { result } = open();
    await loaded(result, 1, 2);
    expect(result.current).toMatchObject({ more: 'waiting', meta: { total: 5 } });
    const second = later();
    server = () => second.answer;
    act(() => [1, 2].forEach(result.current.loadMore));
    await waitFor(() => expect(result.current.more).toBe('loading'));
    server = three;
    await second.come({ objects: rows(2, 3, 4), meta: { next: '/api/v1/song/?offset=4' } });
    await loaded(result, 1, 2, 3, 4);
    act(() => result.current.loadMore());
    await loaded(result, 1, 2, 3, 4, 5);
    expect(result.current.more).toBe('none');
    act(() => result.current.loadMore());
    await act(() => result.current.refresh());
    await loaded(result, 1, 2);
    expect(asked.map((path) => path.at(-1))).toEqual(['/', '2', '4', '/']);
  });

  it('ends when one empty page follows the other, but not at the first', async () => {
    server = (_, query) => {
      const offset = Number(query.get('offset'));
      return page(offset === 0 ? [1] : offset === 2 ? [2] : [], offset + 1);
    };
    const { result } = open();
    await loaded(result, 1);
    for (let i = 0; i < 8; i++) await act(async () => result.current.loadMore());
    await loaded(result, 1, 2);
    expect([result.current.more, asked.length]).toEqual(['none', 6]);
  });

  it('says that a further page failed, and tries it again', async () => {
    server = three;
    const { result } = open();
    await loaded(result, 1, 2);
    server = () => ({ status: 404 });
    act(() => result.current.loadMore());
    await waitFor(() => expect(result.current.more).toBe('failed'));
    expect(result.current.status).toBe('loaded');
    server = three;
    act(() => result.current.loadMore());
    await loaded(result, 1, 2, 3, 4);
  });

  it('keeps its rows and its next page when a refresh fails', async () => {
    server = three;
    const { result } = open();
    await loaded(result, 1, 2);
    server = () => new TypeError();
    await act(() => result.current.refresh());
    expect(result.current).toMatchObject({ status: 'loaded', isRefreshing: false });
    server = three;
    act(() => result.current.loadMore());
    await loaded(result, 1, 2, 3, 4);
  });

  it.each([
    ['before', 'loadMore', 'refresh'],
    ['during', 'refresh', 'loadMore'],
  ] as const)('loses no page that was asked for %s a refresh', async (_, first, second) => {
    server = three;
    const { result } = open();
    await loaded(result, 1, 2);
    const slow = later();
    server = () => slow.answer;
    await act(async () => void result.current[first]());
    server = first === 'refresh' ? () => slow.answer : three;
    await act(async () => void result.current[second]());
    server = three;
    await slow.come({ objects: rows(1, 2), meta: { next: '/api/v1/song/?offset=2' } });
    await loaded(result, 1, 2, 3, 4);
    expect(result.current.isRefreshing).toBe(false);
  });

  const byOwnOffset = { request: { path: ['song'], query: { offset: 0 } }, pagesByOffset: true };

  it.each([
    ['the server’s address', {}],
    ['an offset of its own', byOwnOffset],
  ])('by %s leaves nothing out after a row has gone from the server too', async (_, options) => {
    let all = [1, 2, 3, 4];
    server = (__, query) => {
      const from = Number(query.get('offset'));
      return page(all.slice(from, from + 2), from + 2 < all.length ? from + 2 : undefined);
    };
    const { result } = open(options);
    await loaded(result, 1, 2);
    all = [2, 3, 4];
    await act(async () => result.current.change((held) => held.filter((it) => it.song_id !== 1)));
    act(() => result.current.loadMore());
    await loaded(result, 2, 3, 4);
    expect(result.current.more).toBe('none');
  });

  it.each([
    ['rows that can’t be read', [1, NaN, NaN, 2, 3], [1, NaN, NaN, 2, 3], [1, 2, 3]],
    ['rows that came already, as newer ones have', [1, 2, 3], [8, 9, 1, 2, 3], [1, 2, 3]],
  ])('goes on behind a page of %s', async (_, first, then, shown) => {
    let all = first;
    server = (__, query) => {
      const from = Number(query.get('offset'));
      return page(all.slice(from, from + 2), from + 2 < all.length ? from + 2 : undefined);
    };
    const { result } = open(byOwnOffset);
    await waitFor(() => expect(result.current.more).toBe('waiting'));
    all = then;
    for (let i = 0; i < 3; i++) await act(async () => result.current.loadMore());
    await loaded(result, ...shown);
    expect(result.current.more).toBe('none');
  });

  it('follows a server that knows its pages by names, until one comes again', async () => {
    const pages = { '': [[1, 2], 'b'], b: [[3], 'c'], c: [[4], 'c'] } as const;
    server = (_, query) => {
      const [ids, next] = pages[(query.get('page') ?? '') as keyof typeof pages];
      return { body: { objects: rows(...ids), meta: { next: `/api/v1/song/?page=${next}` } } };
    };
    const { result } = open({ pagesByOffset: true });
    await loaded(result, 1, 2);
    const loadMore = () => result.current.loadMore();
    const dropFirst = () => result.current.change((all) => all.slice(1));
    for (const [step, ...shown] of [
      [loadMore, 1, 2, 3],
      [() => result.current.refresh(), 1, 2],
      [dropFirst, 2],
      [loadMore, 2, 3],
      [loadMore, 2, 3, 4],
      [dropFirst, 3, 4],
    ] as const) {
      await act(async () => step());
      await loaded(result, ...shown);
    }
    expect(result.current.more).toBe('none');
  });

  it.each(['refresh', 'loadMore'] as const)('keeps a row away that went during %s', async (way) => {
    server = three;
    const { result } = open();
    await loaded(result, 1, 2);
    const slow = later();
    server = () => slow.answer;
    await act(async () => void result.current[way]());
    server = (_, query) => (query.get('offset') ? page([3]) : page([2]));
    await act(async () => result.current.change((all) => all.filter((it) => it.song_id !== 1)));
    await slow.come({ objects: rows(1, 2) });
    await loaded(result, ...(way === 'refresh' ? [2] : [2, 3]));
  });

  it('shows the last visit first, without odd rows and the marks of opened ones', async () => {
    const objects = [null, 'text', {}, ...rows(1, 2)];
    server = () => ({ body: { objects, meta: { total_count: 9 } } });
    const marked = { isCached: true, marker: 'Album' } as const;
    const first = open(marked);
    await loaded(first.result, 1, 2);
    await act(async () => first.result.current.markOpened(first.result.current.items[0]!));
    first.unmount();
    client.clear();
    server = () => ({ status: 500, body: { objects: [] } });
    const { result } = open(marked);
    await loaded(result, 1, 2);
    expect(result.current.items.map((song) => song.is_new)).toEqual([false, true]);
    expect(result.current).toMatchObject({ total: 9, more: 'none' });
    await signInAs(7);
    client.clear();
    const other = open(marked);
    await waitFor(() => expect(other.result.current.status).toBe('failed'));
    server = three;
    act(() => other.result.current.retry());
    await loaded(other.result, 1, 2);
  });

  it.each([
    ['itself', 2, 2],
    ['the one before', 4, 2],
  ])('ends at a page whose next page is %s', async (_, second, third) => {
    server = (__, query) => {
      const at = query.get('offset');
      return at ? page([Number(at)], at === '2' ? second : third) : page([1], 2);
    };
    const { result } = open();
    await loaded(result, 1);
    for (const more of ['loading', 'loading', 'none']) {
      act(() => result.current.loadMore());
      if (more === 'loading') await waitFor(() => expect(result.current.more).not.toBe('loading'));
    }
    expect(result.current.more).toBe('none');
    expect(asked).toHaveLength(second === 2 ? 2 : 3);
  });

  it('takes a next page only from our own host', async () => {
    server = () => ({ body: { objects: rows(1), meta: { next: '//other.site/song' } } });
    const { result } = open();
    await loaded(result, 1);
    expect(result.current.more).toBe('none');
  });
});
