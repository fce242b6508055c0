import { player } from '@/core/device/player';
import { soundEffects } from '@/core/device/soundEffects';

const ACTIVE_STATES = ['playing', 'paused', 'buffering', 'ready'];
const SOUNDING_STATES = ['playing', 'buffering', 'loading'];

function hasMusic(): boolean {
  try {
    return player.getQueue().length > 0 || ACTIVE_STATES.includes(player.getState());
  } catch {
    return false;
  }
}

/** Music that is paused claims the speaker when it goes on; until then other apps may have it. */
async function giveSpeakerBack() {
  const giveBack = () => soundEffects.setCategory('Playback', false);
  const isSounding = hasMusic() && SOUNDING_STATES.includes(player.getState());
  if (isSounding) await giveBack().catch(giveBack);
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
