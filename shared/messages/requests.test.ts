// @vitest-environment happy-dom
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { client } from '@/core/loading/queries';
import { dispatch, getState } from '@/core/state';
import { resetMyProfile, setMyProfile } from '@/core/state/actions';
import { version } from '@/core/version.json';
import { boards, type Board } from './records';
import { postMessage } from './requests';
import { useMessageBoard } from './useMessageBoard';

let asked: { path: string; body?: unknown }[];
let answer: (path: string) => unknown;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  asked = [];
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
    const path = url.slice(url.indexOf('/api/'));
    asked.push({ path, body: body && JSON.parse(String(body)) });
    return new Response(JSON.stringify(answer(path)));
  });
});

afterEach(() => {
  cleanup();
  client.clear();
  dispatch(resetMyProfile());
});

/** A board of 25 messages, ten to a page. The server tells pages apart by a value of this name. */
const pagesBy = (name: string) => (path: string) => {
  const offset = Number(new URLSearchParams(path.split('?')[1]).get(name));
  const objects = Array.from({ length: Math.min(10, 25 - offset) }, (_, index) => ({
    message_id: offset + index,
    profile: { id: 5, user: { username: 'a' } },
  }));
  const next = offset < 20 ? `/api/v1/message/?${name}=${offset + 10}` : null;
  return { objects, meta: { next } };
};
const page = pagesBy('offset');

const open = () => renderHook(() => useMessageBoard(boards.album, 15)).result;
const idsOf = ({ current }: ReturnType<typeof open>) => current.messages.map(current.keyOf);
const upTo = (count: number) => Array.from({ length: count }, (_, index) => String(index));

it.each(['offset', 'after'])('brings a whole board in its order, page by %s', async (name) => {
  answer = pagesBy(name);
  const board = open();
  await waitFor(() => expect(idsOf(board)).toEqual(upTo(25)));
  expect(asked.map(({ path }) => path)).toEqual([
    `/api/v1/message/?album__album_id=15&limit=10&from=app&version=${version}`,
    `/api/v1/message/?${name}=10`,
    `/api/v1/message/?${name}=20`,
  ]);
});

it('keeps what came before a page failed', async () => {
  answer = (path) => (path.includes('offset=10') ? 'down' : page(path));
  const board = open();
  await waitFor(() => expect(asked).toHaveLength(2));
  await waitFor(() => expect(idsOf(board)).toEqual(upTo(10)));
});

it('shows a message without a date, but none without its author', async () => {
  const profile = { id: 5, user: { username: 'a' } };
  answer = () => ({
    objects: [
      { message_id: 1, profile, creation_time: null },
      { message_id: 2, profile: null },
    ],
  });
  const board = open();
  await waitFor(() => expect(board.current.messages).toMatchObject([{ creation_time: '' }]));
});

it('brings further pages only when asked, where a board is paged', async () => {
  answer = page;
  const { current } = renderHook(() =>
    useMessageBoard({ ...boards.album, isPaged: true }, 15),
  ).result;
  expect(current.messages).toEqual([]);
  await waitFor(() => expect(asked).toHaveLength(1));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(asked).toHaveLength(1);
});

it.each([
  [403, {}, 'refused'],
  [200, { code: 81105 }, 'notLogin'],
])('brings a deleted message back when the answer is %s %j', async (status, reply, outcome) => {
  answer = page;
  const kind = { ...boards.album, removesAtOnce: true };
  const board = renderHook(() => useMessageBoard(kind, 15)).result;
  await waitFor(() => expect(idsOf(board)).toEqual(upTo(25)));
  let refuse = () => {};
  const silence = new Promise<void>((resolve) => (refuse = resolve));
  vi.stubGlobal('fetch', async () => {
    await silence;
    return new Response(JSON.stringify(reply), { status });
  });
  const removal = act(() => board.current.remove(board.current.messages[3]!));
  await waitFor(() => expect(idsOf(board)).not.toContain('3'));
  refuse();
  expect(await removal).toBe(outcome);
  await waitFor(() => expect(idsOf(board)).toEqual(upTo(25)));
});

it('keeps what is being typed for whoever types it', async () => {
  answer = page;
  const board = open();
  const signInAs = (id: number) =>
    act(async () => dispatch(setMyProfile({ ...getState().my_profile, id })));
  act(() => board.current.setText('你好'));
  for (const [userId, text] of [
    [7, '你好'],
    [-1, '你好，'],
    [7, '你好，'],
    [8, ''],
    [-1, '你好，'],
  ] as const) {
    await signInAs(userId);
    expect(board.current.text).toBe(text);
    if (userId === 7) act(() => board.current.setText('你好，'));
  }
});

it('keeps a text for each content, and empties only the one that was sent', async () => {
  answer = page;
  let sent = () => {};
  const isSent = new Promise<void>((resolve) => (sent = resolve));
  const { result, rerender } = renderHook(
    ([kind, id]: readonly [Board, number]) => useMessageBoard(kind, id),
    { initialProps: [boards.album, 15] },
  );
  const turnTo = (kind: Board, id: number) => act(async () => rerender([kind, id]));
  await waitFor(() => expect(result.current.status).toBe('loaded'));
  await act(async () => dispatch(setMyProfile({ ...getState().my_profile, id: 7 })));
  act(() => result.current.setText('你好'));
  vi.stubGlobal('fetch', async () => {
    await isSent;
    return new Response('{"message_id":99,"profile":{"id":7,"user":{"username":"a"}}}');
  });
  const posting = result.current.submit();

  await turnTo(boards.album, 16);
  expect(result.current.text).toBe('');
  act(() => result.current.setText('你好'));
  sent();
  expect(await act(() => posting)).toBe('posted');
  expect(result.current.text).toBe('你好');
  await turnTo(boards.score, 16);
  expect(result.current.text).toBe('');
  await turnTo(boards.album, 15);
  expect(result.current.text).toBe('');
});

it('takes only a message for a message', async () => {
  const message = { message_id: 7, profile: { id: 1, user: { username: 'a' } } };
  answer = () => message;
  expect(await postMessage(boards.album, '15', ' 好听 ')).toMatchObject({
    outcome: 'posted',
    message,
  });
  expect(asked[0]!.body).toEqual({ context: ' 好听 ', album_id: 15, profile_id: -1 });
  for (const [refusal, outcome] of [
    [{ code: 91004 }, 'empty'],
    [{ code: 81105 }, 'notLogin'],
    [{ code: 91001 }, 'refused'],
    [{ message_id: 7, profile: {} }, 'refused'],
    [null, 'refused'],
    [[], 'refused'],
  ]) {
    answer = () => refusal;
    expect(await postMessage(boards.album, 15, '')).toEqual({ outcome });
  }
});
