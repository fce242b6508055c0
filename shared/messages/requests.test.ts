import { beforeEach, expect, it, vi } from 'vitest';
import { albumBoard, type MessageRecord } from './records';
import { idOf, loadMessages, postMessage } from './requests';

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

const next = '/api/v1/message/?offset=';
/** A board of 25 messages, ten to a page. */
const page = (path: string) => {
  const offset = Number(path.split('offset=')[1] ?? 0);
  const objects = Array.from({ length: Math.min(10, 25 - offset) }, (_, index) => ({
    message_id: offset + index,
    profile: { id: 5 },
  }));
  return { objects, meta: { next: offset < 20 ? `${next}${offset + 10}` : null } };
};

async function load(goesOn = () => true) {
  const ids: unknown[] = [];
  await loadMessages(albumBoard, '15', (messages) => {
    ids.push(...messages.map((message) => idOf(albumBoard, message)));
    return goesOn();
  });
  return ids;
}

it('brings a whole board in its order, one page after the other', async () => {
  answer = page;
  expect(await load()).toEqual(Array.from({ length: 25 }, (_, index) => index));
  expect(asked.map(({ path }) => path)).toEqual([
    '/api/v1/message/?album__album_id=15&limit=10&from=app&version=6.3.0',
    `${next}10`,
    `${next}20`,
  ]);
});

it('keeps what came before a page failed, and stops when nobody wants more', async () => {
  answer = (path) => (path === `${next}10` ? 'down' : page(path));
  expect(await load()).toHaveLength(10);
  answer = page;
  asked = [];
  await load(() => false);
  expect(asked).toHaveLength(1);
});

it('takes only a message for a message', async () => {
  const message = { message_id: 7, profile: { id: 1 } } as unknown as MessageRecord;
  answer = () => message;
  expect(await postMessage(albumBoard, '15', ' 好听 ')).toEqual(message);
  expect(asked[0]!.body).toEqual({ context: ' 好听 ', album_id: 15, profile_id: -1 });
  for (const refusal of [{ code: 91004 }, { profile: {} }, null, []]) {
    answer = () => refusal;
    expect(await postMessage(albumBoard, 15, '')).toBeUndefined();
  }
});
