import type { VideoControls } from './types';

let shown: VideoControls | null = null;

/** The video on screen, so that starting audio can pause it. */
export const VideoPlayerHandle = {
  setRef(video: VideoControls | null) {
    if (shown && video && shown !== video) shown.pause();
    shown = video;
  },
  /** Gives the place back, unless another video has taken it since. */
  release(video: VideoControls) {
    if (shown === video) shown = null;
  },
  play: () => shown?.play(),
  pause: () => shown?.pause(),
};
