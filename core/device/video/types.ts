import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What a video view is told to do. Each of these is safe at any time. */
export interface VideoControls {
  play(): void;
  pause(): void;
  seek(seconds: number): void;
}

export interface LoadedVideo {
  /** In seconds. */
  duration: number;
  /** The sounds that the stream carries beside one another, by their names. */
  sounds: string[];
}

export interface VideoViewProps {
  ref?: Ref<VideoControls>;
  /** The address of a file or of a stream's playlist. Another one takes its place in this view. */
  source: string;
  /** Where a new source begins, in seconds; read when the source changes. */
  startAt?: number;
  /** One of the stream's sounds by its name, in place of its first. */
  sound?: string;
  /** Whole, with bars beside it, or filling the view. */
  fit?: 'contain' | 'cover';
  loops?: boolean;
  /** Shows the platform's own controls, with its own fullscreen. */
  hasControls?: boolean;
  /** How that fullscreen stands. */
  fullscreen?: 'landscape' | 'portrait';
  style?: StyleProp<ViewStyle>;
  /** Another source begins to load. */
  onOpen?: (startAt: number) => void;
  /** Once for each source, when it stands at its first picture. */
  onLoad?: (video: LoadedVideo) => void;
  /** Several times a second while it plays, and after each seek. */
  onProgress?: (seconds: number) => void;
  /** A seek that was asked for has arrived. */
  onSeek?: () => void;
  /** It plays or stands, whoever decided so: the app, the user, a call, the end. */
  onPlayingChange?: (isPlaying: boolean) => void;
  /** It wants to play and has nothing to show yet. */
  onWaitingChange?: (isWaiting: boolean) => void;
  onEnd?: () => void;
  /** The source can't be played, or broke off. */
  onError?: () => void;
  onFullscreenChange?: (isFullscreen: boolean) => void;
}
