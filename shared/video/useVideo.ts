import { useEffect, useEffectEvent, useState } from 'react';
import { player } from '@/core/device/player';
import { VideoPlayerHandle } from '@/core/device/video/VideoPlayerHandle';
import type { LoadedVideo, VideoControls, VideoViewProps } from '@/core/device/video';
import { useOwnPageShows } from '@/core/navigation/belonging';
import { createStore, useStore } from '@/core/store';
import { useKeepAwake } from './useKeepAwake';
import { useOpening, type OpeningOptions } from './useOpening';

interface VideoState extends Pick<LoadedVideo, 'picture'> {
  /** True while it plays, and while it waits to go on. */
  isPlaying: boolean;
  isWaiting: boolean;
  isLoaded: boolean;
  hasEnded: boolean;
  hasFailed: boolean;
  /** True once it has failed while it played: it goes on when it is opened again. */
  hasBrokenOff: boolean;
  /** Length in seconds; 0 until it is loaded. */
  duration: number;
}

const unloaded: VideoState = {
  isPlaying: false,
  isWaiting: false,
  isLoaded: false,
  hasEnded: false,
  hasFailed: false,
  hasBrokenOff: false,
  duration: 0,
};

/** One video of a page: what it does now, and the controls that every part of the page may use. */
function openVideo() {
  const state = createStore(unloaded);
  const position = createStore(0);
  let view: VideoControls | null = null;
  let begun: string | number | undefined;
  const set = (changes: Partial<VideoState>) => state.set({ ...state.get(), ...changes });
  /** True until a seek has arrived; reports in between still have the old position. */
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

  /** Has the view play if the video does, as it may be new or have another source. */
  function playOn() {
    if (state.get().isPlaying) view?.play();
  }

  return {
    state,
    position,
    set,
    controls,
    /** Starts the video if it hasn't begun yet; one that was paused isn't started again. */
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
    playOn,
    attach(shown: VideoControls | null) {
      view = shown;
      playOn();
    },
  };
}

export interface VideoOptions extends OpeningOptions {
  /** Whether this is the present video of a page that holds several. */
  isActive?: boolean;
  /** Starts the video by itself when it becomes active. */
  startsItself?: boolean;
  /** Keeps the screen lit while it plays. */
  keepsAwake?: boolean;
}

/**
 * A video on a page, under the one rule that all follow: only the active video of the page in front
 * plays. Music gives way to it and it to music; what was covered stays paused until it is asked for.
 *
 *     const video = useVideo({ subject: song.id, addresses: [song.video_url], renew: load.loadNow });
 *     <VideoView key={video.attempt} {...video.view} style={styles.video} />
 *     <Button onPress={video.toggle}>{video.isPlaying ? pause : play}</Button>
 *
 * The position changes several times a second, so what shows it asks by `useStore(video.position)`.
 * Streams with clarities and languages come from `useTracks`, a whole player is `HlsVideo`, and
 * videos that one swipes through stand in the kit's `VerticalPager`.
 */
export function useVideo({
  isActive = true,
  startsItself = true,
  keepsAwake = false,
  ...options
}: VideoOptions) {
  const [video] = useState(openVideo);
  const { controls, set, position, begin } = video;
  const state = useStore(video.state);
  const { reopen, ...opening } = useOpening(options, state.hasFailed, position);
  const { addresses, startAt, attempt, renewal } = opening;
  const { subject } = options;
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
    // A page may come to the front a moment after it was drawn, so the video begins only then.
    if (!isActive) begin(undefined);
    else if (isInFront && begin(subject)) start();
  }, [isActive, isInFront, subject, begin]);

  const goOn = useEffectEvent(() => isInFront && state.hasBrokenOff && controls.play());
  useEffect(() => void goOn(), [attempt]);

  useKeepAwake(keepsAwake && isInFront && state.isPlaying);

  const view = {
    ref: video.attach,
    source: renewal ? '' : (addresses[0] ?? ''),
    startAt,
    onOpen(startAt) {
      video.endSeek();
      position.set(startAt);
      // In another clarity it is still at its end.
      const hasEnded = startAt > 0 && video.state.get().hasEnded;
      set({ isLoaded: false, hasFailed: false, hasEnded, isWaiting: false });
    },
    onLoad: ({ duration, picture }) =>
      set({ isLoaded: true, hasFailed: false, duration: duration || 0, picture }),
    onProgress: video.moved,
    onSeek: video.endSeek,
    onPlayingChange(isPlaying) {
      // The platform's own controls, and buttons outside of the app, can start the video too.
      if (isPlaying && ['playing', 'buffering', 'loading'].includes(player.getState()))
        void player.pause();
      set({ isPlaying, ...(isPlaying && { hasEnded: false }) });
    },
    onWaitingChange: (isWaiting) => set({ isWaiting }),
    onEnd: () => set({ hasEnded: true, isPlaying: false }),
    onError() {
      const { hasFailed, isPlaying } = video.state.get();
      // It may be told once more.
      if (!hasFailed) set({ hasBrokenOff: isPlaying });
      set({ hasFailed: true, isWaiting: false, isPlaying: false });
    },
  } satisfies VideoViewProps;

  function reload() {
    view.onOpen(position.get());
    void reopen();
  }

  return {
    ...state,
    ...controls,
    ...opening,
    position,
    playOn: video.playOn,
    toggle: () => (state.isPlaying ? controls.pause() : controls.play()),
    /** Loads a failed video anew, with its record, from where it broke off. */
    reload,
    /** The same for a listener who asks for it. */
    retry() {
      reload();
      controls.play();
    },
    /** Properties for the `VideoView`. */
    view,
  };
}

export type Video = ReturnType<typeof useVideo>;
