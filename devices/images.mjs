import { existsSync, readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { root } from '../scripts/run.mjs';

/** Android names the app's own pictures after their whole path, and drops most signs of it. */
function nameForAndroid(path) {
  const name = path
    .replace(/\.\w+$/, '')
    .toLowerCase()
    .replaceAll('/', '_');
  return name.replace(/[^a-z0-9_]/g, '');
}
let names;
function findOwn(name) {
  names ??= new Map(
    readdirSync(`${root}/assets`, { recursive: true }).map((file) => [
      nameForAndroid(`assets/${file}`),
      `assets/${file}`,
    ]),
  );
  return names.get(name);
}

/** Reads width and height from the first bytes of a picture. */
export function sizeOf(bytes) {
  const text = bytes.toString('latin1', 0, 2000);
  if (text.startsWith('\x89PNG')) {
    return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
  }
  if (text.startsWith('GIF')) {
    return { width: bytes.readUInt16LE(6), height: bytes.readUInt16LE(8) };
  }
  if (text.startsWith('RIFF')) {
    const kind = text.slice(12, 16);
    if (kind === 'VP8X') {
      return { width: bytes.readUIntLE(24, 3) + 1, height: bytes.readUIntLE(27, 3) + 1 };
    }
    if (kind === 'VP8L') {
      const bits = bytes.readUInt32LE(21);
      return { width: (bits & 0x3fff) + 1, height: ((bits >> 14) & 0x3fff) + 1 };
    }
    return { width: bytes.readUInt16LE(26) & 0x3fff, height: bytes.readUInt16LE(28) & 0x3fff };
  }
  if (text.startsWith('\xff\xd8')) {
    for (let at = 2; at < bytes.length; at += 2 + bytes.readUInt16BE(at + 2)) {
      const isFrame = bytes[at + 1] >= 0xc0 && bytes[at + 1] <= 0xc3;
      if (isFrame) return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
    }
  }
  const [tag = ''] = text.match(/<svg[^>]*>/) ?? [];
  const [, , width, height] = tag.match(/viewBox="([^"]*)"/)?.[1].split(/[\s,]+/) ?? [];
  const given = (name) => parseFloat(tag.match(new RegExp(`\\s${name}="([\\d.]+)`))?.[1]);
  if (!tag) throw new Error('This is no picture.');
  return { width: given('width') || Number(width), height: given('height') || Number(height) };
}

/** The pictures that the app shows: its own, and those of the stand-in server. */
export function createImages(platform, checkAddress) {
  /** Where a browser finds the picture. */
  function addressOf(uri) {
    const { protocol, pathname } = new URL(uri);
    if (protocol === 'data:') return uri;
    if (protocol !== 'file:') return uri.replace(new URL(uri).origin, platform);
    if (existsSync(fileURLToPath(uri))) return uri;
    const android = pathname.match(/^\/(?:raw|drawable[^/]*)\/([^.]+)/);
    const own = android ? findOwn(android[1]) : decodeURI(pathname).replace('/assets/', '');
    return pathToFileURL(`${root}/${own}`).href;
  }
  const sizes = new Map();
  async function read(address) {
    if (address.startsWith('file:')) return sizeOf(await readFile(fileURLToPath(address)));
    const reply = await fetch(address);
    if (!reply.ok) throw new Error(`The server answered ${reply.status}`);
    return sizeOf(Buffer.from(await reply.arrayBuffer()));
  }
  return {
    addressOf,
    /** Its size in pixels; fails where a device could show none. */
    measure(uri) {
      checkAddress(uri);
      if (!sizes.has(uri)) sizes.set(uri, (async () => read(addressOf(uri)))());
      return sizes.get(uri);
    },
  };
}
