import { beforeEach, describe, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { dispatch, getState, openState } from '@/core/state';
import { setMyProfile } from '@/core/state/actions';
import { addFavoriteLocalRecord, removeFavoriteLocalRecord } from './journal';
import { setFavorite } from './setFavorite';
import { getStarOpacity } from './star';

const stored = new Map<string, string>();
const journal = () => JSON.parse(stored.get('@favorite:albums') ?? 'null');

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockReturnValue();
  stored.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  await openState('tablet');
});

describe('the journal', () => {
  const a = { album_id: 1 };
  const b = { album_id: 2 };

  it('strikes out a change by its opposite, also when both are made at once', async () => {
    await Promise.all([
      removeFavoriteLocalRecord('album', a),
      removeFavoriteLocalRecord('album', b),
      addFavoriteLocalRecord('album', b),
      addFavoriteLocalRecord('album', b),
      addFavoriteLocalRecord('album', b),
    ]);
    expect(stored.get('@favorite:albums')).toBe(
      '{"add":[{"album_id":2},{"album_id":2}],"remove":[{"album_id":1}]}',
    );
  });

  it.each(['nonsense', '{"add":[]}', '[]'])('leaves %s as it is', async (text) => {
    stored.set('@favorite:albums', text);
    await addFavoriteLocalRecord('album', a);
    expect(stored.get('@favorite:albums')).toBe(text);
  });
});

describe('the server', () => {
  const album = { chinese_title: '晚风邮局' };
  const answer = (...statuses: (number | Error)[]) => {
    const asked: string[] = [];
    vi.stubGlobal('fetch', async (url: string, { method }: RequestInit) => {
      asked.push(`${method} ${new URL(url, 'https://a.example').pathname}`);
      const status = statuses.shift()!;
      if (status instanceof Error) throw status;
      return new Response('{}', { status });
    });
    return asked;
  };

  it.each([
    ['adds', true, 200, true],
    ['refuses to add', true, 401, false],
    ['knows no such album', true, 404, false],
    ['is gone', true, new TypeError(), false],
    ['removes', false, 200, true],
    ['had removed it before', false, 404, true],
    ['refuses to remove', false, 500, false],
  ])('%s: noted only when done', async (_, on, status, isDone) => {
    answer(status);
    expect(await setFavorite('album', 15, on, album)).toBe(isDone);
    const record = { album_id: 15, ...album };
    await vi.waitFor(() =>
      expect(journal()).toEqual(
        isDone ? { add: on ? [record] : [], remove: on ? [] : [record] } : null,
      ),
    );
  });

  it('gets no change of a user who has left before its turn came', async () => {
    const asked = answer(200);
    const change = setFavorite('album', 15, true);
    dispatch(setMyProfile({ ...getState().my_profile, id: 8 }));
    expect(await change).toBe(false);
    expect(asked).toEqual([]);
  });

  it('hears of quick changes in their order', async () => {
    const asked = answer(200, 200);
    await Promise.all([setFavorite('album', 15, true), setFavorite('album', 15, false)]);
    const path = '/api/v1/favorite/album/15/';
    expect(asked).toEqual([`POST ${path}`, `DELETE ${path}`]);
  });
});

it.each([
  [undefined, 1],
  [-40, 1],
  [75, 0.5],
  [150, 0],
  [300, 0],
])('scrolled by %s the star shows by %s', (offset, opacity) => {
  expect(getStarOpacity(offset)).toBe(opacity);
});
