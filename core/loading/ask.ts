import { emit } from '@/core/events';
import { isRecord } from '@/core/isRecord';
import { load, succeeded, type NextPage, type Request } from '@/core/server/request';
import { nextPath } from '@/core/server/url';
import { takeAnswer } from './ahead';
import { list, type Reader } from './read';

/** Thrown when the server says that there is no such thing. */
export class Missing extends Error {}

export interface Page<Item> {
  items: Item[];
  /** How many of the server's rows it stands for, with those that were left out. */
  rowCount: number;
  /** Path of the next page; "" on the last one. */
  next: string;
  meta: Record<string, unknown>;
}

/**
 * Loads what stands at an address; rejects unless the reply is a success and the reader can use it.
 */
export async function ask<Value>(at: Request | NextPage, read: Reader<Value>): Promise<Value> {
  const { status, data } = await ((!('next' in at) && takeAnswer(at)) || load(at));
  if (status === 404) throw new Missing();
  const value = succeeded(status) ? read(data) : undefined;
  if (value !== undefined) return value;
  // Which codes say that nobody is signed in depends on what was asked for. Those of a server in
  // trouble never do.
  const isInTrouble = status === 429 || status >= 500;
  const hasCode = isRecord(data) && typeof data.code === 'number';
  if (status === 401 || (hasCode && !isInTrouble)) emit('sessionDoubted');
  throw new Error(`no usable answer (${status})`);
}

export const readPage =
  <Item>(read: Reader<Item>): Reader<Page<Item>> =>
  (reply) => {
    if (!isRecord(reply) || !Array.isArray(reply.objects)) return undefined;
    const meta = isRecord(reply.meta) ? reply.meta : {};
    const { objects } = reply;
    return {
      items: list(read)(objects),
      rowCount: objects.length,
      next: nextPath(meta.next),
      meta,
    };
  };

const orNothing = <Value>(answer: Promise<Value>) => answer.catch(() => undefined);

/**
 * Loads a record for code that runs without a page (pages have `useRecord`); undefined on any
 * failure.
 */
export const loadRecord = <Value>(request: Request, read: Reader<Value>) =>
  orNothing(ask(request, read));

/**
 * Loads a page of a list for code that runs without a page (pages have `useList`); undefined on any
 * failure.
 */
export const loadPage = <Item>(at: Request | NextPage, read: Reader<Item>) =>
  orNothing(ask(at, readPage(read)));
