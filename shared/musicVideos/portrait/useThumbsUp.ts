import { useRef } from 'react';
import { isSignedIn } from '@/core/session';
import { setFavorite } from '@/shared/favorites/setFavorite';
import type { MusicVideoRecord } from '../records';

export type ChangeVideo = (to: (video: MusicVideoRecord) => MusicVideoRecord) => void;

const liked = (video: MusicVideoRecord, on: boolean): MusicVideoRecord =>
  video.in_favorites === on
    ? video
    : {
        ...video,
        in_favorites: on,
        favorite_count: Math.max(0, video.favorite_count + (on ? 1 : -1)),
      };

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
    const isDone = await setFavorite('musicVideo', video.music_video_id, on);
    if (!isDone && press === presses.current) change((held) => liked(held, !on));
  };
}
