import type { IncomingMessage, ServerResponse } from 'node:http';
import { spreadOpacity } from '@/assets/drawings/spreadOpacity.mjs';

export type Body = string | Uint8Array | AsyncIterable<Uint8Array> | null;

/** What a request is answered with. Everything the server sends goes out through `deliver`. */
export type Reply = {
  status: number;
  headers: Record<string, string | number | string[]>;
  body: Body;
};

/** For media, which never change under their address. */
export const KEPT = { 'Cache-Control': 'public, max-age=86400' };

export function json(value: unknown, status = 200, headers: Reply['headers'] = {}): Reply {
  return {
    status,
    headers: {
      'Content-Type': 'application/json; charset=utf-8',
      'Cache-Control': 'no-store',
      ...headers,
    },
    body: JSON.stringify(value),
  };
}

export function text(value: string, status = 200, headers: Reply['headers'] = {}): Reply {
  return {
    status,
    headers: { 'Content-Type': 'text/plain; charset=utf-8', ...headers },
    body: value,
  };
}

/** Answers with a drawing that is always the same for its address. */
export const svg = (drawing: string): Reply => ({
  status: 200,
  headers: { 'Content-Type': 'image/svg+xml', ...KEPT },
  body: spreadOpacity(drawing),
});

export const noContent: Reply = { status: 204, headers: {}, body: null };

/** Writes a reply; to a HEAD request the same head without the body. */
export async function deliver(request: IncomingMessage, response: ServerResponse, reply: Reply) {
  const { status, headers, body } = reply;
  const whole =
    typeof body === 'string' ? Buffer.from(body) : body instanceof Uint8Array ? body : null;
  const hasLength = whole !== null && status !== 204 && status !== 304;
  response.writeHead(
    status,
    hasLength ? { 'Content-Length': whole.byteLength, ...headers } : headers,
  );
  if (request.method === 'HEAD' || body === null) {
    response.end();
    return;
  }
  if (whole) {
    response.end(whole);
    return;
  }
  for await (const chunk of body as AsyncIterable<Uint8Array>) {
    if (response.destroyed) return;
    if (!response.write(chunk)) {
      await new Promise<void>((resolve) => {
        const settle = () => {
          response.off('drain', settle);
          response.off('close', settle);
          resolve();
        };
        response.on('drain', settle);
        response.on('close', settle);
      });
    }
  }
  response.end();
}
