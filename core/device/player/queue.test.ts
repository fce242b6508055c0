import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { interval } from '../interval';
import { ask, browserSound, deviceSound, track, tracks, type FakeSound } from './fakeSounds';
import { createPlayer } from './queue';
import type { Player, RepeatMode } from './types';

describe.each([
  ['browser', browserSound],
  ['device', deviceSound],
])('the queue on a %s', (_name, makeSound) => {
  let sound: FakeSound;
  let player: Player;
  let announced: (number | undefined)[];

  let tellNetwork: (type: string) => void;
  const network = {
    listen: (listener: typeof tellNetwork) => {
      tellNetwork = listener;
      return () => {};
    },
  };
  function setLine(type: string) {
    sound.cutLine(type === 'none');
    tellNetwork(type);
  }

  const settle = () => vi.advanceTimersByTimeAsync(50);
  const heard = () => sound.heard()?.replace('https://corvala.example/', '');

  async function start(names: string, index = 0) {
    await player.setUp();
    await player.setQueue(tracks(names));
    await player.skip(index);
    await player.play();
    await settle();
  }

  beforeEach(async () => {
    vi.useFakeTimers();
    sound = await makeSound();
    player = createPlayer(sound.openOutput, network, ask);
    announced = [];
    player.listen('activeTrack', ({ index }) => announced.push(index));
  });
  afterEach(async () => {
    sound.cutLine(false);
    // Or it would go on asking its server when a later case moves the clock.
    await player.reset();
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });

  it('is silent until the set-up and then does what was asked for before', async () => {
    await player.setRepeatMode('track');
    await player.setQueue(tracks('a b'));
    await player.play();
    await settle();
    expect([heard(), player.getState(), announced]).toEqual([undefined, 'none', []]);

    await player.setUp();
    await settle();
    expect([heard(), player.getState(), announced]).toEqual(['a', 'playing', [0]]);
    sound.finish();
    await settle();
    expect(heard()).toBe('a');
  });

  it('announces and plays only the track that a hand-over ends at', async () => {
    const heardAtLoad: string[] = [];
    player.listen('state', () => heardAtLoad.push(player.getQueue()[player.getActiveIndex()!]!.id));
    await start('a b c d', 3);
    expect(announced).toEqual([3]);
    expect(new Set(heardAtLoad)).toEqual(new Set(['d']));
    expect(heard()).toBe('d');
  });

  it.each<[RepeatMode, number, string | undefined, string]>([
    ['queue', 0, 'b', 'playing'],
    ['queue', 2, 'a', 'playing'],
    ['track', 1, 'b', 'playing'],
    ['off', 0, 'b', 'playing'],
    ['off', 2, undefined, 'ended'],
  ])('after a track, repeating %s from %i', async (mode, index, next, state) => {
    await player.setRepeatMode(mode);
    await start('a b c', index);
    sound.playTo(100);
    sound.finish();
    await settle();
    expect([heard(), player.getState()]).toEqual([next, state]);
    if (next) expect(sound.position()).toBe(0);
  });

  it.each<[string, 'next' | 'previous', number, string]>([
    ['a b c', 'next', 2, 'a'],
    ['a b c', 'previous', 0, 'c'],
    ['a b c', 'previous', 2, 'b'],
    ['a', 'next', 0, 'a'],
  ])('in "%s", %s from %i plays the right one from its start', async (names, way, index, name) => {
    await start(names, index);
    sound.playTo(30);
    await player.pause();
    await player[way]();
    await settle();
    expect([heard(), sound.position()]).toEqual([name, 0]);
  });

  it('follows the last of several presses', async () => {
    await start('a b c');
    void player.skip(1).then(player.play);
    void player.setQueue(tracks('x y')).then(() => player.skip(1));
    void player.pause();
    void player.play();
    await settle();
    expect([heard(), player.getActiveIndex()]).toEqual(['y', 1]);
  });

  it('lets whoever hears of a new track hold it back', async () => {
    player.listen('activeTrack', ({ index }) => void (index === 1 && player.pause()));
    await start('a b');
    sound.finish();
    await settle();
    expect([heard(), player.getActiveIndex()]).toEqual([undefined, 1]);
    expect(player.getState()).toBe('ready');
  });

  it('stays at a broken track that was chosen, and offline passes one it comes to', async () => {
    await start('a broken c', 1);
    expect([player.getState(), player.getActiveIndex()]).toEqual(['error', 1]);

    player.listen('failing', ({ index }) => void player.updateTrack(index, track('on the server')));
    tellNetwork('none');
    await player.skip(0);
    await player.play();
    await settle();
    sound.finish();
    await settle();
    expect(heard()).toBe('c');
  });

  it.each(['broken', 'troubled'])(
    'gives a chosen %s track up, until it is asked for',
    async (b) => {
      await start(`a ${b} c`);
      const states: string[] = [];
      player.listen('state', (state) => states.push(state));
      await player.next();
      await vi.advanceTimersByTimeAsync(40_000);
      expect(states).toEqual(['loading', 'error']);
      await player.play();
      await vi.advanceTimersByTimeAsync(40_000);
      expect(states).toEqual(['loading', 'error', 'loading', 'error']);
    },
  );

  it('passes over any number of broken tracks while the line is good', async () => {
    await start('a broken1 broken2 troubled broken4 f');
    sound.finish();
    await vi.advanceTimersByTimeAsync(40_000);
    expect(heard()).toBe('f');
  });

  describe.each([
    ['the end of a track', () => sound.finish()],
    ['the press of a button', () => void player.next()],
  ])('after %s on a dead line', (_what, goOn) => {
    beforeEach(async () => {
      await start('a b c');
      sound.cutLine(true);
      goOn();
    });
    /** Within the first try, within the questions after it, and between two of them. */
    const moments = [2, 21, 27, 29.5, 50, 100, 200];

    it.each(moments)('waits, and plays once the line is back after %i s', async (seconds) => {
      await vi.advanceTimersByTimeAsync(seconds * 1000);
      expect([player.getState(), player.isWaiting()]).toEqual(['loading', true]);
      sound.cutLine(false);
      await vi.advanceTimersByTimeAsync(30_000);
      expect([heard(), announced]).toEqual(['b', [0, 1]]);
    });

    it.each(moments)('stays silent when somebody presses pause after %i s', async (seconds) => {
      await vi.advanceTimersByTimeAsync(seconds * 1000);
      sound.pressPause();
      await vi.advanceTimersByTimeAsync(30_000);
      sound.cutLine(false);
      await vi.advanceTimersByTimeAsync(60_000);
      expect([heard(), player.getState()]).toEqual([undefined, 'paused']);
      sound.pressPlay();
      await settle();
      expect([heard(), player.getState()]).toEqual(['b', 'playing']);
    });
  });

  it.each([503, 429])(
    'goes on at its place once a server that says %i is well',
    async (trouble) => {
      let status = trouble;
      player = createPlayer(sound.openOutput, network, async () => status);
      await start('a b');
      sound.playTo(42);
      sound.breakOff();
      await vi.advanceTimersByTimeAsync(305_000);
      expect([heard(), player.isWaiting()]).toEqual([undefined, true]);
      status = 200;
      await vi.advanceTimersByTimeAsync(10_000);
      expect([heard(), sound.position()]).toEqual(['a', 42]);
    },
  );

  it.each<[string, number, (string | undefined)[]]>([
    ['waits for the new address of a failing track', 3000, ['b', 'playing']],
    ['gives a track up although its new address never comes', Infinity, [undefined, 'error']],
  ])('%s', async (_what, ms, end) => {
    await start('a broken c');
    player.listen('failing', ({ waitFor }) =>
      waitFor(
        new Promise((resolve) => {
          if (ms === Infinity) return;
          setTimeout(() => resolve(player.exchangeQueue(tracks('a b c'), 1)), ms);
        }),
      ),
    );
    await player.next();
    await vi.advanceTimersByTimeAsync(60_000);
    expect([heard(), player.getState()]).toEqual(end);
  });

  it('asks once after a long sleep, and keeps to its track', async () => {
    const answer = vi.fn(async () => 503);
    player = createPlayer(sound.openOutput, network, answer);
    await start('a b c');
    sound.cutLine(true);
    sound.finish();
    await vi.advanceTimersByTimeAsync(21_000);
    answer.mockClear();
    vi.setSystemTime(Date.now() + 3_600_000);
    interval.catchUp();
    await settle();
    expect([answer.mock.calls.length, player.getActiveIndex()]).toEqual([1, 1]);
  });

  it('passes over a track that breaks off at the same place again and again', async () => {
    await start('a b');
    sound.playTo(42);
    for (let times = 0; times < 5; times += 1) {
      expect(heard()).toBe('a');
      sound.breakOff();
      await settle();
    }
    expect(heard()).toBe('b');
  });

  it.each([
    ['a pause', () => player.pause(), undefined],
    ['an emptied queue', () => player.reset(), undefined],
    ['another choice', () => player.setQueue(tracks('x')), 'x'],
  ])('lets %s end the waiting for a dead line', async (_what, end, name) => {
    await start('a b');
    sound.playTo(42);
    sound.cutLine(true);
    sound.breakOff();
    await settle();
    sound.cutLine(false);
    await end();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(heard()).toBe(name);
  });

  it('takes its next step though a listener fails, and tells the others', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const stop = player.listen('activeTrack', () => {
      throw new TypeError('from a listener');
    });
    const told: (number | undefined)[] = [];
    player.listen('activeTrack', ({ index }) => told.push(index));
    await start('a b');
    stop();
    expect([heard(), told]).toEqual(['a', [0]]);
    expect(warn).toHaveBeenCalledWith('player activeTrack:', 'TypeError');
    warn.mockRestore();
  });

  it.each([
    ['ended', () => sound.finish(), 'b', 0],
    ['broke off', () => sound.breakOff(), 'a', 42],
  ])('waits for the line after a track that %s, and goes on', async (_how, stop, due, place) => {
    await start('a b c');
    sound.playTo(42);
    setLine('none');
    stop();
    await vi.advanceTimersByTimeAsync(60_000);
    expect([heard(), player.isWaiting()]).toEqual([undefined, true]);
    setLine('cellular');
    await settle();
    expect([heard(), sound.position()]).toEqual([due, place]);
  });

  it('stays silent with the new line when it was paused while waiting for it', async () => {
    await start('a b');
    setLine('none');
    sound.finish();
    await settle();
    await player.pause();
    setLine('wifi');
    await settle();
    expect([heard(), player.getState()]).toEqual([undefined, 'paused']);
  });

  it('goes on where a change of networks broke it off, or once a late one is told', async () => {
    await start('a b');
    sound.playTo(42);
    sound.breakOff();
    await settle();
    expect([heard(), sound.position()]).toEqual(['a', 42]);

    sound.cutLine(true);
    sound.breakOff();
    await settle();
    expect(player.getState()).toBe('loading');
    setLine('cellular');
    await settle();
    expect([heard(), sound.position()]).toEqual(['a', 42]);
  });

  it('pauses when the system does and goes on where it was', async () => {
    await start('a b');
    sound.playTo(42);
    sound.interrupt();
    await settle();
    expect(player.getState()).toBe('paused');
    await player.play();
    await settle();
    expect([heard(), sound.position()]).toEqual(['a', 42]);
  });

  it('waits for more of a sound without taking it for paused', async () => {
    await start('a b');
    sound.stall();
    await vi.advanceTimersByTimeAsync(400);
    expect(player.getState()).toBe('buffering');
  });

  it('goes on playing when its queue is replaced, and is silent once that is emptied', async () => {
    await start('a b', 1);
    await player.setQueue(tracks('x y'));
    await player.skip(1);
    await settle();
    expect(heard()).toBe('y');

    await player.setQueue([]);
    await player.play();
    sound.pressPlay();
    await settle();
    expect([heard(), player.getState(), announced]).toEqual([undefined, 'none', [1, 1, undefined]]);
  });

  it('exchanges the queue around what sounds, without a new start', async () => {
    await start('a b', 1);
    sound.playTo(42);
    await player.exchangeQueue(tracks('x a b c'), 2);
    await settle();
    expect([heard(), sound.position(), announced]).toEqual(['b', 42, [1]]);
    sound.finish();
    await settle();
    expect([heard(), announced]).toEqual(['c', [1, 3]]);
  });

  it('tells of a long wait alone, which a pause ends', async () => {
    const told: boolean[] = [];
    player.listen('waiting', (isWaiting) => told.push(isWaiting));
    await start('a never');
    await vi.advanceTimersByTimeAsync(2000);
    expect(told).toEqual([]);
    await player.next();
    await vi.advanceTimersByTimeAsync(600);
    expect(told).toEqual([]);
    await vi.advanceTimersByTimeAsync(200);
    expect([told, player.isWaiting()]).toEqual([[true], true]);
    await player.pause();
    expect([told, player.getState()]).toEqual([[true, false], 'paused']);
    await player.play();
    await vi.advanceTimersByTimeAsync(800);
    expect([player.isWaiting(), player.getState()]).toEqual([true, 'loading']);
    // On a locked device timers stand still, and whatever still runs brings what is due.
    await player.play();
    vi.setSystemTime(Date.now() + 800);
    interval.catchUp();
    expect(player.isWaiting()).toBe(true);
  });

  it('tells its progress each second and starts at a place asked for early', async () => {
    await player.setUp();
    await player.setQueue(tracks('a'));
    await player.seek(60);
    const positions: number[] = [];
    player.listen('progress', ({ position }) => positions.push(position));
    await player.play();
    await vi.advanceTimersByTimeAsync(2500);
    expect(positions).toEqual([60, 60]);
    expect(player.getProgress().duration).toBe(100);
  });
});
