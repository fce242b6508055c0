import { useEffect, useEffectEvent, useState } from 'react';
import { player } from '@/core/device/player';
import { VideoPlayerHandle } from '@/core/device/video/VideoPlayerHandle';
import type { VideoControls, VideoViewProps } from '@/core/device/video';
import { useOwnPageShows } from '@/core/navigation/belonging';
import { createStore, useStore } from '@/core/store';
import { useKeepAwake } from './useKeepAwake';

interface VideoState {
  /** It plays, or will as soon as it can. */
  isPlaying: boolean;
  isWaiting: boolean;
  isLoaded: boolean;
  hasEnded: boolean;
  hasFailed: boolean;
  /** In seconds, 0 until it is loaded. */
  duration: number;
}

const unloaded: VideoState = {
  isPlaying: false,
  isWaiting: false,
  isLoaded: false,
  hasEnded: false,
  hasFailed: false,
  duration: 0,
};

/** One video of a page: what it does now, and the controls that every part of the page may use. */
function openVideo() {
  const state = createStore(unloaded);
  const position = createStore(0);
  let view: VideoControls | null = null;
  let begun: string | number | undefined;
  const set = (changes: Partial<VideoState>) => state.set({ ...state.get(), ...changes });
  /** Until a seek arrives, reports still tell the place before it. */
  let isSeeking = false;

  const controls: VideoControls = {
    play() {
      set({ isPlaying: true, hasEnded: false });
      view?.play();
    },
    pause() {
      if (state.get().isPlaying) set({ isPlaying: false });
      view?.pause();
    },
    seek(seconds) {
      const { duration } = state.get();
      position.set(Math.max(0, duration ? Math.min(seconds, duration) : seconds));
      set({ hasEnded: false });
      isSeeking = state.get().isLoaded;
      view?.seek(position.get());
    },
  };

  return {
    state,
    position,
    set,
    controls,
    /** Whether this video hasn't begun yet. What was paused isn't started again by itself. */
    begin(subject: string | number | undefined) {
      const isNew = subject !== begun;
      begun = subject;
      return isNew;
    },
    endSeek() {
      isSeeking = false;
    },
    moved(seconds: number) {
      if (!isSeeking) position.set(seconds);
    },
    attach(shown: VideoControls | null) {
      view = shown;
      if (shown && state.get().isPlaying) shown.play();
    },
  };
}

interface VideoOptions {
  /** Tells one video from the next. */
  subject: string | number;
  /** Whether the page means this video, when it holds several. */
  isActive?: boolean;
  /** A video that becomes active starts by itself. */
  startsItself?: boolean;
  /** The screen stays lit while it plays. */
  keepsAwake?: boolean;
}

/**
 * A video on a page, under the one rule that all follow: only the active video of the page in front
 * plays. Music gives way to it and it to music; what was covered stays paused until it is asked for.
 *
 *     const video = useVideo({ subject: episode.id, isActive });
 *     <VideoView {...video.view} source={episode.video_url} style={styles.video} />
 *     <Button onPress={video.toggle}>{video.isPlaying ? pause : play}</Button>
 *
 * The position changes several times a second, so what shows it asks by `useStore(video.position)`.
 * Streams with clarities and languages come from `useTracks`, a whole player is `HlsVideo`, and
 * videos that one swipes through stand in the kit's `VerticalPager`.
 */
export function useVideo({
  subject,
  isActive = true,
  startsItself = true,
  keepsAwake = false,
}: VideoOptions) {
  const [video] = useState(openVideo);
  const { controls, set, position, begin } = video;
  const state = useStore(video.state);
  const isInFront = useOwnPageShows() && isActive;

  useEffect(() => {
    if (!isInFront) return;
    VideoPlayerHandle.setRef(controls);
    return () => {
      controls.pause();
      VideoPlayerHandle.release(controls);
    };
  }, [isInFront, controls]);

  const start = useEffectEvent(() => startsItself && controls.play());
  useEffect(() => {
    // A page that is opened may come to the front a moment after it is drawn.
    if (!isActive) begin(undefined);
    else if (isInFront && begin(subject)) start();
  }, [isActive, isInFront, subject, begin]);

  useKeepAwake(keepsAwake && isInFront && state.isPlaying);

  const view = {
    ref: video.attach,
    onOpen(startAt) {
      video.endSeek();
      position.set(startAt);
      set({ isLoaded: false, hasFailed: false, hasEnded: false, isWaiting: false });
    },
    onLoad: ({ duration }) => set({ isLoaded: true, hasFailed: false, duration: duration || 0 }),
    onProgress: video.moved,
    onSeek: video.endSeek,
    onPlayingChange(isPlaying) {
      // The platform's own controls and buttons outside of the app start it too.
      if (isPlaying && ['playing', 'buffering', 'loading'].includes(player.getState()))
        void player.pause();
      set({ isPlaying, ...(isPlaying && { hasEnded: false }) });
    },
    onWaitingChange: (isWaiting) => set({ isWaiting }),
    onEnd: () => set({ hasEnded: true, isPlaying: false }),
    onError: () => set({ hasFailed: true, isWaiting: false, isPlaying: false }),
  } satisfies Partial<VideoViewProps>;

  return {
    ...state,
    ...controls,
    position,
    toggle: () => (state.isPlaying ? controls.pause() : controls.play()),
    /** For the `VideoView`. */
    view,
  };
}

export type Video = ReturnType<typeof useVideo>;
