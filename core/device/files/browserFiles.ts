import { encrypted } from '../encrypted';
import type { BlobStore } from './blobStore';
import { toPath } from './paths';
import type { Files } from './types';

async function toBase64(content: Blob): Promise<string> {
  const bytes = new Uint8Array(await content.arrayBuffer());
  let text = '';
  for (const byte of bytes) text += String.fromCharCode(byte);
  return btoa(text);
}

const fromBase64 = (base64: string) =>
  new Blob([Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))]);

/** Reads a reply to its end, telling how far it is. */
async function readAll(
  reply: Response,
  onProgress: (received: number, total: number) => void,
): Promise<Blob> {
  const total = Number(reply.headers.get('Content-Length')) || -1;
  const reader = reply.body?.getReader();
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  for (;;) {
    const part = await reader?.read();
    if (!part?.value) break;
    parts.push(part.value);
    received += part.value.length;
    onProgress(received, total);
  }
  return new Blob(parts, { type: reply.headers.get('Content-Type') ?? '' });
}

/** The file system that a browser lacks, on top of a store of contents by path. */
export function createFiles(openStore: () => Promise<BlobStore>): Files {
  let opening: Promise<BlobStore> | undefined;
  const store = () => (opening ??= openStore());
  /** One address per file, for as long as the file stays what it is. */
  const addresses = new Map<string, string>();

  function forgetAddress(path: string) {
    const address = addresses.get(path);
    if (address) URL.revokeObjectURL(address);
    addresses.delete(path);
  }

  async function read(path: string): Promise<Blob> {
    const content = await (await store()).get(toPath(path));
    if (!content) throw new Error('There is no such file');
    return content;
  }

  async function write(path: string, content: Blob) {
    // A file keeps its time, which mere contents don't have.
    await (await store()).set(toPath(path), new File([content], '', { type: content.type }));
    forgetAddress(toPath(path));
  }

  async function remove(path: string) {
    await (await store()).remove(path);
    forgetAddress(path);
  }

  async function toAddress(url: string): Promise<string> {
    if (!url.startsWith('file://')) return url;
    const path = toPath(url);
    const content = await read(path);
    const address = addresses.get(path) ?? URL.createObjectURL(content);
    addresses.set(path, address);
    return address;
  }

  const files: Files = {
    documents: '/documents',
    cache: '/cache',

    exists: async (path) => (await (await store()).get(toPath(path))) !== undefined,
    async list(folder) {
      const start = `${toPath(folder)}/`;
      const paths = await (await store()).paths(start);
      const names = paths.map((path) => path.slice(start.length)).filter((at) => !at.includes('/'));
      return Promise.all(
        names.map(async (name) => {
          const content = await read(start + name);
          const modified = content instanceof File ? content.lastModified : 0;
          return { name, size: content.size, modified };
        }),
      );
    },
    readText: async (path) => (await read(path)).text(),
    readBase64: async (path) => toBase64(await read(path)),
    writeText: (path, text) => write(path, new Blob([text])),
    writeBase64: (path, base64) => write(path, fromBase64(base64)),
    async move(from, to) {
      await write(to, await read(from));
      await remove(toPath(from));
    },
    async delete(path) {
      const below = await (await store()).paths(`${toPath(path)}/`);
      await Promise.all([toPath(path), ...below].map(remove));
    },
    async download(address, path, onProgress = () => {}, signal) {
      const reply = await fetch(encrypted(address), { signal });
      if (!reply.ok) throw new Error(`The server answered ${reply.status}`);
      await write(path, await readAll(reply, onProgress));
    },

    toPlayable: toAddress,
    toShowable: toAddress,
  };
  return files;
}
