import { beforeEach, expect, it, vi } from 'vitest';
import { files } from '@/core/device/files';
import { interval } from '@/core/device/interval';
import { keyValue } from '@/core/device/keyValue';
import { player } from '@/core/device/player';
import { MusicCache } from './musicCache';

const stored = new Map<string, string>();
let release: () => void;

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  vi.spyOn(files, 'download').mockImplementation(async (url, path, _onProgress, signal) => {
    await new Promise<void>((resolve, reject) => {
      release = resolve;
      signal?.addEventListener('abort', reject);
    });
    if (url.includes('missing')) throw new Error('404');
    await files.writeText(path, 'sound');
  });
  await MusicCache.clearCaches([]);
  MusicCache.startCacheSessions();
});

const tick = () => vi.advanceTimersByTimeAsync(2500);
const has = async (url: string) => (await MusicCache.hasCache(url)).exists;
const rain = 'https://a.example/rain/01.mp3';

it('downloads queued files one at a time, each once', async () => {
  const wind = 'https://a.example/wind/02.mp3';
  await Promise.all([rain, rain, wind].map(MusicCache.addCacheSession));
  await tick();
  await MusicCache.addCacheSession(rain);
  await tick();
  expect(files.download).toHaveBeenCalledTimes(1);
  expect(await has(rain)).toBe(false);
  release();
  await tick();
  expect(await has(rain)).toBe(true);
  release();
  await tick();
  await tick();
  expect(await has(wind)).toBe(true);
  expect(files.download).toHaveBeenCalledTimes(2);
});

it('downloads on while the device is locked, when only the sound still runs', async () => {
  await MusicCache.addCacheSession(rain);
  vi.setSystemTime(Date.now() + 2500);
  interval.catchUp();
  await vi.advanceTimersByTimeAsync(0);
  release();
  await vi.advanceTimersByTimeAsync(0);
  expect(await has(rain)).toBe(true);
});

it('never plays one track for another that has the same file name', async () => {
  await MusicCache.addCacheSession(rain);
  await tick();
  release();
  await tick();
  expect(await has('https://a.example/wind/01.mp3')).toBe(false);
  expect(await has(rain)).toBe(true);
});

it('leaves a file alone from which the queue has begun to play another track', async () => {
  await MusicCache.addCacheSession(rain);
  await tick();
  release();
  await tick();
  const queue = vi.spyOn(player, 'getQueue').mockReturnValue([]);
  const wind = 'https://a.example/wind/01.mp3';
  await MusicCache.addCacheSession(wind);
  await tick();
  const url = `file://${MusicCache.getCachePath(rain)}`;
  queue.mockReturnValue([
    { id: '0', url, title: '', artist: '', album: '', artwork: '', duration: 9 },
  ]);
  release();
  await tick();
  expect([await has(rain), await has(wind)]).toEqual([true, false]);
});

it('knows a sound again whose address is signed anew, and loads it once', async () => {
  await Promise.all([1, 2].map((sign) => MusicCache.addCacheSession(`${rain}?sign=${sign}/=`)));
  await tick();
  release();
  await tick();
  await tick();
  expect(files.download).toHaveBeenCalledTimes(1);
  expect([await has(`${rain}?sign=3`), await has(rain)]).toEqual([true, true]);
  expect(await has('https://a.example/wind/01.mp3?sign=3')).toBe(false);
});

it('tells sounds apart that only a query names', async () => {
  const [first, second] = [1, 2].map((id) => `https://a.example/sound?id=${id}`);
  await MusicCache.addCacheSession(first!);
  await tick();
  release();
  await tick();
  expect([await has(first!), await has(second!)]).toEqual([true, false]);
});

it('plays on what an earlier version kept under signed names, and drops its copies', async () => {
  const folder = MusicCache.getCachePath(rain).replace('01.mp3', '');
  const table = [1, 2].map((sign) => [`01.mp3?sign=${sign}`, `${rain}?sign=${sign}`] as const);
  for (const [name] of table) await files.writeText(folder + name, 'sound');
  stored.set('@system:musicCacheSources', JSON.stringify(Object.fromEntries(table)));
  MusicCache.startCacheSessions();
  await tick();
  expect(await has(`${rain}?sign=3`)).toBe(true);
  expect(await files.list(folder.slice(0, -1))).toHaveLength(1);
});

it('forgets what is on its way when the music needs the line', async () => {
  await MusicCache.addCacheSession(rain);
  await tick();
  await MusicCache.addCacheSession('https://a.example/wind/02.mp3');
  MusicCache.giveWay();
  await tick();
  expect(files.download).toHaveBeenCalledTimes(1);
  expect(await has(rain)).toBe(false);
  await MusicCache.addCacheSession(rain);
  await tick();
  release();
  await tick();
  expect(await has(rain)).toBe(true);
});

it('leaves nothing of a download that failed', async () => {
  const url = 'https://a.example/missing.mp3';
  await MusicCache.addCacheSession(url);
  await tick();
  release();
  await tick();
  expect(await has(url)).toBe(false);
  expect(await MusicCache.getTotalCacheSize()).toBe(0);
});

it('waits while it is stopped, and keeps what clearing spares', async () => {
  MusicCache.stopCacheSessions();
  await MusicCache.addCacheSession(rain);
  await tick();
  expect(files.download).not.toHaveBeenCalled();
  MusicCache.startCacheSessions();
  MusicCache.startCacheSessions();
  await tick();
  release();
  await tick();
  expect(await MusicCache.clearCaches(['01.mp3'])).toBe(true);
  expect(await has(rain)).toBe(true);
});

it.each(['https://a.example/%E0%A4%A.mp3', 'https://a.example/', 'https://a.example/%2E%2E'])(
  'has no place for %s',
  async (url) => {
    await expect(MusicCache.hasCache(url)).rejects.toThrow();
    await MusicCache.addCacheSession(url);
    await tick();
    expect(files.download).not.toHaveBeenCalled();
  },
);
