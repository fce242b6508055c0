import { requireOptionalNativeModule } from 'expo';
import type { AudioMetadata, AudioPlayer } from 'expo-audio';

import { interval } from '../interval';
import type { OpenOutput, Track } from './types';

interface RemoteControls {
  addListener(event: 'onNext' | 'onPrevious', listener: () => void): unknown;
  /** Only on Android, where the sound's own controls lack the two buttons. */
  show?(sound: AudioPlayer, track: AudioMetadata): Promise<void>;
  /** Only on iOS, after each call that fills the lock screen, as that switches the two off. */
  showTrackButtons?(): void;
  hide(): void;
}

/** What iOS calls a sound that goes on by itself once there is more of it. */
const waiting = 'waitingToPlayAtSpecifiedRate';

const forLockScreen = ({ title, artist, album, artwork }: Track) => ({
  title,
  artist,
  albumTitle: album,
  artworkUrl: artwork || undefined,
});

export const openOutput: OpenOutput = async (listener) => {
  const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
  const { toUri } = await import('../files/address');
  const claimSpeaker = () =>
    setAudioModeAsync({
      playsInSilentMode: true,
      interruptionMode: 'doNotMix',
      shouldPlayInBackground: true,
    });
  await claimSpeaker();
  const sound = createAudioPlayer(null, {
    updateInterval: 500,
    // Between two tracks the system would otherwise put an app in the background to sleep.
    keepAudioSessionActive: true,
  });
  /** True from `load` until the new sound is there; reports in between are about the old one. */
  let isOpening = true;
  let startAt = 0;
  let wasPlaying = false;
  let mustPlay = false;
  let isOnLockScreen = false;
  /**
   * Resolves once the last seek has arrived. A sound at its end that is started earlier ends again.
   */
  let jump = Promise.resolve();

  function jumpTo(seconds: number) {
    jump = sound.seekTo(seconds).catch((error: Error) => console.warn('seek:', error.name));
  }

  sound.addListener('playbackStatusUpdate', (status) => {
    interval.catchUp();
    if (status.error) {
      listener.report('error');
      return;
    }
    if (isOpening) {
      if (!sound.isLoaded) return;
      isOpening = false;
      if (startAt > 0) jumpTo(startAt);
      listener.report('loaded');
    }
    if (status.didJustFinish) {
      wasPlaying = false;
      listener.report('ended');
    } else if (status.playing || status.timeControlStatus === waiting) {
      wasPlaying = true;
      listener.report(status.isBuffering ? 'buffering' : 'playing');
    } else if (wasPlaying) {
      wasPlaying = false;
      listener.report('paused');
    }
  });

  const remote = requireOptionalNativeModule<RemoteControls>('CorvalaRemoteControls');
  remote?.addListener('onNext', () => void listener.controls.next());
  remote?.addListener('onPrevious', () => void listener.controls.previous());

  return {
    load(url, seconds) {
      isOpening = true;
      wasPlaying = false;
      mustPlay = false;
      jump = Promise.resolve();
      startAt = seconds;
      // Short sounds may have changed the audio mode so that music would stop in the background.
      claimSpeaker().catch((error: Error) => console.warn('speaker:', error.name));
      // A player that is still playing would start the new sound by itself.
      sound.pause();
      sound.replace({ uri: url.startsWith('file://') ? toUri(url) : url });
    },
    unload() {
      isOpening = true;
      wasPlaying = false;
      mustPlay = false;
      startAt = 0;
      sound.pause();
      sound.clearLockScreenControls();
      remote?.hide();
      isOnLockScreen = false;
    },
    play() {
      mustPlay = true;
      void jump.then(() => mustPlay && sound.play());
    },
    pause() {
      mustPlay = false;
      sound.pause();
    },
    seek(seconds) {
      startAt = seconds;
      if (!isOpening) jumpTo(seconds);
    },
    progress() {
      if (isOpening) return { position: startAt, duration: 0, buffered: 0 };
      const { currentTime: position, duration } = sound;
      return { position, duration, buffered: position };
    },
    show(track) {
      const words = forLockScreen(track);
      if (remote?.show) {
        void remote.show(sound, words);
        return;
      }
      if (isOnLockScreen) {
        sound.updateLockScreenMetadata(words);
      } else {
        isOnLockScreen = true;
        sound.setActiveForLockScreen(true, words, {
          showSeekForward: !remote,
          showSeekBackward: !remote,
        });
      }
      remote?.showTrackButtons?.();
    },
  };
};
