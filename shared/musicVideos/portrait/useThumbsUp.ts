import { useRef } from 'react';
import { useOwnPage } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { liked } from '@/shared/favorites/liked';
import { setFavorite } from '@/shared/favorites/setFavorite';
import type { MusicVideoRecord } from '../records';

export type ChangeVideo = (to: (video: MusicVideoRecord) => MusicVideoRecord) => void;

interface ThumbsUpOptions {
  video: MusicVideoRecord | undefined;
  change: ChangeVideo;
  /** Plays on. Called when a paused video gets a thumb up, as the listener wants to see it. */
  play: () => void;
  askToSignIn: () => void;
}

/** A thumb up. It shows at once, and disappears again if the server refuses. */
export function useThumbsUp({ video, change, play, askToSignIn }: ThumbsUpOptions) {
  const presses = useRef(0);
  const { isShown } = useOwnPage();
  return async () => {
    if (!video) return;
    if (!isSignedIn()) {
      askToSignIn();
      return;
    }
    const on = !video.in_favorites;
    const press = ++presses.current;
    change((held) => liked(held, on));
    play();
    const onSignedOut = () => isShown() && askToSignIn();
    const isDone = await setFavorite(
      'musicVideo',
      video.music_video_id,
      on,
      undefined,
      onSignedOut,
    );
    // Set again after a success, as a load that started earlier may have brought the old state.
    if (press === presses.current) change((held) => liked(held, isDone ? on : !on));
  };
}
