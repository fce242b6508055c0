import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearAllCache } from '@/core/server/replyCache';
import { dispatch, getState, openState, type ProfileRecord } from '@/core/state';
import { setMyProfile } from '@/core/state/actions';
import { version } from '@/core/version.json';
import type { SmartLabelRecord } from '@/shared/smartLabels/records';
import { LabelFeed } from './labelFeed';
import { isNew } from './requests';

const label = (id: number) =>
  ({ smart_label_id: id, label_text: `${id}`, audios: [] }) as SmartLabelRecord;
const labels = (...ids: number[]) => ids.map(label);
const reply = (ids: number[], exclude_reset = false) => ({
  objects: labels(...ids),
  meta: { exclude_reset },
});

const signIn = (changes: Partial<ProfileRecord>) =>
  dispatch(setMyProfile({ ...getState().my_profile, ...changes }));

let queries: string[];
let answers: (object | string | Promise<object>)[];
let feed: LabelFeed;
const shown = () => feed.getState().labels.map(({ smart_label_id }) => smart_label_id);

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  await openState('phone');
  await clearAllCache();
  queries = [];
  answers = [];
  vi.stubGlobal('fetch', async (url: string) => {
    queries.push(new URL(url).search);
    const answer = await answers.shift();
    if (!answer) throw new TypeError('offline');
    return new Response(typeof answer === 'string' ? answer : JSON.stringify(answer));
  });
  feed = new LabelFeed(-1);
});
afterEach(() => {
  feed.close();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a pull leaves out what was seen, until the server starts over', async () => {
  answers = [reply([11, 12, 13, 14, 15, 16]), reply([21, 22, 23, 24], true), reply([31])];
  await feed.open();
  await feed.refresh();
  await feed.refresh(label(22));
  const introduction = `?from=app&version=${version}`;
  expect(queries).toEqual([
    introduction,
    `${introduction}&exclude_ids=11,12,13,14,15,16`,
    `${introduction}&exclude_ids=21,22,23,24`,
  ]);
  expect(shown()).toEqual([31, 22]);
});

test.each([
  { kept: [1, 2, 3, 4], asks: [] },
  { kept: [1, 2, 3], asks: ['1,2,3'] },
  { kept: [], asks: [null] },
])('with the kept labels $kept the server is asked $asks', async ({ kept, asks }) => {
  answers = [reply(kept), reply([5, 6, 7, 8])];
  await feed.open();
  queries = [];
  feed = new LabelFeed(-1);
  await feed.open();
  expect(queries.map((query) => new URLSearchParams(query).get('exclude_ids'))).toEqual(asks);
  expect(shown()).toEqual(asks.length > 0 ? [5, 6, 7, 8] : kept);
});

test('without an answer it asks again every three seconds, and then no more', async () => {
  vi.useFakeTimers();
  answers = ['', 'no JSON', reply([1, 2])];
  await feed.open();
  expect(feed.getState().status).toBe('failed');
  await vi.advanceTimersByTimeAsync(3000);
  expect(feed.getState()).toMatchObject({ status: 'failed', labels: [] });
  await vi.advanceTimersByTimeAsync(3000);
  expect(feed.getState().status).toBe('loaded');
  expect(shown()).toEqual([1, 2]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(queries).toHaveLength(3);
});

test('an older batch that comes late changes nothing, nor does a failed pull', async () => {
  let answerFirst = (_reply: object) => {};
  answers = [new Promise((resolve) => (answerFirst = resolve)), reply([5, 6])];
  const first = feed.open();
  await vi.waitFor(() => expect(queries).toHaveLength(1));
  await feed.refresh();
  answerFirst(reply([1, 2]));
  await first;
  expect(shown()).toEqual([5, 6]);
  await feed.refresh();
  expect(feed.getState()).toMatchObject({ status: 'loaded', labels: labels(5, 6) });
});

test('labels without a real id are shown, but never left out', async () => {
  const odd = [label(-1), { ...label(0), smart_label_id: undefined }, null, {}, label(0), label(7)];
  answers = [{ objects: odd }, reply([1])];
  await feed.open();
  expect(shown()).toEqual([-1, -1, -1, 0, 7]);
  await feed.refresh();
  expect(queries[1]).toMatch(/&exclude_ids=0,7$/);
});

test.each<[string, () => void]>([
  ['ten minutes have passed', () => vi.useFakeTimers({ now: Date.now() + 600_000 })],
  ['another user signs in', () => signIn({ id: 7 })],
  ['a membership ends', () => signIn({ is_vip: false })],
])('a label counts as new, also at the next start, until %s', async (_what, happens) => {
  signIn({ is_vip: true });
  answers = [reply([1, 2, 3, 4])];
  await feed.open();
  feed = new LabelFeed(-1);
  await feed.open();
  const [first] = feed.getState().labels;
  expect(isNew(first!)).toBe(true);
  happens();
  expect(isNew(first!)).toBe(false);
});
