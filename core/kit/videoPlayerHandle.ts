interface VideoPlayer {
  play(): void;
  pause(): void;
}

let player: VideoPlayer | null = null;

/** The video on screen, so that starting audio can pause it. */
export const VideoPlayerHandle = {
  setRef(shown: VideoPlayer | null) {
    player = shown;
  },
  play: () => player?.play(),
  pause: () => player?.pause(),
};
