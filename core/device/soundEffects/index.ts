import { createAudioPlayer, type AudioStatus } from 'expo-audio';

import { files } from '../files';
import { toFileUrl } from '../files/paths';
import { speaker } from '../speaker';
import { sounds } from './sounds';
import type { Effect, SoundEffects } from './types';

export type * from './types';

async function findSource(name: string) {
  const source = name.includes('/') ? await files.toPlayable(toFileUrl(name)) : sounds[name];
  if (source === undefined) throw new Error(`There is no sound ${name}`);
  return source;
}

export const soundEffects: SoundEffects = {
  async load(name) {
    const source = await findSource(name);
    const sound = createAudioPlayer(source, { keepAudioSessionActive: true });
    const free = () => {
      sound.remove();
      // Android keeps the sound's player until it is released as well.
      sound.release();
    };
    let tell = (_status: AudioStatus) => {};
    sound.addListener('playbackStatusUpdate', (status) => tell(status));

    if (!sound.isLoaded) {
      await new Promise<void>((resolve, reject) => {
        tell = (status) => {
          if (status.isLoaded) resolve();
          else if (status.error) reject(new Error(`The sound ${name} can't be played`));
        };
      }).catch((error) => {
        free();
        throw error;
      });
    }

    let finish = (_isWhole: boolean) => {};
    const effect: Effect = {
      duration: sound.duration,
      play: () =>
        new Promise((resolve) => {
          finish = resolve;
          tell = (status) => {
            if (status.didJustFinish || status.error) resolve(!status.error);
          };
          sound.play();
          // With the ringer off, Android plays no quiet sound and never tells of its end.
          setTimeout(() => resolve(false), (effect.duration + 1) * 1000);
        }),
      stop() {
        sound.pause();
        finish(false);
      },
      seek: (seconds) => void sound.seekTo(seconds),
      setVolume: (volume) => void (sound.volume = volume),
      release() {
        effect.stop();
        free();
      },
    };
    return effect;
  },

  setCategory(category, mixes) {
    if (!mixes) return speaker.claim();
    return category === 'Ambient' ? speaker.shareQuietly() : speaker.share();
  },
};
