import { files } from '@/core/device/files';
import { interval } from '@/core/device/interval';
import { isRecord } from '@/core/isRecord';
import { keep } from '@/core/state/keep';
import { clearFolder, folderSize } from './cacheFolder';

const folder = `${files.documents}/cache/music`;
const tickMs = 2500;

/** The address that each file came from, as two addresses may end in the same file name. */
const sources = keep<Record<string, string>>('@system:musicCacheSources', {
  read: (value) => (isRecord(value) ? (value as Record<string, string>) : undefined),
  first: {},
});
/** The table of `sources` in memory, as every track of a list asks for it. */
let known: Record<string, string> | undefined;

async function rememberSource(name: string, url: string) {
  known = await sources.change((all) => ({ ...all, [name]: url }));
}

function nameOf(url: string): string {
  const name = decodeURIComponent(url).split('/').at(-1)!;
  if (name === '' || name === '.' || name === '..') throw new Error('an address without a file');
  return name;
}

const waiting: string[] = [];
const asking = new Set<string>();
let downloading = '';
let stopLoop = () => {};

const listeners = new Set<(url: string, path: string) => void>();

async function downloadNext() {
  const url = downloading ? undefined : waiting.shift();
  if (!url) return;
  downloading = url;
  try {
    const path = MusicCache.getCachePath(url);
    const partial = `${path}.downloading`;
    await files.download(url, partial);
    await files.move(partial, path);
    await rememberSource(nameOf(url), url);
    for (const tell of listeners) tell(url, path);
  } catch (error) {
    console.warn('music cache:', (error as Error).name);
  } finally {
    downloading = '';
  }
}

/** Audio files that were heard once, kept to be played from the device the next time. */
export const MusicCache = {
  getCachePath: (url: string) => `${folder}/${nameOf(url)}`,

  async hasCache(url: string): Promise<{ exists: boolean; cachePath: string }> {
    const cachePath = MusicCache.getCachePath(url);
    known ??= await sources.get();
    const source = known[nameOf(url)];
    const isOther = source !== undefined && source !== url;
    return { exists: !isOther && (await files.exists(cachePath)), cachePath };
  },

  /** Queues a download, unless the file is there or on its way. */
  async addCacheSession(url: string) {
    if (url === downloading || waiting.includes(url) || asking.has(url)) return;
    asking.add(url);
    try {
      const { exists } = await MusicCache.hasCache(url);
      if (!exists && url !== downloading) waiting.push(url);
    } catch {
      // Addresses without a file name can't be kept.
    } finally {
      asking.delete(url);
    }
  },

  /** Tells of each file as soon as it is there. */
  listen(listener: (url: string, path: string) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  startCacheSessions() {
    MusicCache.stopCacheSessions();
    stopLoop = interval.every(tickMs, () => void downloadNext());
  },

  stopCacheSessions: () => stopLoop(),

  getTotalCacheSize: () => folderSize(folder),

  /** Deletes every file but those named; true when all are gone. */
  clearCaches: (keep: readonly string[]) => clearFolder(folder, keep),
};
