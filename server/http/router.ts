import type { Reply } from './reply';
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
  /** Scheme and host the request came to, which media addresses begin with. */
  origin: string;
  /** Signs this client in as a user, or out with `null`. */
  signIn(user: User | null): void;
};

/** A plain value is answered as JSON with status 200. */
export type Answer = (call: Call) => unknown;

export type Route = { method: string; parts: string[]; answer: Answer };

/** A route such as `route('GET', 'album/:id', …)`; paths begin below `/api/v1/`, or at "/" . */
export function route(method: string, path: string, answer: Answer): Route {
  const full = path.startsWith('/') ? path : `/api/v1/${path}`;
  return { method, parts: split(full), answer };
}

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

export type Found = { answer: Answer; params: Record<string, string> } | 'wrong method' | null;

export function createRouter(routes: Route[]) {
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

export type { Reply };
