import { beforeEach, describe, expect, it } from 'vitest';
import type { Mover } from '@/core/kit/moving';
import {
  discSizes,
  fitDisc,
  getMusicSpaceDiscTrackKey,
  phaseFromDisplaySeconds,
  spinAmount,
  toEvenInt,
} from './rules';
import { createTurntable, type DiscView } from './turntable';

describe('the rules of the disc', () => {
  it.each([
    { seconds: 4.5, duration: 200, phase: 0.5 },
    { seconds: 9, duration: 200, phase: 0 },
    { seconds: 300, duration: 202.5, phase: 0.5 },
    { seconds: -3, duration: 200, phase: 0 },
    { seconds: 50, duration: 0, phase: 0.01 / 9 },
  ])('stands at $phase of a turn at $seconds s of $duration s', ({ seconds, duration, phase }) => {
    expect(phaseFromDisplaySeconds(seconds, duration)).toBeCloseTo(phase, 6);
  });

  it.each([
    { from: 0.2, to: 0.5, isForward: true, amount: 0.3 },
    { from: 0.5, to: 0.2, isForward: true, amount: 0.7 },
    { from: 0.5, to: 0.2, isForward: false, amount: -0.3 },
    { from: 0.2, to: 0.5, isForward: false, amount: -0.7 },
    { from: 0.4, to: 0.4, isForward: true, amount: 1 },
    { from: 0.4, to: 0.4, isForward: false, amount: -1 },
  ])('spins $amount from $from to $to', ({ from, to, isForward, amount }) => {
    expect(spinAmount(from, to, isForward)).toBeCloseTo(amount, 6);
  });

  it.each([
    [[{ audio_id: 7, id: '0' }], 0, '7:0'],
    [[{ id: '4' }], 0, '4:0'],
    [[{}], 0, 'idx:0'],
    [[{ audio_id: 7 }], 1, undefined],
    [[{ audio_id: 7 }], -1, undefined],
  ])('names the track of %j at %i %s', (playlist, index, key) => {
    expect(getMusicSpaceDiscTrackKey(playlist, index)).toBe(key);
  });

  it.each([
    [0.53 * 390, { outer: 208, ring: 160, groove: 140, artwork: 126 }],
    [toEvenInt(768 * 0.42), { outer: 324, ring: 252, groove: 220, artwork: 196 }],
    [toEvenInt(768 * 0.32), { outer: 246, ring: 190, groove: 168, artwork: 150 }],
  ])('measures its layers for %f points', (size, layers) => {
    expect(discSizes(size)).toEqual(layers);
  });

  it.each([
    [300, { size: 208, top: 47 }],
    [230, { size: 208, top: 22 }],
    [150, { size: 150, top: 0 }],
    [60, { size: 0, top: 0 }],
  ])('fits into a height of %i points', (room, expected) => {
    expect(fitDisc(208, 47, room)).toEqual(expected);
  });
});

/** A disc that notes what it was told; `at` is the angle at which it says that it was stopped. */
function fakeDisc() {
  let arrive: (() => void) | undefined;
  const disc: Mover & { at: number; does: string; arrive(): void } = {
    at: 0,
    does: 'stands',
    set(value) {
      disc.at = value;
      disc.does = 'stands';
    },
    goRound(from) {
      disc.at = from;
      disc.does = 'turns';
    },
    glide(to, _ms, onArrival) {
      disc.does = `spins to ${to.toFixed(2)}`;
      arrive = onArrival;
    },
    settle() {},
    stop: () => disc.at,
    arrive: () => arrive?.(),
  };
  return disc;
}

const paused: DiscView = {
  trackKey: '1:0',
  state: 'paused',
  position: 4.5,
  duration: 200,
  seeks: 0,
  isTouched: false,
};
const playing: DiscView = { ...paused, state: 'playing' };

describe('the disc', () => {
  let disc: ReturnType<typeof fakeDisc>;
  let now: number;
  let turntable: ReturnType<typeof createTurntable>;
  const open = () => {
    disc = fakeDisc();
    turntable = createTurntable(disc, () => now);
  };

  beforeEach(() => {
    now = 0;
    open();
    // Makes the turntable forget the angle of the test before.
    turntable.look({ ...paused, trackKey: 'other' });
    turntable.close();
    open();
  });

  it('turns from the angle of the position, and stops where it stands', () => {
    turntable.look(playing);
    expect(disc).toMatchObject({ does: 'turns', at: 0.5 });
    disc.at = 0.53;
    turntable.look({ ...playing, position: 4.75 });
    expect(disc.does).toBe('turns');
    turntable.look({ ...paused, position: 4.8 });
    expect(disc).toMatchObject({ does: 'stands', at: 0.53 });
  });

  it('goes on from where a pause left it and lets the player settle first', () => {
    turntable.look(playing);
    disc.at = 0.53;
    turntable.look(paused);
    turntable.look({ ...paused, state: 'loading' });
    turntable.look(playing);
    expect(disc).toMatchObject({ does: 'turns', at: 0.53 });
    now = 1100;
    turntable.look({ ...playing, position: 9 });
    expect(disc.at).toBe(0.53);
    now = 1200;
    turntable.look({ ...playing, position: 13.5 });
    expect(disc.at).toBeCloseTo(0.5);
  });

  it.each([
    { jump: 0.39, isCorrected: false },
    { jump: 0.41, isCorrected: true },
  ])('is corrected after a jump of $jump s: $isCorrected', ({ jump, isCorrected }) => {
    turntable.look(playing);
    disc.at = 0.9;
    turntable.look({ ...playing, position: 4.5 + jump });
    expect(disc.at !== 0.9).toBe(isCorrected);
  });

  it('follows the finger and turns on from the place that was sought', () => {
    turntable.look(playing);
    turntable.look({ ...playing, isTouched: true, position: 11.25 });
    expect(disc).toMatchObject({ does: 'stands', at: 0.25 });
    turntable.look({ ...playing, seeks: 1, position: 11.25 });
    expect(disc).toMatchObject({ does: 'turns', at: 0.25 });
  });

  it('turns on when a drag ends without a seek', () => {
    turntable.look(playing);
    turntable.look({ ...playing, isTouched: true });
    turntable.look(playing);
    expect(disc.does).toBe('turns');
  });

  it('spins the way of a seek that no finger led, then turns on', () => {
    turntable.look(playing);
    turntable.look({ ...playing, seeks: 1, position: 6.75 });
    expect(disc.does).toBe('spins to 0.75');
    turntable.look({ ...playing, seeks: 1, position: 7 });
    expect(disc.does).toBe('spins to 0.75');
    disc.arrive();
    expect(disc).toMatchObject({ does: 'turns', at: 0.75 });
  });

  it('stands at the target when a pause cuts a spin short', () => {
    turntable.look(playing);
    turntable.look({ ...playing, seeks: 1, position: 6.75 });
    turntable.look({ ...paused, seeks: 1, position: 6.75 });
    expect(disc).toMatchObject({ does: 'stands', at: 0.75 });
  });

  it.each([
    { later: 0.55, state: 'paused', at: 0.53 },
    { later: 0.56, state: 'paused', at: 5.06 / 9 },
    { later: 0, state: 'playing', at: 0.5 },
  ] as const)('opens $state $later s later at $at', ({ later, state, at }) => {
    turntable.look(playing);
    disc.at = 0.53;
    turntable.look(paused);
    turntable.close();
    open();
    turntable.look({ ...paused, state, position: paused.position + later });
    expect(disc.at).toBeCloseTo(at);
  });
});
