import { beforeEach, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { dispatch, getState, openState } from '@/core/state';
import { setMyProfile } from '@/core/state/actions';
import { conversationOf, type Message } from './messages';
import { YINYIN_RECOMMENDATION_CONFIG, fetchYinyinRecommendations, requestFor } from './picks';

const stored = new Map<string, string>();

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockReturnValue();
  await openState('phone');
  dispatch(setMyProfile({ ...getState().my_profile, id: 42 }));
  stored.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  vi.spyOn(keyValue, 'remove').mockImplementation(async (key) => void stored.delete(key));
});

const entry = '@corvala/yinyin/history/v1/42';
const picks = '@corvala/yinyin/recommendations/v1/42';
const said = (content: string, more = {}) => ({ id: content, role: 'user', content, ...more });
const work = (id: unknown, more = {}) => ({ id, albumId: 7, title: '雨', ...more });

it('mends what was kept of a conversation, and keeps it mended', async () => {
  const broken = [said(' '), { role: 'user', content: '早' }, said('x', { role: 'system' }), 7];
  stored.set(entry, JSON.stringify(broken));
  const mended = [{ id: 'restored-0', role: 'user', content: '早' }];
  expect(await conversationOf(42, 'chat').get()).toEqual(mended);
  expect(JSON.parse(stored.get(entry)!)).toEqual(mended);

  const all = Array.from({ length: 61 }, (_, index) => said(String(index)));
  stored.set(entry, JSON.stringify(all));
  expect(await conversationOf(42, 'chat').get()).toEqual(all.slice(1));
  stored.set(entry, '{');
  expect(await conversationOf(42, 'chat').get()).toEqual([]);
  expect(stored.has(entry)).toBe(false);
});

it('keeps the piece that a message came with, as far as it is sound', async () => {
  const work = { id: 5, title: '雨', albumId: 7, artwork: 'x'.repeat(2049), duration: -1, url: '' };
  stored.set(entry, JSON.stringify([said('a', { work }), said('b', { work: { url: '' } })]));
  const kept = { id: '5', title: '雨', albumId: '7', artwork: 'x'.repeat(2048) };
  expect(await conversationOf(42, 'chat').get()).toEqual([said('a', { work: kept }), said('b')]);
});

it('keeps picked works with answers alone, and nothing for guests', async () => {
  const works = [
    work(1),
    work('1', { title: '雪' }),
    work('01'),
    work(2, { source_type: 'MusicPackage' }),
  ];
  const answer = { id: 'b', role: 'assistant', content: '', works };
  stored.set(picks, JSON.stringify([said('a', { works, content: ' \0a\x07' }), answer]));
  const [question, answered] = await conversationOf(42, 'music').get();
  expect(question).toEqual(said('a'));
  expect(answered!.works).toMatchObject([{ id: '1', albumId: '7', title: '雨' }]);
  await conversationOf(-1, 'music').set([answered!]);
  expect([...stored.keys()].filter((key) => key.includes('yinyin'))).toEqual([picks]);
});

const history = (...lengths: number[]) =>
  lengths.map((length, index) => said(String(index).repeat(length)) as Message);

it.each([
  [history(1, 1, 1, 1, 1, 1, 1, 1), ['1', '2', '3', '4', '5', '6']],
  [history(1000, 1000, 1000, 1000, 1000, 1000, 1), ['2', '3', '4', '5']],
])('asks with as much of what was said before as fits', (messages, first) => {
  const { previousPrompts, prompt } = requestFor(messages);
  expect(previousPrompts.map((one) => one[0])).toEqual(first);
  expect(prompt).toBe(messages.at(-1)!.content);
});

it.each([
  [200, { code: 200, data: { works: [work(1)], reply: '<b>听</b>' } }, 'picked'],
  [200, { works: [] }, 'picked'],
  [200, { works: [work('x')] }, 'failed'],
  [200, { code: 500, data: { works: [work(1)] } }, 'failed'],
  [200, { code: 10001 }, 'notLogin'],
  [400, { code: 10001 }, 'notLogin'],
  [401, '', 'notLogin'],
  [404, '', 'failed'],
  [429, {}, 'failed'],
])('%d with %j is %s', async (status, body, outcome) => {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  vi.stubGlobal('fetch', async () => new Response(text, { status }));
  const result = await fetchYinyinRecommendations(history(1), new AbortController().signal);
  expect(result.outcome).toBe(outcome);
});

it('asks nothing without words, or where no music is picked yet', async () => {
  const { signal } = new AbortController();
  const ask = vi.fn();
  vi.stubGlobal('fetch', ask);
  const silent = [said(' \x07 ') as Message];
  expect(await fetchYinyinRecommendations(silent, signal)).toEqual({ outcome: 'failed' });
  expect(await fetchYinyinRecommendations(history(1), signal, {})).toEqual({ outcome: 'unready' });
  expect(ask).not.toHaveBeenCalled();
});

it.each([
  [120_000, 60_000],
  [0, 20_000],
])('a limit of %d ms for the music search is one of %d', async (timeoutMs, limit) => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', (_: string, { signal }: RequestInit) => {
    return new Promise((__, reject) => signal!.addEventListener('abort', reject));
  });
  const ended = vi.fn();
  const config = { ...YINYIN_RECOMMENDATION_CONFIG, timeoutMs };
  void fetchYinyinRecommendations(history(1), new AbortController().signal, config).then(ended);
  await vi.advanceTimersByTimeAsync(limit - 1);
  expect(ended).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledWith({ outcome: 'failed' });
  vi.useRealTimers();
});
