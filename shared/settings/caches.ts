import { clearAllCache, getTotalCacheSize } from '@/core/server/replyCache';
import { MusicCache } from '@/core/server/musicCache';
import { getState } from '@/core/state';
import type { PlaylistEntry } from '@/core/state/records';

const MB = 1024 * 1024;

/** In megabytes, or from 500 of them on in gigabytes where that is wanted. */
export function formatSize(bytes: number, hasGigabytes: boolean): string {
  const size = bytes / MB;
  return hasGigabytes && size >= 500 ? `${(size / 1024).toFixed(2)}GB` : `${size.toFixed(2)}MB`;
}

/** The names that the files of these entries have in the cache, or would have. */
export const filesOf = (playlist: readonly Pick<PlaylistEntry, 'url'>[]) =>
  playlist.flatMap(({ url }) => {
    try {
      return [MusicCache.getCachePath(url).split('/').at(-1)!];
    } catch {
      // Such an address has no file.
      return [];
    }
  });

export interface Cache {
  /** In bytes. */
  measure: () => Promise<number>;
  /** True when everything went that may go. */
  clear: () => Promise<boolean>;
}

export const caches = {
  /** What is in the playlist stays, so that it plays on. */
  music: {
    measure: MusicCache.getTotalCacheSize,
    clear: () => MusicCache.clearCaches(filesOf(getState().playlist)),
  },
  data: { measure: getTotalCacheSize, clear: clearAllCache },
} satisfies Record<string, Cache>;
