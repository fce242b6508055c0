import { player } from '@/core/device/player';
import { soundEffects } from '@/core/device/soundEffects';

const ACTIVE_STATES = ['playing', 'paused', 'buffering', 'ready'];

function hasMusic(): boolean {
  try {
    return player.getQueue().length > 0 || ACTIVE_STATES.includes(player.getState());
  } catch {
    return false;
  }
}

async function giveSpeakerBack() {
  const giveBack = () => soundEffects.setCategory('Playback', false);
  if (hasMusic()) await giveBack().catch(giveBack);
}

async function play(name: string) {
  await soundEffects.setCategory(hasMusic() ? 'Playback' : 'Ambient', true).catch(() => {});
  try {
    const effect = await soundEffects.load(name);
    await effect.play();
    effect.release();
  } finally {
    await giveSpeakerBack();
  }
}

/** Plays one of the app's own sounds, such as "press.mp3", over music that may be playing. */
export function playUiSound(name: string) {
  play(name).catch(() => console.log('play ui sound: failed'));
}
