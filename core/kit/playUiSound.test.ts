import { beforeEach, expect, test, vi } from 'vitest';

import { playUiSound } from './playUiSound';

const device = vi.hoisted(() => ({
  queue: [] as unknown[],
  state: 'none',
  isReady: true,
  done: [] as unknown[],
  failures: 0,
}));

vi.mock('@/core/device/player', () => ({
  player: {
    getQueue() {
      if (!device.isReady) throw new Error('The player is not set up');
      return device.queue;
    },
    getState: () => device.state,
  },
}));

vi.mock('@/core/device/soundEffects', () => ({
  soundEffects: {
    async setCategory(...category: unknown[]) {
      device.done.push(category);
      if (category[1] === false && device.failures-- > 0) throw new Error('busy');
    },
    async load(name: string) {
      if (name !== 'press.mp3') throw new Error('There is no such sound');
      return {
        play: async () => device.done.push('played'),
        release: () => device.done.push('released'),
      };
    },
  },
}));

beforeEach(() => {
  Object.assign(device, { queue: [], state: 'none', isReady: true, done: [], failures: 0 });
});

const overMusic = ['Playback', true];
const musicAgain = ['Playback', false];
const alone = ['Ambient', true];
const sound = ['played', 'released'];

test.each([
  ['over a paused queue', { queue: [{}], state: 'paused' }, [overMusic, ...sound]],
  ['while music starts', { state: 'buffering' }, [overMusic, ...sound, musicAgain]],
  ['when nothing was ever played', {}, [alone, ...sound]],
  ['before the player is set up', { isReady: false, state: 'playing' }, [alone, ...sound]],
  [
    'though the first return fails',
    { state: 'playing', failures: 1 },
    [overMusic, ...sound, musicAgain, musicAgain],
  ],
])('a sound %s', async (_, situation, done) => {
  Object.assign(device, situation);
  playUiSound('press.mp3');
  await vi.waitFor(() => expect(device.done).toEqual(done));
});

test('a missing sound gives the speaker back to the music', async () => {
  device.state = 'playing';
  playUiSound('none.mp3');
  await vi.waitFor(() => expect(device.done).toEqual([overMusic, musicAgain]));
});
