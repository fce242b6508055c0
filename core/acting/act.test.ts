import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { network } from '@/core/device/network';
import { act, type Act } from './act';

type Answer = { status?: number; body: string } | 'lost' | 'stuck';

function serve(answer: Answer) {
  const fetch = vi.fn(async (_: string, { signal }: RequestInit) => {
    if (answer === 'lost') throw new TypeError('Failed to fetch');
    if (answer !== 'stuck') return new Response(answer.body, answer);
    // The answer's head has come, but its body never does.
    const body = new ReadableStream({
      start: (stream) =>
        signal!.addEventListener('abort', () => stream.error(new DOMException('', 'AbortError'))),
    });
    return new Response(body);
  });
  vi.stubGlobal('fetch', fetch);
  return fetch;
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(network, 'type').mockResolvedValue('wifi');
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const hasId = (reply: Record<string, unknown>) => reply.new_id !== undefined;

it.each<[Answer, Act['success'], string, number]>([
  [{ body: '{"success":true}' }, undefined, 'done', 0],
  [{ body: '{"success":false,"code":62104}' }, undefined, 'notLogin', 62104],
  [{ body: '{"success":false,"code":9}' }, undefined, 'refused', 9],
  [{ body: 'null' }, undefined, 'refused', 0],
  [{ body: '{"new_id":4,"code":9}' }, hasId, 'done', 9],
  [{ status: 401, body: '{"code":62104}' }, hasId, 'notLogin', 62104],
  [{ body: '<html>' }, undefined, 'unknown', 0],
  [{ status: 500, body: '{"success":true,"code":62104}' }, undefined, 'unknown', 62104],
  [{ status: 404, body: '<html>' }, undefined, 'gone', 0],
  ['lost', undefined, 'unknown', 0],
  [{ status: 201, body: '<html>' }, 'status', 'done', 0],
  [{ status: 404, body: '' }, 'status', 'gone', 0],
  [{ status: 403, body: '{"code":404}' }, 'status', 'refused', 404],
  [{ status: 503, body: '' }, 'status', 'unknown', 0],
  [{ body: '{"code":62104}' }, 'status', 'notLogin', 62104],
  [{ body: '{"code":200}' }, 'status', 'done', 200],
])('%j, judged by %s, is %s', async (answer, success, outcome, code) => {
  serve(answer);
  const names = { success: 'done', notLogin: [62104, 10001], 404: 'gone' };
  expect(await act({ path: ['pay'], success }, names)).toMatchObject({ outcome, code });
});

it('knows that nothing was sent only while there is no connection', async () => {
  serve('lost');
  vi.mocked(network.type).mockResolvedValue('none');
  expect((await act({ path: ['pay'] }, {})).outcome).toBe('neverSent');
  // The request may have gone out just before the connection was lost.
  vi.mocked(network.type).mockResolvedValueOnce('wifi');
  expect((await act({ path: ['pay'] }, {})).outcome).toBe('unknown');
});

it('sends nothing for a user who has left', async () => {
  const fetch = serve({ body: '{"success":true}' });
  expect((await act({ path: ['bind'], userId: 7 }, { success: 'bound' })).outcome).toBe(
    'neverSent',
  );
  expect(fetch).not.toHaveBeenCalled();
});

it('gives up on an answer that begins and never ends', async () => {
  vi.useFakeTimers();
  serve('stuck');
  const acted = act({ path: ['pay'] }, {});
  await vi.advanceTimersByTimeAsync(31_000);
  expect((await acted).outcome).toBe('unknown');
});
