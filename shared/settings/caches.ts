import { clearAllCache, getTotalCacheSize } from '@/core/server/replyCache';
import { MusicCache } from '@/core/server/musicCache';
import { getState } from '@/core/state';
import type { PlaylistEntry } from '@/core/state/records';

const MB = 1024 * 1024;

/** Writes a size in megabytes, and with `hasGigabytes` in gigabytes from 500 megabytes on. */
export function formatSize(bytes: number, hasGigabytes: boolean): string {
  const size = bytes / MB;
  return hasGigabytes && size >= 500 ? `${(size / 1024).toFixed(2)}GB` : `${size.toFixed(2)}MB`;
}

/** Names that the files of these entries have in the cache, if they are there. */
export const filesOf = (playlist: readonly Pick<PlaylistEntry, 'url'>[]) =>
  playlist.flatMap(({ url }) => {
    try {
      return [MusicCache.getCachePath(url).split('/').at(-1)!];
    } catch {
      // An address without a file name has no file.
      return [];
    }
  });

export interface Cache {
  /** Size of the cache in bytes. */
  measure: () => Promise<number>;
  /** Empties the cache; true when all went well. */
  clear: () => Promise<boolean>;
}

export const caches = {
  /** Keeps the files of the present playlist, so that it plays on. */
  music: {
    measure: MusicCache.getTotalCacheSize,
    clear: () => MusicCache.clearCaches(filesOf(getState().playlist)),
  },
  data: { measure: getTotalCacheSize, clear: clearAllCache },
} satisfies Record<string, Cache>;
