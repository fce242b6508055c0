import { getState } from '@/core/state';
import { buildPath, type Address } from './url';

const PATIENCE_MS = 30_000;

export interface Request extends Address {
  /** How to pass by replies kept earlier: ask whether they still hold, or keep none at all. */
  cache?: 'no-cache' | 'no-store';
  /** Sent without the session cookie. */
  isAnonymous?: boolean;
  signal?: AbortSignal;
  /** After this long, in ms, a silent server counts as gone; half a minute when left out. */
  patience?: number;
  /** The request's name in the log; the first part of its path when left out. */
  tag?: string;
}

/** A request that has the server do something. Only `act` sends these. */
export interface Order extends Request {
  method?: 'GET' | 'POST' | 'PATCH' | 'DELETE';
  body?: unknown;
  /** `plain` sends JSON as a mere text, `form` sends a text that is a form already. */
  bodyKind?: 'json' | 'plain' | 'form';
  /** The only kind of answer that is taken; any when left out. */
  accept?: 'application/json';
}

const bodyTypes = {
  json: { 'Content-Type': 'application/json' },
  // Browsers say this by themselves. Without it an iPhone calls the text a form.
  plain: { 'Content-Type': 'text/plain;charset=UTF-8' },
  form: { 'Content-Type': 'application/x-www-form-urlencoded' },
};

/** What browsers make of `cache`; devices leave it to the app. */
const cacheControls = { 'no-cache': 'max-age=0', 'no-store': 'no-store' };

/** Sends a request and brings the whole answer; the time-out covers both. */
async function send(path: string, request: Omit<Order, 'path'>) {
  const {
    method = 'GET',
    body,
    bodyKind = 'json',
    accept,
    cache = 'no-cache',
    isAnonymous,
    signal,
  } = request;
  const { patience = PATIENCE_MS } = request;
  const { host } = getState();
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), patience);
  if (signal?.aborted) abort.abort();
  signal?.addEventListener('abort', () => abort.abort(), { once: true });
  try {
    const response = await fetch(host.replace(/\/$/, '') + path, {
      method,
      cache,
      credentials: isAnonymous ? 'omit' : 'include',
      signal: abort.signal,
      headers: {
        'Cache-Control': cacheControls[cache],
        ...(accept && { Accept: accept }),
        ...(body !== undefined && bodyTypes[bodyKind]),
      },
      ...(body !== undefined && {
        body: bodyKind === 'form' ? String(body) : JSON.stringify(body),
      }),
    });
    // An answer that breaks off still has its status, so only its text is missing.
    return { status: response.status, text: await response.text().catch(() => '') };
  } finally {
    clearTimeout(timer);
  }
}

const log = (tag: string, error: unknown) =>
  console.warn(`${tag}:`, error instanceof Error ? error.name : 'failed');

const tagOf = ({ tag, path }: Request) => tag ?? String(path[0]).replaceAll('_', ' ');

/** A further page, by the path that the page before it named. */
export interface NextPage extends Pick<Request, 'isAnonymous' | 'patience' | 'signal'> {
  next: string;
}

/** What the server answers: its status, 0 without an answer, and the body if it is JSON. */
export async function load(at: Order | NextPage): Promise<{ status: number; data?: unknown }> {
  const isNext = 'next' in at;
  let status = 0;
  try {
    const path = isNext ? at.next : buildPath(at, getState().version);
    const answer = await send(path, at);
    status = answer.status;
    return answer.text === '' ? { status } : { status, data: JSON.parse(answer.text) };
  } catch (error) {
    if (!at.signal?.aborted) log(isNext ? 'next page' : tagOf(at), error);
    return { status };
  }
}

export const succeeded = (status: number) => status >= 200 && status < 300;
