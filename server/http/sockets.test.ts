import { expect, it, vi } from 'vitest';
import WebSocket from 'ws';
import { useServer } from '../testing';

vi.mock('../features', async () => {
  const features = await import('../features/accounts');
  const { talk } = await import('./router');
  return {
    accounts: features.accountRoutes,
    echo: [
      talk('/ws/echo', async function* ({ user, body }) {
        yield { type: 'content', content: `${user?.username}: ${body.words}` };
        yield 'bye';
        return 4001;
      }),
    ],
  };
});

const { url, develop } = useServer();
const path = '/ws/echo/';

/** What a client hears to one text: the frames, and how the conversation ends. */
async function talkTo(at: string, cookie = '') {
  const socket = new WebSocket(url().replace('http', 'ws') + at, { headers: { cookie } });
  const heard: unknown[] = [];
  socket.on('open', () => socket.send('{"words":"hello"}'));
  socket.on('message', (frame) => heard.push(String(frame)));
  socket.on('error', () => heard.push('error'));
  await new Promise<void>((resolve) =>
    socket.on('close', (code) => {
      heard.push(code);
      resolve();
    }),
  );
  return heard;
}

it('talks with the session’s user', async () => {
  const body = JSON.stringify({ username_or_email: 'listener', password: 'corvala-dev' });
  const reply = await fetch(`${url()}/api/v1/user/login/`, { method: 'POST', body });
  const cookie = reply.headers.get('set-cookie')!.split(';')[0]!;
  const answer = (name?: string) => [`{"type":"content","content":"${name}: hello"}`, 'bye', 4001];
  expect(await talkTo(path, cookie)).toEqual(answer('listener'));
  expect(await talkTo(path)).toEqual(answer());
  expect(await talkTo('/ws/nobody/')).toEqual(['error', 1006]);
  expect((await develop('GET', 'requests')).at(-1)).toEqual({
    method: 'SOCKET',
    path,
    query: '',
    body: ['{"words":"hello"}'],
    status: 101,
  });
});

it.each([
  [
    { frames: [{ type: 'error', code: 10002 }, 'no JSON'], close: 1000 },
    ['{"type":"error","code":10002}', 'no JSON', 1000],
  ],
  [{ frames: ['half'], close: 1006 }, ['half', 1006]],
  [{ close: 1005 }, [1005]],
  [{ status: 503 }, ['error', 1006]],
  [{ drop: true }, ['error', 1006]],
])('follows the rule %j', async (rule, heard) => {
  await develop('POST', 'rules', { path, times: 1, ...rule });
  expect(await talkTo(path)).toEqual(heard);
  expect((await talkTo(path)).at(-1)).toBe(4001);
});
