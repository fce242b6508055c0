import { files } from '@/core/device/files';
import { interval } from '@/core/device/interval';
import { player } from '@/core/device/player';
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

/**
 * A sound's address without its signature, which is another one in each answer. A query that
 * doesn't follow the name of a sound may be what names it, and stays.
 */
export const unsigned = (url: string) =>
  url.replace(/(\.(?:mp3|m4a|aac|wav|flac|ogg|opus))\?.*$/i, '$1');

function nameOf(url: string): string {
  const name = decodeURIComponent(unsigned(url)).split('/').at(-1)!;
  if (name === '' || name === '.' || name === '..') throw new Error('an address without a file');
  return name;
}

/** Moves a file to where its address looks for it. Until it is there, no address finds one. */
async function place(file: string, url: string) {
  const path = MusicCache.getCachePath(url);
  await files.delete(path);
  known = await sources.change((all) => ({ ...all, [nameOf(url)]: unsigned(url) }));
  await files.move(file, path);
}

/** Earlier versions kept the signature in a file's name, under which no new address finds it. */
async function renameSigned() {
  const isSigned = ([name, url]: [string, string]) => name !== nameOf(url);
  const signed = Object.entries(await sources.get()).filter(isSigned);
  if (signed.length === 0) return;
  // Each hearing had kept another copy. One of them stays.
  for (const [name, url] of new Map(signed.map((one) => [nameOf(one[1]), one])).values()) {
    const file = `${folder}/${name}`;
    if (await files.exists(file)) await place(file, url);
  }
  for (const [name] of signed) await files.delete(`${folder}/${name}`);
  known = await sources.change((all) =>
    Object.fromEntries(Object.entries(all).filter((one) => !isSigned(one))),
  );
}

/** What is to be loaded: the latest address of each sound, by the one without a signature. */
const waiting = new Map<string, string>();
const asking = new Set<string>();
/** The address without a signature of what is being loaded. */
let downloading = '';
let stopDownload = new AbortController();
let stopLoop = () => {};

const report = (error: Error) => console.warn('music cache:', error.name);

const listeners = new Set<(sound: string, path: string) => void>();

/** Whether the queue plays another track from the file that this one would replace. */
const isInUse = (path: string) => player.getQueue().some(({ url }) => url === `file://${path}`);

async function downloadNext() {
  const [next] = waiting;
  if (downloading || !next) return;
  const [sound, url] = next;
  waiting.delete(sound);
  const path = MusicCache.getCachePath(url);
  if (isInUse(path)) return;
  downloading = sound;
  stopDownload = new AbortController();
  const partial = `${path}.downloading`;
  try {
    await files.download(url, partial, undefined, stopDownload.signal);
    if (isInUse(path)) {
      await files.delete(partial);
      return;
    }
    await place(partial, url);
    for (const tell of listeners) tell(sound, path);
  } catch (error) {
    report(error as Error);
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
    const isOther = source !== undefined && source !== unsigned(url);
    return { exists: !isOther && (await files.exists(cachePath)), cachePath };
  },

  /** Queues a download, unless the file is there or on its way. */
  async addCacheSession(url: string) {
    const sound = unsigned(url);
    if (sound === downloading || asking.has(sound)) return;
    asking.add(sound);
    try {
      const { exists } = await MusicCache.hasCache(url);
      if (!exists && sound !== downloading) waiting.set(sound, url);
    } catch {
      // Addresses without a file name can't be kept.
    } finally {
      asking.delete(sound);
    }
  },

  /** Leaves the line to the music: what hasn't arrived yet is forgotten. */
  giveWay() {
    waiting.clear();
    stopDownload.abort();
  },

  /** Tells of each file as soon as it is there, by its address without the signature. */
  listen(listener: (sound: string, path: string) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  startCacheSessions() {
    MusicCache.stopCacheSessions();
    renameSigned().catch(report);
    stopLoop = interval.every(tickMs, () => void downloadNext());
  },

  stopCacheSessions: () => stopLoop(),

  getTotalCacheSize: () => folderSize(folder),

  /** Deletes every file but those named; true when all are gone. */
  clearCaches: (keep: readonly string[]) => clearFolder(folder, keep),
};
