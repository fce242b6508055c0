import { requireOptionalNativeModule } from 'expo';
import type { AudioMetadata, AudioPlayer } from 'expo-audio';

import silence from '@/assets/sounds/silence.mp3';
import { interval } from '../interval';
import type { OpenOutput, Track } from './types';

interface RemoteControls {
  /** `onPause` comes for a track on its way too, whose pauses the audio package keeps to itself. */
  addListener(event: 'onNext' | 'onPrevious' | 'onPause', listener: () => void): unknown;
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
  const { createAudioPlayer } = await import('expo-audio');
  const { toUri } = await import('../files/address');
  const { speaker } = await import('../speaker');
  const claimSpeaker = () =>
    speaker.claim().catch((error: Error) => console.warn('speaker:', error.name));
  const sound = createAudioPlayer(null, {
    updateInterval: 500,
    // Between two tracks the system would otherwise put an app in the background to sleep.
    keepAudioSessionActive: true,
  });
  /** True from `load` until the new sound is there; reports in between are about the old one. */
  let isOpening = true;
  let startAt = 0;
  let wasPlaying = false;
  /** When the sound began, in ms, until the speaker has been claimed for it once more. */
  let begunAt: number | undefined;
  /** Whether the sound waits for more of itself, as iOS tells, and nobody has paused it since. */
  let isDry = false;
  let mustPlay = false;
  let isOnLockScreen = false;
  /** Whether silence sounds in place of a track that can't be had now. */
  let isResting = false;
  /**
   * Resolves once the last seek has arrived. A sound at its end that is started earlier ends again.
   */
  let jump = Promise.resolve();

  function jumpTo(seconds: number) {
    startAt = seconds;
    const mine = sound
      .seekTo(seconds)
      .catch((error: Error) => console.warn('seek:', error.name))
      .then(() => {
        if (mine === jump) sound.muted = false;
      });
    jump = mine;
  }

  /**
   * A new sound can't be moved before it is there. Until then it plays from its start unheard: if it
   * waited, a locked device would fall asleep over it.
   */
  function beginAt(seconds: number) {
    startAt = seconds;
    sound.muted = seconds > 0;
  }

  function play() {
    mustPlay = true;
    // With the ringer off, Android starts no music before the speaker is claimed for it.
    void Promise.all([claimSpeaker(), jump]).then(() => mustPlay && sound.play());
  }

  function replaceBySilence() {
    isResting = true;
    wasPlaying = false;
    jump = Promise.resolve();
    sound.replace(silence);
  }

  function fail() {
    listener.report('error');
    // The system's own play button needs something to start, also while the queue is paused.
    if (!isResting) replaceBySilence();
  }

  /** The system's own buttons pause the silence, and start it, where the track is meant. */
  function followSilence(isPlaying: boolean) {
    // A report that has been on its way since before a pause is no press.
    if (isPlaying === wasPlaying || (isPlaying && !sound.playing)) return;
    wasPlaying = isPlaying;
    if (isPlaying === mustPlay) return;
    void (isPlaying ? listener.controls.play() : listener.controls.pause());
  }

  sound.addListener('playbackStatusUpdate', (status) => {
    const isAboutSilence = isResting;
    interval.catchUp();
    if (isAboutSilence) {
      if (isResting && status.timeControlStatus !== waiting) followSilence(status.playing);
      return;
    }
    if (status.error) {
      fail();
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
      isDry = status.timeControlStatus === waiting;
      if (!wasPlaying) begunAt = Date.now();
      wasPlaying = true;
      listener.report(status.isBuffering ? 'buffering' : 'playing');
      // A video that gives way to the music lets other apps in once it has stopped, and thereby takes
      // the music's controls off an iPhone's locked screen.
      if (begunAt !== undefined && Date.now() - begunAt >= 1000) {
        begunAt = undefined;
        void claimSpeaker();
      }
    } else if (wasPlaying) {
      wasPlaying = false;
      // iOS tells no error when a sound has waited in vain: it just stops.
      if (isDry) fail();
      else listener.report('paused');
    }
  });

  const remote = requireOptionalNativeModule<RemoteControls>('CorvalaRemoteControls');
  remote?.addListener('onNext', () => void listener.controls.next());
  remote?.addListener('onPrevious', () => void listener.controls.previous());
  remote?.addListener('onPause', () => {
    // A short interruption may be over by now.
    if (!sound.playing) void listener.controls.pause();
  });

  return {
    load(url, seconds) {
      isResting = false;
      isOpening = true;
      wasPlaying = false;
      mustPlay = false;
      jump = Promise.resolve();
      beginAt(seconds);
      // A player that is still playing would start the new sound by itself.
      sound.pause();
      sound.replace({ uri: url.startsWith('file://') ? toUri(url) : url });
    },
    unload() {
      isResting = false;
      isOpening = true;
      wasPlaying = false;
      mustPlay = false;
      startAt = 0;
      sound.pause();
      // Else Android starts it again at the press of a headset's button.
      sound.replace(null);
      sound.clearLockScreenControls();
      remote?.hide();
      isOnLockScreen = false;
    },
    play,
    rest() {
      if (!isResting) {
        replaceBySilence();
      } else if (sound.isLoaded) {
        // Exchanging it would stop it for a moment, like a pause.
        jumpTo(0);
      }
      play();
    },
    pause() {
      mustPlay = false;
      isDry = false;
      if (isResting) wasPlaying = sound.playing;
      sound.pause();
    },
    seek(seconds) {
      if (isOpening) beginAt(seconds);
      else jumpTo(seconds);
    },
    progress() {
      if (isOpening) return { position: startAt, duration: 0, buffered: 0 };
      const { currentTime, duration, muted } = sound;
      const position = muted ? startAt : currentTime;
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
