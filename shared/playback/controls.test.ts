import { beforeEach, describe, expect, it, vi } from 'vitest';
import { player } from '@/core/device/player';
import { dispatch, openState } from '@/core/state';
import { setIsPlaying, setPlaylist, setPlaylistIndex } from '@/core/state/actions';
import type { PlaylistEntry } from '@/core/state/records';
import { pressEntry, skipBy } from './controls';
import { countText, pickPlaylistMeta, pickPlaylistTitle } from './sheet/rows';
import { isPullingDown, pullRules } from './space/pull';

const entry = (more: Partial<PlaylistEntry> = {}) =>
  ({
    audio_id: 7,
    title: '点灯',
    title_eng: 'Lamps',
    artist: '顾听澜',
    album: '三幕庭院',
    album_eng: 'Courtyard',
    music_source: 'Album',
    music_source_id: 12,
    is_audition: false,
    ...more,
  }) as PlaylistEntry;

describe('steering', () => {
  let calls: string[];

  beforeEach(async () => {
    calls = [];
    vi.spyOn(console, 'warn').mockReturnValue();
    for (const name of ['play', 'pause', 'skip', 'seek'] as const) {
      vi.spyOn(player, name).mockImplementation(async (to?: number) => {
        calls.push(to === undefined ? name : `${name} ${to}`);
      });
    }
    await openState('phone');
  });

  it.each([
    { tracks: 3, active: 0, step: -1, does: ['skip 2', 'play'] },
    { tracks: 3, active: 2, step: 1, does: ['skip 0', 'play'] },
    { tracks: 3, active: 0, step: 1, does: ['skip 1', 'play'] },
    { tracks: 1, active: 0, step: 1, does: ['seek 0', 'play'] },
  ] as const)('steps $step from $active of $tracks', async ({ tracks, active, step, does }) => {
    vi.spyOn(player, 'getActiveIndex').mockReturnValue(active);
    dispatch(setPlaylist(Array.from({ length: tracks }, () => entry())));
    await skipBy(step);
    expect(calls).toEqual(does);
  });

  it.each([
    { row: 1, state: 'playing', does: ['pause'] },
    { row: 1, state: 'loading', does: ['pause'] },
    { row: 1, state: 'paused', does: ['play'] },
    { row: 2, state: 'playing', does: ['skip 2', 'play'] },
  ])('a press on row $row while the music is $state', async ({ row, state, does }) => {
    vi.spyOn(player, 'isWanted').mockReturnValue(state !== 'paused');
    dispatch(setPlaylist([entry(), entry(), entry()]));
    dispatch(setPlaylistIndex(1));
    dispatch(setIsPlaying(state === 'playing'));
    await pressEntry(row);
    expect(calls).toEqual(does);
  });
});

it.each([
  [1, 'CHS', '共 1 首'],
  [2, 'CHT', '共 2 首'],
  [0, 'ENG', '0 tracks'],
  [1, 'ENG', '1 track'],
  [2, 'ENG', '2 tracks'],
] as const)('counts %i in %s as "%s"', (count, language, text) => {
  expect(countText(count, language)).toBe(text);
});

it.each([
  ['CHS', '点灯 (试听)', '顾听澜 · 三幕庭院'],
  ['ENG', 'Lamps (Trial)', '顾听澜 · Courtyard'],
] as const)('words a row in %s', (language, title, meta) => {
  const preview = entry({ is_audition: true });
  expect(pickPlaylistTitle(preview, language)).toBe(title);
  expect(pickPlaylistMeta(preview, language)).toBe(meta);
  expect(pickPlaylistMeta(entry({ artist: '', album: '', album_eng: '' }), language)).toBe('');
});

it.each([
  { layout: 'phone', travel: 160, speed: 0.2, height: 750, closes: true },
  { layout: 'phone', travel: 160, speed: 0.2, height: 850, closes: false },
  { layout: 'phone', travel: 171, speed: 0.2, height: 1200, closes: true },
  { layout: 'phone', travel: 20, speed: 1.06, height: 850, closes: true },
  { layout: 'tablet', travel: 179, speed: 3, height: 820, closes: false },
  { layout: 'tablet', travel: 180, speed: 0, height: 820, closes: true },
] as const)(
  'a $layout player pulled $travel points at $speed closes: $closes',
  ({ layout, travel, speed, height, closes }) => {
    expect(pullRules[layout].isPulledAway(travel, speed, height)).toBe(closes);
  },
);

it.each([
  { way: { x: 0, y: 7 }, fingers: 1, isPull: true },
  { way: { x: 0, y: 6 }, fingers: 1, isPull: false },
  { way: { x: 10, y: 10.5 }, fingers: 1, isPull: false },
  { way: { x: 0, y: 40 }, fingers: 2, isPull: false },
])('$fingers finger(s) moving by $way pull the player: $isPull', ({ way, fingers, isPull }) => {
  expect(isPullingDown(way, fingers)).toBe(isPull);
});
