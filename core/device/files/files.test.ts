import { beforeEach, describe, expect, it, vi } from 'vitest';

import { createMemoryStore } from './blobStore';
import { createFiles } from './browserFiles';
import type { Files } from './types';

const music = '/documents/cache/music';

describe('files in a browser', () => {
  let files: Files;
  beforeEach(() => {
    files = createFiles(async () => createMemoryStore());
  });

  it('lists a folder alone and deletes it with all below', async () => {
    await files.writeText(`${music}/夜 曲?%23.mp3`, 'abc');
    await files.writeText(`file://${music}/parts/b`, 'b');
    await files.writeText(`${music}2/c`, 'c');
    expect(await files.list(music)).toMatchObject([{ name: '夜 曲?%23.mp3', size: 3 }]);
    expect(await files.list('/nowhere')).toEqual([]);

    await files.delete(music);
    expect(await files.exists(`${music}/parts/b`)).toBe(false);
    expect(await files.readText(`${music}2/c`)).toBe('c');
  });

  it('moves over an older file and keeps bytes as they are', async () => {
    await files.writeText('/new', 'old');
    await files.writeBase64('/part', 'AAEC/w==');
    await files.move('/part', '/new');
    expect(await files.exists('/part')).toBe(false);
    expect(await files.readBase64('/new')).toBe('AAEC/w==');
    await expect(files.readText('/part')).rejects.toThrow();
  });

  it('leaves a whole download or none', async () => {
    const progress = vi.fn();
    vi.stubGlobal('fetch', async (address: string) =>
      address === '/good'
        ? new Response('sound', { headers: { 'Content-Length': '5' } })
        : new Response('gone', { status: 404 }),
    );
    await files.download('/good', `${music}/a`, progress);
    expect(await files.readText(`${music}/a`)).toBe('sound');
    expect(progress).toHaveBeenLastCalledWith(5, 5);
    await expect(files.download('/bad', `${music}/b`)).rejects.toThrow('404');
    expect(await files.exists(`${music}/b`)).toBe(false);
    vi.unstubAllGlobals();
  });

  it('gives a file one address until the file changes', async () => {
    await files.writeText('/a', '1');
    const address = await files.toShowable('file:///a');
    expect(await files.toPlayable('file:///a')).toBe(address);
    await files.writeText('/a', '2');
    expect(await files.toShowable('file:///a')).not.toBe(address);
    expect(await files.toShowable('https://corvala.example/a')).toBe('https://corvala.example/a');
  });
});
