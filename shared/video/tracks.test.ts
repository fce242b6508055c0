import { expect, test, vi } from 'vitest';

import { readStream } from './readStream';
import { assignVariants, chooseTrack, clarities, marked, readVariants } from './tracks';

const address = 'https://films.example/7/master.m3u8?key=1';
const at = (name: string) => `https://films.example/7/${name}`;
const playlist = (...names: string[]) =>
  ['#EXTM3U', ...names.flatMap((name) => ['#EXT-X-STREAM-INF:BANDWIDTH=1', name])].join('\r\n');

test.each([
  {
    says: 'by name, whatever the order',
    text: playlist('1080p.m3u8', '480p.m3u8', '720p.m3u8'),
    expected: [at('480p.m3u8'), at('720p.m3u8'), at('1080p.m3u8')],
  },
  {
    says: 'by name, in folders, with capitals and a query',
    text: playlist('hd/720P.M3U8?t=2'),
    expected: ['', at('hd/720P.M3U8?t=2'), ''],
  },
  {
    says: 'in their order when no name is known',
    text: playlist('low.m3u8', 'mid.m3u8', 'high.m3u8', 'more.m3u8'),
    expected: [at('low.m3u8'), at('mid.m3u8'), at('high.m3u8')],
  },
  {
    says: 'a plain stream as it is',
    text: '#EXTM3U\n#EXTINF:4,\na.ts',
    expected: [address, '', ''],
  },
  { says: 'no playlist at all', text: '<html>', expected: [address, '', ''] },
])('streams are taken $says', ({ text, expected }) => {
  expect(assignVariants(readVariants(text, address), address)).toEqual(expected);
});

test.each([
  {
    from: 'https://films.example/7.m3u8?key=1',
    to: 'https://store.example/7?key=2',
    plays: 'from',
  },
  { from: 'https://films.example/7?key=1', to: 'https://store.example/7.m3u8?key=2', plays: 'to' },
] as const)('a plain stream that is led from $from to $to plays $plays there', async (given) => {
  const reply = Object.defineProperty(new Response('#EXTM3U'), 'url', { value: given.to });
  vi.stubGlobal('fetch', async () => reply);
  const { signal } = new AbortController();
  expect(await readStream(given.from, signal)).toEqual([given[given.plays], '', '']);
  vi.unstubAllGlobals();
});

test.each([
  { there: '480 720 1080', stored: 1, isVip: true, expected: 1 },
  { there: '480 720 1080', stored: 2, isVip: true, expected: 2 },
  { there: '480 720 1080', stored: 2, isVip: false, expected: 1 },
  { there: '480 1080', stored: 1, isVip: true, expected: 0 },
  { there: '480 1080', stored: 7, isVip: false, expected: 0 },
  { there: '1080', stored: 1, isVip: false, expected: -1 },
])('of $there with $stored stored, a member $isVip gets $expected', (given) => {
  const names = given.there.split(' ').map((name) => `${name}p`);
  const options = marked(clarities, (index) => names.includes(clarities[index]!.value));
  expect(chooseTrack(options, given.stored, given.isVip)).toBe(given.expected);
});
