import { expect, it } from 'vitest';

import { ask, deviceSound, track } from './fakeSounds';
import { createPlayer } from './queue';

it('plays a kept song on a device, whatever its name', async () => {
  const sound = await deviceSound();
  const network = { listen: () => () => {} };
  const player = createPlayer(sound.openOutput, network, ask);
  await player.setUp();
  await player.setQueue([{ ...track('a'), url: 'file:///documents/cache/夜 曲 #1? 99%.mp3' }]);
  await player.play();
  await expect
    .poll(sound.heard)
    .toBe('file:///documents/cache/%E5%A4%9C%20%E6%9B%B2%20%231%3F%2099%25.mp3');
});
