import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { text, type Reply } from './reply';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.wasm': 'application/wasm',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
};
const COMPRESSED = new Set([
  '.html',
  '.js',
  '.css',
  '.json',
  '.map',
  '.svg',
  '.txt',
  '.webmanifest',
  '.wasm',
  '.ttf',
]);
const HASHED = /[.-][0-9a-f]{16,}\.\w+$/;

type File = { modified: number; data: Buffer; tag: string; encoded: Map<string, Promise<Buffer>> };

async function compress(data: Buffer, encoding: 'br' | 'gzip') {
  if (encoding === 'gzip') return promisify(gzip)(data);
  return promisify(brotliCompress)(data, {
    params: {
      [constants.BROTLI_PARAM_QUALITY]: 6,
      [constants.BROTLI_PARAM_SIZE_HINT]: data.length,
    },
  });
}

/**
 * Serves a built browser app. Files with a hash in their name may be kept for ever; every path that
 * is no file opens the app itself, which reads its address. Compressed forms are made once each.
 */
export function createStaticFiles(appFolder: string) {
  const folder = resolve(appFolder);
  const files = new Map<string, File>();

  async function load(path: string): Promise<File | null> {
    try {
      const info = await stat(path);
      if (!info.isFile()) return null;
      const known = files.get(path);
      if (known?.modified === info.mtimeMs) return known;
      const data = await readFile(path);
      const tag = createHash('sha1').update(data).digest('base64url');
      const file = { modified: info.mtimeMs, data, tag, encoded: new Map() };
      files.set(path, file);
      return file;
    } catch (error) {
      const code = (error as NodeJS.ErrnoException).code;
      if (code === 'ENOENT' || code === 'ENOTDIR') return null;
      throw error;
    }
  }

  async function serve(
    path: string,
    file: File,
    headers: NodeJS.Dict<string | string[]>,
  ): Promise<Reply> {
    const extension = extname(path);
    const accepted = String(headers['accept-encoding'] ?? '');
    const encoding = !COMPRESSED.has(extension)
      ? null
      : /\bbr\b/.test(accepted)
        ? 'br'
        : /\bgzip\b/.test(accepted)
          ? 'gzip'
          : null;
    const tag = `"${file.tag}${encoding ? `-${encoding}` : ''}"`;
    const head = {
      'Content-Type': TYPES[extension] ?? 'application/octet-stream',
      'Cache-Control': HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ETag: tag,
      Vary: 'Accept-Encoding',
    };
    if (headers['if-none-match'] === tag) return { status: 304, headers: head, body: null };
    if (!encoding) return { status: 200, headers: head, body: file.data };
    let encoded = file.encoded.get(encoding);
    if (!encoded) {
      encoded = compress(file.data, encoding);
      file.encoded.set(encoding, encoded);
    }
    return { status: 200, headers: { ...head, 'Content-Encoding': encoding }, body: await encoded };
  }

  return async function answer(
    path: string,
    headers: NodeJS.Dict<string | string[]>,
  ): Promise<Reply> {
    let wanted: string;
    try {
      wanted = join(folder, decodeURIComponent(path));
    } catch {
      return text('Bad path', 400);
    }
    const inside = wanted.startsWith(folder + sep) && !wanted.includes('\0');
    const file = inside ? await load(wanted) : null;
    if (file) return serve(wanted, file, headers);

    const isPage = extname(path) === '' || String(headers.accept ?? '').includes('text/html');
    const start = join(folder, 'index.html');
    const index = isPage ? await load(start) : null;
    if (index) return serve(start, index, headers);
    return isPage
      ? text('The browser app has not been built yet: run "npm start".', 503)
      : text('Not found', 404);
  };
}
