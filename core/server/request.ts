import { isRecord } from '@/core/isRecord';
import { getState } from '@/core/state';
import { buildPath, nextPath, type Address } from './url';

export interface Request extends Address {
  method?: 'GET' | 'POST' | 'PATCH' | 'DELETE';
  body?: unknown;
  /** `plain` is JSON text without its header, `form` a ready form text. */
  bodyKind?: 'json' | 'plain' | 'form';
  cache?: RequestCache;
  /** Sent without the session cookie. */
  isAnonymous?: boolean;
  timeoutMs?: number;
  signal?: AbortSignal;
  /** Names the request in the log; its resource does without. */
  tag?: string;
}

/**
 * What came back: a reply that could be read, whatever it says, or none.
 * Whether a reply is a success is for its endpoint's own function to judge.
 */
export type Reply<Data> = { answered: true; status: number; data: Data } | { answered: false };

const unanswered = { answered: false } as const;

const bodyTypes = {
  json: { 'Content-Type': 'application/json' },
  plain: undefined,
  form: { 'Content-Type': 'application/x-www-form-urlencoded' },
};

/** Sends a request and brings the whole answer; the time-out covers both. */
async function send(path: string, request: Omit<Request, 'path'>) {
  const {
    method = 'GET',
    body,
    bodyKind = 'json',
    cache,
    isAnonymous,
    timeoutMs,
    signal,
  } = request;
  const { host } = getState();
  const abort = new AbortController();
  const timer = timeoutMs && setTimeout(() => abort.abort(), timeoutMs);
  signal?.addEventListener('abort', () => abort.abort(), { once: true });
  try {
    const response = await fetch(host.replace(/\/$/, '') + path, {
      method,
      cache,
      credentials: isAnonymous ? 'omit' : 'include',
      signal: abort.signal,
      ...(body !== undefined && {
        body: bodyKind === 'form' ? String(body) : JSON.stringify(body),
        headers: bodyTypes[bodyKind],
      }),
    });
    // An answer that breaks off still has its status.
    return { status: response.status, text: await response.text().catch(() => '') };
  } finally {
    clearTimeout(timer || undefined);
  }
}

const log = (tag: string, error: unknown) =>
  console.warn(`${tag}:`, error instanceof Error ? error.name : 'failed');

const tagOf = ({ tag, path }: Request) => tag ?? String(path[0]).replaceAll('_', ' ');

/** A further page, by the path that the page before it named. */
export interface NextPage {
  next: string;
  signal?: AbortSignal;
}

/** What the server answers: its status, 0 without an answer, and the body if it is JSON. */
export async function load(at: Request | NextPage): Promise<{ status: number; data?: unknown }> {
  const isNext = 'next' in at;
  let status = 0;
  try {
    const path = isNext ? at.next : buildPath(at, getState().version);
    const answer = await send(path, { cache: 'no-cache', ...at });
    status = answer.status;
    return answer.text === '' ? { status } : { status, data: JSON.parse(answer.text) };
  } catch (error) {
    if (!at.signal?.aborted) log(isNext ? 'next page' : tagOf(at), error);
    return { status };
  }
}

async function read<Data>(at: Request | NextPage): Promise<Reply<Data>> {
  const { status, data } = await load(at);
  return data === undefined ? unanswered : { answered: true, status, data: data as Data };
}

/** Asks the server for something; a reply that isn't JSON counts as none. */
export const request = <Data>(options: Request) => read<Data>({ cache: 'default', ...options });

/** The HTTP status alone; 0 stands for no answer. */
export const requestStatus = async (options: Request) => (await load(options)).status;

export const succeeded = (status: number) => status >= 200 && status < 300;

/** A detail record, or nothing unless it really is one: `idField` is a field it always has. */
export async function requestRecord<Data extends object>(
  options: Request,
  idField: keyof Data & string,
): Promise<Data | undefined> {
  const reply = await request<Data | null>(options);
  if (!reply.answered || !succeeded(reply.status)) return undefined;
  return reply.data?.[idField] === undefined ? undefined : reply.data;
}

export interface ListReply<Item> {
  objects: Item[];
  meta?: { next?: string | null; [extra: string]: unknown };
}

export interface Page<Item> {
  objects: Item[];
  /** Path of the next page; "" on the last one. */
  next: string;
  meta: Record<string, unknown>;
}

function toPage<Item>(reply: Reply<ListReply<Item> | null>): Page<Item> | undefined {
  if (!reply.answered || !succeeded(reply.status) || !Array.isArray(reply.data?.objects)) {
    return undefined;
  }
  const { objects, meta } = reply.data;
  return {
    objects: objects.filter(isRecord) as Item[],
    next: nextPath(meta?.next),
    meta: meta ?? {},
  };
}

/** The first page of a list, or nothing when the answer isn't one. */
export const requestPage = async <Item>(options: Request) =>
  toPage(await request<ListReply<Item> | null>({ cache: 'no-cache', ...options }));

/** A further page, by the path that the page before it named. */
export const requestNextPage = async <Item>(next: string) =>
  toPage(await read<ListReply<Item> | null>({ next }));
