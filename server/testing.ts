import { afterAll, beforeAll, beforeEach, expect } from 'vitest';
import { createServer, type ServerOptions } from './index';

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Json = Record<string, any>;

/** Starts a server for a test file; every test begins with its first content. */
export function useServer(options: Partial<ServerOptions> = {}) {
  let server: Awaited<ReturnType<typeof createServer>>;
  const url = () => server.url;

  async function develop(method: string, path: string, body?: unknown) {
    const reply = await fetch(`${url()}/__dev/${path}`, { method, body: JSON.stringify(body) });
    return reply.json();
  }

  /** A client with a cookie of its own, as one listener's app. */
  function client() {
    let cookie = '';
    return async function ask(method: string, path: string, body?: unknown): Promise<Json> {
      const reply = await fetch(`${url()}/api/v1/${path}`, {
        method,
        headers: { cookie },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      cookie = reply.headers.get('set-cookie')?.split(';')[0] ?? cookie;
      const text = await reply.text();
      return { status: reply.status, ...(text && JSON.parse(text)) };
    };
  }

  async function signedIn(account: string, password = 'corvala-dev') {
    const ask = client();
    const reply = await ask('POST', 'user/login/', { username_or_email: account, password });
    expect(reply).toMatchObject({ code: 12101 });
    return ask;
  }

  beforeAll(async () => {
    server = await createServer({ port: 0, hasPlainSound: true, ...options });
  });
  beforeEach(() => develop('POST', 'reset'));
  afterAll(() => server.close());
  return { url, develop, client, signedIn };
}
