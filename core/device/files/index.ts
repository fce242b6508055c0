import { Directory, File, Paths } from 'expo-file-system';

import { encrypted } from '../encrypted';
import { documents, folderPath, toUri } from './address';
import type { Files } from './types';

export type * from './types';

const fileAt = (path: string) => new File(toUri(path));

/** The file at `path` with its folder made, ready to be written. */
function newFileAt(path: string): File {
  const file = fileAt(path);
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  return file;
}

/**
 * Escapes all signs that may not stand in an address: Android would refuse it, and iPhones would
 * escape the rest once more. Those that are escaped stay so.
 */
const escaped = (address: string) =>
  address.replace(/[^!-~]+|["<>\\^`{|}[\]]|%(?![\dA-Fa-f]{2})/g, encodeURIComponent);

const toAddress = async (url: string) => (url.startsWith('file://') ? toUri(url) : url);

export const files: Files = {
  documents,
  cache: folderPath(Paths.cache),

  exists: async (path) => fileAt(path).exists,
  async list(path) {
    const folder = new Directory(toUri(path));
    if (!folder.exists) return [];
    const entries = folder.list().filter((entry) => entry instanceof File);
    return entries.map((file) => ({
      name: file.name,
      size: file.size,
      modified: file.lastModified ?? 0,
    }));
  },
  readText: async (path) => fileAt(path).text(),
  readBase64: async (path) => fileAt(path).base64(),
  writeText: async (path, text) => newFileAt(path).write(text),
  writeBase64: async (path, base64) => newFileAt(path).write(base64, { encoding: 'base64' }),
  async move(from, to) {
    const target = newFileAt(to);
    if (target.exists) target.delete();
    await fileAt(from).move(target);
  },
  async delete(path) {
    const file = fileAt(path);
    const folder = new Directory(toUri(path));
    if (file.exists) file.delete();
    else if (folder.exists) folder.delete();
  },
  async download(address, path, onProgress, signal) {
    const target = newFileAt(path);
    try {
      await File.downloadFileAsync(escaped(encrypted(address)), target, {
        idempotent: true,
        signal,
        onProgress: onProgress && ((now) => onProgress(now.bytesWritten, now.totalBytes)),
      });
    } catch (error) {
      await files.delete(path);
      throw error;
    }
  },

  toPlayable: toAddress,
  toShowable: toAddress,
};
