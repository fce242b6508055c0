import type { IncomingHttpHeaders } from 'node:http';
import type { State, User } from '../state';

/** One request to the platform interface, with what its route needs to answer. */
export type Call = {
  state: State;
  /** The signed-in user, judged from the session cookie alone. */
  user: User | null;
  params: Record<string, string>;
  query: URLSearchParams;
  path: string;
  /** The JSON body; empty when there is none or it is no object. */
  body: Record<string, unknown>;
  /** The body as it came. */
  rawBody: string;
  headers: IncomingHttpHeaders;
  /** Scheme and host of the request, with which media addresses begin. */
  origin: string;
  /** Signs this client in as a user, or out with `null`. */
  signIn(user: User | null): void;
};

/** Answers a request. Anything but a `Reply` is sent as JSON with status 200. */
export type Answer = (call: Call) => unknown;

/** Answers signed-in users; everybody else gets `refusal`. */
export function forUser(
  refusal: unknown,
  answer: (call: Call & { user: User }) => unknown,
): Answer {
  return (call) => (call.user ? answer({ ...call, user: call.user }) : refusal);
}

/** A text from the body, exactly as it was typed. */
export function typed({ body }: Pick<Call, 'body'>, name: string) {
  const value = body[name];
  return typeof value === 'string' ? value : '';
}

export type Route = { method: string; parts: string[]; answer: Answer };

/** A route such as `route('GET', 'album/:id', …)`; paths begin below `/api/v1/`, or at "/" . */
export function route(method: string, path: string, answer: Answer): Route {
  const full = path.startsWith('/') ? path : `/api/v1/${path}`;
  return { method, parts: split(full), answer };
}

/** The method under which conversations stand in routes, rules and the log of requests. */
export const TALK = 'SOCKET';

/** Frames for the app, sent as JSON or as the text they are, and in the end perhaps a close code. */
export type Talk = (call: Call) => AsyncGenerator<unknown, number | void, void>;

/**
 * A route that answers each text which the app sends over a socket, such as
 *
 *     talk('/ws/echo', async function* ({ user, body }) {
 *       yield { type: 'content', content: `${user?.username}: ${body.words}` };
 *       await pause(80);
 *       yield { type: 'done' };
 *       return 1000;
 *     })
 */
export const talk = (path: string, answer: Talk) => route(TALK, path, answer);

function split(path: string) {
  return path.split('/').filter(Boolean);
}

function decode(part: string) {
  try {
    return decodeURIComponent(part);
  } catch {
    return null;
  }
}

export type Match = { answer: Answer; params: Record<string, string> };
export type Found = Match | 'wrong method' | null;

/** Puts routes with fixed parts before those with parameters, whatever order the features have. */
function inOrder(routes: readonly Route[]) {
  const order = new Map(
    routes.map((one) => [one, one.parts.map((part) => (part.startsWith(':') ? 1 : 0)).join('')]),
  );
  const known = new Set<string>();
  for (const { method, parts } of routes) {
    const name = `${method} /${parts.map((part) => (part.startsWith(':') ? ':' : part)).join('/')}`;
    if (known.has(name)) throw new Error(`Two routes answer ${name}`);
    known.add(name);
  }
  return [...routes].sort((one, other) => order.get(one)!.localeCompare(order.get(other)!));
}

export function createRouter(all: readonly Route[]) {
  const routes = inOrder(all);
  return function find(method: string, path: string): Found {
    const parts = split(path).map(decode);
    let pathKnown = false;
    for (const candidate of routes) {
      if (candidate.parts.length !== parts.length) continue;
      const params: Record<string, string> = {};
      const fits = candidate.parts.every((wanted, index) => {
        const part = parts[index];
        if (part === null || part === undefined) return false;
        if (!wanted.startsWith(':')) return wanted === part;
        params[wanted.slice(1)] = part;
        return true;
      });
      if (!fits) continue;
      if (candidate.method === method) return { answer: candidate.answer, params };
      pathKnown = true;
    }
    return pathKnown ? 'wrong method' : null;
  };
}
