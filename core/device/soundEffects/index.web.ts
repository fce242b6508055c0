import { toFileUrl } from '../files/paths';
import { sounds } from './sounds';
import type { Effect, SoundEffects } from './types';

export type * from './types';

async function findAddress(name: string): Promise<string> {
  if (name.includes('/')) {
    const { files } = await import('../files');
    return files.toPlayable(toFileUrl(name));
  }
  const address = sounds[name];
  if (address === undefined) throw new Error(`There is no sound ${name}`);
  return String(address);
}

export const soundEffects: SoundEffects = {
  async load(name) {
    const element = new Audio(await findAddress(name));
    await new Promise((resolve, reject) => {
      element.addEventListener('loadeddata', resolve, { once: true });
      element.addEventListener('error', () =>
        reject(new Error(`The sound ${name} can't be played`)),
      );
    });

    let finish = (_isWhole: boolean) => {};
    element.addEventListener('ended', () => finish(true));
    element.addEventListener('error', () => finish(false));
    const effect: Effect = {
      duration: element.duration,
      play: () =>
        new Promise((resolve) => {
          finish = resolve;
          element.play().catch(() => resolve(false));
        }),
      stop() {
        element.pause();
        finish(false);
      },
      seek: (seconds) => void (element.currentTime = seconds),
      setVolume: (volume) => void (element.volume = volume),
      release() {
        effect.stop();
        element.removeAttribute('src');
      },
    };
    return effect;
  },

  // Browsers always mix short sounds with the music.
  setCategory: async () => {},
};
