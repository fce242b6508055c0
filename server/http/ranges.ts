import { setImmediate as nextTurn } from 'node:timers/promises';
import { KEPT, type Reply } from './reply';

/** A file that can be read in pieces; `end` is exclusive. */
type ByteSource = {
  type: string;
  size: number;
  read(start: number, end: number): Uint8Array | Promise<Uint8Array>;
};

export type Range = { start: number; end: number };

/**
 * Reads a Range header for a file of `size` bytes. `null` means the whole file (no header, another
 * unit, several ranges or nonsense, which a server may ignore), `unsatisfiable` a range past the end.
 */
export function parseRange(
  header: string | undefined,
  size: number,
): Range | null | 'unsatisfiable' {
  const match = /^bytes=(\d*)-(\d*)$/.exec(header?.trim() ?? '');
  if (!match || (match[1] === '' && match[2] === '')) return null;
  const [, first = '', last = ''] = match;
  if (first === '') {
    const length = Number(last);
    return length === 0 || size === 0
      ? 'unsatisfiable'
      : { start: Math.max(0, size - length), end: size };
  }
  const start = Number(first);
  if (last !== '' && Number(last) < start) return null;
  if (start >= size) return 'unsatisfiable';
  return { start, end: last === '' ? size : Math.min(size, Number(last) + 1) };
}

const CHUNK = 64 * 1024;

/**
 * Reads a file piece by piece, as making it may take work: other requests get their turn in
 * between.
 */
async function* chunks(source: ByteSource, { start, end }: Range) {
  for (let at = start; at < end; at += CHUNK) {
    yield await source.read(at, Math.min(end, at + CHUNK));
    await nextTurn();
  }
}

/** Serves a file with byte ranges, so that a player can seek in it. */
export function serveRanges(source: ByteSource, rangeHeader: string | undefined): Reply {
  const range = parseRange(rangeHeader, source.size);
  const common = { 'Content-Type': source.type, 'Accept-Ranges': 'bytes', ...KEPT };
  if (range === 'unsatisfiable') {
    return {
      status: 416,
      headers: {
        'Content-Range': `bytes */${source.size}`,
        'Accept-Ranges': 'bytes',
        'Content-Length': 0,
      },
      body: null,
    };
  }
  const { start, end } = range ?? { start: 0, end: source.size };
  return {
    status: range ? 206 : 200,
    headers: {
      ...common,
      'Content-Length': end - start,
      ...(range && { 'Content-Range': `bytes ${start}-${end - 1}/${source.size}` }),
    },
    body: chunks(source, { start, end }),
  };
}
