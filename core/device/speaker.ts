import { requireOptionalNativeModule } from 'expo';
import { setAudioModeAsync, type AudioMode } from 'expo-audio';
import { info } from './info';

/** Only on iOS, which tells whether another app plays. */
const native = requireOptionalNativeModule<{ isOtherAppPlaying?(): boolean }>(
  'CorvalaRemoteControls',
);

/** Other apps fall silent, and don't begin again by themselves whenever our sound pauses. */
const alone: Partial<AudioMode> = {
  playsInSilentMode: true,
  interruptionMode: 'doNotMixPersistent',
  shouldPlayInBackground: true,
};
const shared: Partial<AudioMode> = { ...alone, interruptionMode: 'mixWithOthers' };
const quiet: Partial<AudioMode> = {
  playsInSilentMode: false,
  interruptionMode: 'mixWithOthers',
  shouldPlayInBackground: false,
};

let current: Partial<AudioMode> | undefined;

async function setMode(mode: Partial<AudioMode>) {
  // Android puts a call on the loudspeaker with each setting. On iOS, videos change what was set.
  if (info.os === 'android' && mode === current) return;
  current = mode;
  try {
    await setAudioModeAsync(mode);
  } catch (error) {
    current = undefined;
    throw error;
  }
}

/** How the app's sounds share the speaker with other apps. Among themselves they always mix. */
export const speaker = {
  /** For music, which has the speaker to itself. */
  claim: () => setMode(alone),
  /** For short sounds over whatever another app plays. */
  async share() {
    // An iPhone's locked screen has controls only for music that claims the speaker, paused or not.
    if (current === alone && native?.isOtherAppPlaying?.() === false) return;
    await setMode(shared);
  },
  /** The same, but silent when the ringer is off. */
  shareQuietly: () => setMode(quiet),
};
