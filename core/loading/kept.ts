import { deleteCache, readJsonCache, writeJsonCache } from '@/core/server/replyCache';
import type { Request } from '@/core/server/request';
import { buildPath } from '@/core/server/url';
import { getState } from '@/core/state';

/**
 * Where a reply is kept for the next visit of the same user; signed-out visits have a place of
 * their own.
 */
function addressOf(request: Request, userId: number) {
  const { host, version } = getState();
  const user = userId < 0 ? '' : `${userId}@`;
  return host.replace(/^(https?:\/\/)?/, `$&${user}`) + buildPath(request, version);
}

const report = (error: Error) => console.warn('reply cache:', error.name);

/** Replies of the last visit, shown until the server answers. */
export const kept = {
  read: (request: Request, userId: number) => readJsonCache(addressOf(request, userId)),
  write(request: Request, userId: number, reply: object) {
    writeJsonCache(addressOf(request, userId), reply).catch(report);
  },
  drop(request: Request, userId: number) {
    deleteCache(addressOf(request, userId)).catch(report);
  },
};
