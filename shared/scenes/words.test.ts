/*
 * Runs server replies through applyWords on a small scene and looks at what each piece holds
 * afterwards. The steps run in the order of their list, so a reply that lacks a required part
 * shows which later pieces keep their own content.
 */
import { expect, test, vi } from 'vitest';
import { createScene } from './scene';
import { applyWords, linesOf, postersOf } from './words';

// The questions import openRoute; with this mock the real navigation isn't loaded.
vi.mock('@/core/navigation', () => ({ openRoute: vi.fn() }));

const place = { at: [0, 0], size: [0.1, 0.1] } as const;
const speech = {
  lines: [{ CHS: '旧' }],
  bubble: { tail: 'topRight', tip: [0, 0], width: 0.3 },
} as const;

/**
 * The order matters to the cases below: host, guest, the wall's picture, then its two areas. Only
 * the guest may be missing without ending the run.
 */
const steps = [
  linesOf('npc', 'host'),
  linesOf('guest', 'guest', { isOptional: true }),
  ...postersOf('album', 'wall', ['first', 'second']),
];

const lines = (CHS: string) => ({ speak_texts: [{ CHS }] });
const album = (album_id: unknown, title = '') => ({ album_id, title, titleCHT: '', titleENG: '' });

/**
 * Makes a new scene for each reply, so no case sees the changes of another.
 */
function after(reply: object) {
  const scene = createScene({
    host: { ...place, speech },
    guest: { ...place, speech },
    wall: { ...place, picture: 'ours' },
    first: place,
    second: place,
  });
  applyWords(reply as Record<string, unknown>, scene, steps);
  const { host, guest, wall, first, second } = scene.pieces;
  return [
    host.get().speech?.lines[0]?.CHS,
    guest.get().speech?.lines[0]?.CHS,
    wall.get().picture,
    ...[first, second].map((area) => ('question' in area.get() ? 'leads on' : undefined)),
  ];
}

test.each([
  [
    'all of it',
    {
      npc: lines('新'),
      guest: lines('客'),
      albums: { poster: 'p', album1: album(3), album2: album('4') },
    },
    ['新', '客', 'p', 'leads on', 'leads on'],
  ],
  [
    'no guest, no picture',
    { npc: lines('新'), albums: { poster: '', album1: album(3), album2: album(4) } },
    ['新', '旧', 'ours', 'leads on', 'leads on'],
  ],
  [
    'no host: nothing after it',
    { guest: lines('客'), albums: { poster: 'p' } },
    ['旧', '旧', 'ours', undefined, undefined],
  ],
  [
    'a host without a list',
    { npc: { speak_texts: 'x' }, guest: lines('客') },
    ['旧', '客', 'ours', undefined, undefined],
  ],
  [
    'an album without its number',
    { npc: lines('新'), albums: { poster: 'p', album1: album(null), album2: album(4) } },
    ['新', '旧', 'p', undefined, undefined],
  ],
])('the server’s words change the pieces in order: %s', (_, reply, expected) => {
  // In the last case the poster is already applied when the first album turns out to have no
  // number. That step ends the run, so the second area leads nowhere although its album is
  // complete.
  expect(after(reply)).toEqual(expected);
});
