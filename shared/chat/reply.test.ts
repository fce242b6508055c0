import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeSockets } from '@/core/device/socket/fakeSockets';
import { listen } from '@/core/events';
import { dispatch, getState, openState } from '@/core/state';
import {
  setChatYinyinSelectedModelId,
  setCurrentLanguage,
  setMyProfile,
} from '@/core/state/actions';
import type { Message } from './messages';
import { startYinyinReply } from './reply';

let sockets: ReturnType<typeof fakeSockets>;

beforeEach(async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  await openState('phone');
  dispatch(setMyProfile({ ...getState().my_profile, id: 42 }));
  sockets = fakeSockets();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const talk = (length: number): Message[] =>
  Array.from({ length }, (_, index) => ({
    id: String(index),
    role: (length - index) % 2 ? 'user' : 'assistant',
    content: `${index}`,
  }));

function start(messages = talk(1)) {
  const abort = new AbortController();
  const grown: string[] = [];
  const reply = startYinyinReply(messages, {
    signal: abort.signal,
    onContent: (text) => grown.push(text),
  });
  return { reply, grown, abort };
}
const content = (text: unknown) => ({ type: 'content', content: text });

it('sends the latest messages, and the instructions with the listener’s last one alone', async () => {
  dispatch(setCurrentLanguage('ENG'));
  const { reply, grown } = start(talk(19));
  const [socket] = sockets;
  expect(socket!.address).toMatch(/^wss?:\/\/[^/]+\/ws\/chat_yinyin_deepseek_v3\/$/);
  socket!.onopen!();
  const { messages } = JSON.parse(socket!.sent[0]!);
  expect(messages).toHaveLength(13);
  expect(messages[0]).toEqual({ role: 'user', content: '6' });
  expect(messages[12].content).toMatch(/请用English回复[^]*\n\n--- 听友本次消息 ---\n18$/);

  for (const piece of ['早', '', null, '上好']) socket!.tell(content(piece));
  socket!.tell({ type: 'else' });
  socket!.tell({ type: 'done' });
  expect(await reply).toEqual({ outcome: 'answered', content: '早上好' });
  expect(grown).toEqual(['早', '早上好']);
  expect(socket!.isClosed).toBe(true);
});

const long = 'a'.repeat(12_000);
it.each<[string, unknown[], number | undefined, object]>([
  ['closing early', [content('早')], 1006, { outcome: 'failed' }],
  ['closing well', [content('早')], 1000, { outcome: 'answered', content: '早' }],
  ['closing without a word', [], 1000, { outcome: 'failed' }],
  ['blanks alone', [content(' \n'), { type: 'done' }], undefined, { outcome: 'failed' }],
  ['the longest text', [content(long)], 1005, { outcome: 'answered', content: long }],
  ['a longer one', [content(long), content('a')], undefined, { outcome: 'failed' }],
  ['no JSON', ['<html>'], undefined, { outcome: 'failed' }],
  ['no text', [content({})], undefined, { outcome: 'failed' }],
  ['10001', [{ type: 'error', code: '10001' }], undefined, { outcome: 'notLogin' }],
  ['40001', [{ type: 'error', code: 40001 }], undefined, { outcome: 'noService' }],
  ['500', [{ type: 'error', code: 500 }], undefined, { outcome: 'failed' }],
  [
    '10002',
    [
      {
        type: 'error',
        code: 10002,
        data: { normal_max_times_per_date: '10', vip_max_times_per_date: 100 },
      },
    ],
    undefined,
    { outcome: 'usedUp', quota: { normal: 10, vip: 100 } },
  ],
  [
    '10002 with half a quota',
    [{ type: 'error', code: 10002, data: { normal_max_times_per_date: null } }],
    undefined,
    { outcome: 'usedUp' },
  ],
])('ends after %s', async (_, frames, code, end) => {
  const { reply } = start();
  sockets[0]!.onopen!();
  for (const frame of frames) sockets[0]!.tell(frame);
  if (code) sockets[0]!.onclose!({ code });
  expect(await reply).toEqual(end);
});

it('has the session looked at when the model knows of none', async () => {
  const doubt = vi.fn();
  const stop = listen('sessionDoubted', doubt);
  const { reply } = start();
  sockets[0]!.tell({ type: 'error', code: 10001 });
  await reply;
  stop();
  expect(doubt).toHaveBeenCalledOnce();
});

it('gives up on a silent line, and keeps what had come when it is stopped', async () => {
  const silent = start();
  const stopped = start();
  sockets[0]!.onopen!();
  sockets[1]!.tell(content('早'));
  stopped.abort.abort();
  sockets[1]!.tell(content('上'));
  expect(await stopped.reply).toEqual({ outcome: 'stopped', content: '早' });
  expect(stopped.grown).toEqual(['早']);
  await vi.advanceTimersByTimeAsync(45_000);
  expect(await silent.reply).toEqual({ outcome: 'failed' });
});

it('asks the server for the way to an outside model, whose line is always encrypted', async () => {
  dispatch(setChatYinyinSelectedModelId('spark'));
  const lent = { code: 200, data: { url: 'ws://model.example/a?key=1', role_init: 'Wuff.' } };
  vi.stubGlobal('fetch', async () => new Response(JSON.stringify(lent)));
  const { reply } = start();
  await vi.advanceTimersByTimeAsync(0);
  const [socket] = sockets;
  expect(socket!.address).toBe('wss://model.example/a?key=1');
  socket!.onopen!();
  const sent = JSON.parse(socket!.sent[0]!);
  expect(sent.payload.message.text[0].content).toMatch(/^Wuff\.\n\n你是/);
  expect(sent.payload.message.text[1]).toEqual({ role: 'user', content: '0' });
  const frame = (text: string, status: number) => ({
    header: { code: 0 },
    payload: { choices: { status, text: [{ content: text }, { content: '!' }] } },
  });
  socket!.tell(frame('a', 1));
  socket!.tell(frame('b', 2));
  expect(await reply).toEqual({ outcome: 'answered', content: 'a!b!' });
});

it('opens no line for guests', async () => {
  dispatch(setMyProfile({ ...getState().my_profile, id: -1 }));
  expect(await start().reply).toEqual({ outcome: 'notLogin' });
  expect(sockets).toHaveLength(0);
});
