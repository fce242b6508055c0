import { mkdtempSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { get } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, describe, expect, test } from 'vitest';
import { useServer } from '../testing';
import { parseRange } from './ranges';

const around = mkdtempSync(join(tmpdir(), 'corvala-'));
const folder = join(around, 'site');
const script = 'console.log("hello");'.repeat(100);
mkdirSync(join(folder, 'app'), { recursive: true });
writeFileSync(join(folder, 'index.html'), '<title>Corvala</title>');
writeFileSync(join(folder, 'app', 'entry-0123456789abcdef0123.js'), script);
writeFileSync(join(around, 'outside.txt'), 'outside');
afterAll(() => rmSync(around, { recursive: true }));

const { url, client, develop } = useServer({ appFolder: `${folder}/`, hasPlainSound: true });

test.each([
  [undefined, null],
  ['bytes=0-', { start: 0, end: 100 }],
  ['bytes=10-19', { start: 10, end: 20 }],
  ['bytes=90-500', { start: 90, end: 100 }],
  ['bytes=-10', { start: 90, end: 100 }],
  ['bytes=-500', { start: 0, end: 100 }],
  ['bytes=100-', 'unsatisfiable'],
  ['bytes=-0', 'unsatisfiable'],
  ['bytes=20-10', null],
  ['bytes=0-1,5-6', null],
  ['items=0-1', null],
])('the range %j of 100 bytes is %j', (header, expected) => {
  expect(parseRange(header, 100)).toEqual(expected);
});

describe('audio', () => {
  const findAddress = async () => (await client()('GET', 'album/12/')).audios[0].mp3_url as string;

  test('gives the same bytes in parts as whole', async () => {
    const address = await findAddress();
    const whole = new Uint8Array(await (await fetch(address)).arrayBuffer());
    const reply = await fetch(address, { headers: { Range: 'bytes=300001-900000' } });
    expect(reply.status).toBe(206);
    expect(reply.headers.get('content-range')).toBe(`bytes 300001-900000/${whole.length}`);
    const part = Buffer.from(await reply.arrayBuffer());
    expect(part.equals(whole.subarray(300_001, 900_001))).toBe(true);
  });

  test('tells its size to HEAD and past its end', async () => {
    const address = await findAddress();
    const head = await fetch(address, { method: 'HEAD' });
    const size = head.headers.get('content-length');
    expect([head.status, Number(size) > 1_000_000]).toEqual([200, true]);
    const past = await fetch(address, { headers: { Range: `bytes=${size}-` } });
    expect([past.status, past.headers.get('content-range')]).toEqual([416, `bytes */${size}`]);
  });

  test('is given for its latest address, once the earlier ones have run out', async () => {
    const statusOf = async (one: string) => (await fetch(one, { method: 'HEAD' })).status;
    const address = await findAddress();
    expect(address).toContain('/12/01.wav?');
    expect(await statusOf(address)).toBe(200);
    await develop('DELETE', 'signatures');
    const addresses = [address, address.replace(/\?.*/, ''), await findAddress()];
    expect(await Promise.all(addresses.map(statusOf))).toEqual([403, 403, 200]);
  });
});

test.each(['pictures/buyer/1', 'skins/snow_lantern/page'])(
  'the picture %s leaves opacity to its paints, as older iPhones may crash otherwise',
  async (name) => {
    const drawing = await (await fetch(`${url()}/media/${name}.svg`)).text();
    expect(drawing).toContain('fill-opacity');
    expect(drawing).not.toContain(' opacity=');
  },
);

describe('the built app', () => {
  test('opens on every page address, but hides neither missing files nor requests', async () => {
    const statusAndStart = async (path: string) => {
      const reply = await fetch(url() + path);
      return [reply.status, (await reply.text()).startsWith('<title>')];
    };
    expect(await statusAndStart('/')).toEqual([200, true]);
    expect(await statusAndStart('/app/album/12?device=phone')).toEqual([200, true]);
    expect(await statusAndStart('/app/missing.js')).toEqual([404, false]);
    expect(await statusAndStart('/api/v1/missing/')).toEqual([404, false]);
  });

  test('is sent compressed, and its hashed files for ever', async () => {
    const reply = await fetch(`${url()}/app/entry-0123456789abcdef0123.js`, {
      headers: { 'Accept-Encoding': 'gzip, br' },
    });
    expect(reply.headers.get('content-encoding')).toBe('br');
    expect(Number(reply.headers.get('content-length'))).toBeLessThan(script.length / 10);
    expect(reply.headers.get('cache-control')).toContain('immutable');
    expect(await reply.text()).toBe(script);
    expect((await fetch(url())).headers.get('cache-control')).toBe('no-cache');
  });

  test('never gives files from outside its folder', async () => {
    const body = await new Promise<string>((resolve) => {
      const options = { port: new URL(url()).port, path: '/..%2Foutside.txt' };
      get(options, async (reply) => resolve((await reply.toArray()).join('')));
    });
    expect(body).not.toContain('outside');
  });
});
