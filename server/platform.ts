import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { isRecord } from '@/core/isRecord';
import { openSession, sessionToken, userOfSession } from './accounts/sessions';
import { createDevelopmentRoutes } from './dev/routes';
import { createRequestLog } from './dev/requestLog';
import { createRules } from './dev/rules';
import * as features from './features';
import { deliver, json, text, type Reply } from './http/reply';
import { createRouter, type Call, type Match } from './http/router';
import { createSockets } from './http/sockets';
import { signAddresses } from './http/signatures';
import { createStaticFiles } from './http/staticFiles';
import { firstState, type State } from './state';

/** Paths that the platform answers itself; all others belong to the app. */
const OWN_PATHS = /^\/(api|media|image|ws|__dev)\//;

const LARGEST_BODY = 20 * 1024 * 1024;

async function readBody(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > LARGEST_BODY) return null;
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString('utf8');
}

/** The body as JSON where it is an object or a list, whatever the header says; else as it came. */
function parseBody(body: string): unknown {
  if (!/^\s*[{[]/.test(body)) return body === '' ? null : body;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

export type PlatformOptions = {
  /** Folder of the built browser app; left out, only the interface and the media are served. */
  appFolder?: string;
  /** Plays one quiet tone in place of the music, which takes work to compose. */
  hasPlainSound?: boolean;
  /** Sessions to start with. */
  sessions?: State['sessions'];
};

/**
 * The platform: its interface, its media and the built app. With `next`, as in a middleware chain,
 * `handle` leaves everything that is not its own to the following handler; `upgrade` says whether it
 * has taken a socket over.
 */
export function createPlatform({
  appFolder,
  hasPlainSound = false,
  sessions = new Map(),
}: PlatformOptions = {}) {
  let state = firstState(sessions, hasPlainSound);
  const rules = createRules();
  const log = createRequestLog();
  const serveApp = appFolder === undefined ? null : createStaticFiles(appFolder);
  const find = createRouter([
    ...Object.values(features).flat(),
    ...createDevelopmentRoutes({
      rules,
      log,
      reset() {
        sessions.clear();
        state = firstState(sessions, hasPlainSound);
        rules.clear();
        log.clear();
      },
    }),
  ]);

  /** Has a route answer, and returns the cookies that this sets. */
  function callRoute(request: IncomingMessage, { answer, params }: Match, body: string) {
    const [path = '/', ...query] = (request.url ?? '/').split('?');
    const cookies: string[] = [];
    const token = sessionToken(request.headers.cookie);
    const parsed = parseBody(body);
    const call: Call = {
      state,
      user: userOfSession(state, token),
      params,
      query: new URLSearchParams(query.join('?')),
      path,
      body: isRecord(parsed) ? parsed : {},
      rawBody: body,
      headers: request.headers,
      origin: `http://${request.headers.host ?? 'localhost'}`,
      signIn(user) {
        if (token) state.sessions.delete(token);
        cookies.push(openSession(state, user));
      },
    };
    return { answer: answer(call), cookies };
  }

  async function answerRoute(request: IncomingMessage, path: string, body: string): Promise<Reply> {
    const found = find(request.method === 'HEAD' ? 'GET' : (request.method ?? 'GET'), path);
    if (found === null) return json({ error_message: 'Not found' }, 404);
    if (found === 'wrong method') return json({ error_message: 'Method not allowed' }, 405);
    const called = callRoute(request, found, body);
    const answer = await called.answer;
    const { cookies } = called;
    const plain = isReply(answer) ? answer : json(answer);
    const reply = path.startsWith('/api/') ? signAddresses(plain) : plain;
    return cookies.length > 0
      ? { ...reply, headers: { ...reply.headers, 'Set-Cookie': cookies } }
      : reply;
  }

  async function answer(request: IncomingMessage, path: string, body: string): Promise<Reply> {
    if (OWN_PATHS.test(path)) return answerRoute(request, path, body);
    if (request.method !== 'GET' && request.method !== 'HEAD')
      return text('Method not allowed', 405);
    return serveApp ? serveApp(path, request.headers) : text('Not found', 404);
  }

  async function handle(request: IncomingMessage, response: ServerResponse, next?: () => void) {
    const [path = '/', ...rest] = (request.url ?? '/').split('?');
    const query = rest.join('?');
    const method = request.method ?? 'GET';
    if (next && !OWN_PATHS.test(path)) {
      next();
      return;
    }
    try {
      const body = await readBody(request);
      if (body === null) {
        await deliver(request, response, text('Too large', 413, { Connection: 'close' }));
        return;
      }
      if (path.startsWith('/__dev/')) {
        await deliver(request, response, await answerRoute(request, path, body));
        return;
      }
      const entry = log.add({ method, path, query, body: parseBody(body), status: null });
      const rule = rules.take(method, path);
      const replaced = rule?.status !== undefined || rule?.body !== undefined;
      // The answer is made now and sent later, as on a slow line.
      const reply =
        rule?.drop === true ? null : replaced ? ruleReply(rule) : await answer(request, path, body);
      if (rule?.delay_ms) await pause(rule.delay_ms);
      if (!reply) {
        request.socket.destroy();
        return;
      }
      if (rule?.drop) {
        // Some of the answer has to come: browsers send a request again when nothing did.
        response.writeHead(200, { 'Content-Length': 1 });
        response.write('', () => request.socket.destroy());
        response.flushHeaders();
        return;
      }
      entry.status = reply.status;
      await deliver(request, response, reply);
    } catch (error) {
      console.error('[platform]', method, path, error);
      if (response.headersSent) response.destroy();
      else await deliver(request, response, json({ error_message: 'Internal error' }, 500));
    }
  }

  const sockets = createSockets({
    find,
    rules,
    log,
    answer: (request, found, text) => callRoute(request, found, text).answer,
  });
  return { handle, ...sockets };
}

function ruleReply({ status = 200, body = {} }: { status?: number; body?: unknown }): Reply {
  if (typeof body !== 'string') return json(body, status);
  return text(body, status, {
    'Content-Type': body.trimStart().startsWith('<')
      ? 'text/html; charset=utf-8'
      : 'text/plain; charset=utf-8',
  });
}

function isReply(value: unknown): value is Reply {
  return (
    typeof value === 'object' &&
    value !== null &&
    'headers' in value &&
    'status' in value &&
    'body' in value
  );
}
