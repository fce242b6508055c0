import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { SharedObject } from './objects.mjs';

/** What Android refuses in the address of a download, unlike browsers and iPhones. */
const unescaped = /[\s"<>\\^`{|}[\]]|%(?![\da-f]{2})/i;

/** iPhones escape a path or query as a whole as soon as one of its signs may not stand there. */
const escapedAnew = (address) =>
  address.replace(/[^?]+/g, (part) =>
    unescaped.test(part) || /[^!-~]/.test(part) ? part.replaceAll('%', '%25') : part,
  );

export function createFiles({ home, os, ask, checkAddress }) {
  const at = (address) => fileURLToPath(address);
  class Entry extends SharedObject {
    constructor(uri) {
      super();
      this.uri = uri;
    }
    validatePath() {
      at(this.uri);
    }
    get exists() {
      return existsSync(at(this.uri));
    }
    delete() {
      rmSync(at(this.uri), { recursive: true });
    }
    async move(to) {
      renameSync(at(this.uri), at(to.uri));
    }
  }
  class FileSystemFile extends Entry {
    get size() {
      return statSync(at(this.uri)).size;
    }
    async text() {
      return readFileSync(at(this.uri), 'utf8');
    }
    async base64() {
      return readFileSync(at(this.uri), 'base64');
    }
    write(content, { encoding = 'utf8' } = {}) {
      writeFileSync(at(this.uri), content, encoding);
    }
  }
  class FileSystemDirectory extends Entry {
    create() {
      mkdirSync(at(this.uri), { recursive: true });
    }
    listAsRecords() {
      return readdirSync(at(this.uri), { withFileTypes: true }).map((entry) => ({
        uri: pathToFileURL(join(at(this.uri), entry.name)).href,
        isDirectory: entry.isDirectory(),
      }));
    }
  }
  const folder = (name) => `${pathToFileURL(join(home, name)).href}/`;
  return {
    FileSystemFile,
    FileSystemDirectory,
    ...Object.fromEntries(
      ['FileSystemUploadTask', 'FileSystemDownloadTask', 'FileSystemWatcher'].map((name) => [
        name,
        SharedObject,
      ]),
    ),
    documentDirectory: folder('documents'),
    cacheDirectory: folder('cache'),
    async downloadFileAsync(address, to) {
      checkAddress(address);
      if (os === 'android' && unescaped.test(address)) throw new Error('Illegal character');
      const reply = await ask(os === 'ios' ? escapedAnew(address) : address, {});
      if (!reply.ok) throw new Error(`The server answered ${reply.status}`);
      writeFileSync(at(to.uri), Buffer.from(await reply.arrayBuffer()));
      return { uri: to.uri };
    },
  };
}
