import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What a video view is told to do. Each of these is safe at any time. */
export interface VideoControls {
  play(): void;
  pause(): void;
  seek(seconds: number): void;
}

export interface LoadedVideo {
  /** Length in seconds. */
  duration: number;
  /** Names of the sound tracks that the stream offers. */
  sounds: string[];
  /** Size of the picture in pixels; undefined when the stream doesn't tell it. */
  picture?: { width: number; height: number };
}

export interface VideoViewProps {
  ref?: Ref<VideoControls>;
  /** Address of a file or of a stream's playlist. A new address is played in the same view. */
  source: string;
  /** Where a new source begins, in seconds; read when the source changes. */
  startAt?: number;
  /** Name of the sound track to play; the stream's first one when left out. */
  sound?: string;
  /** Shows the whole picture with bars beside it, or fills the view. */
  fit?: 'contain' | 'cover';
  loops?: boolean;
  /** Shows the platform's own controls, with its own fullscreen. */
  hasControls?: boolean;
  /** How that fullscreen is turned. */
  fullscreen?: 'landscape' | 'portrait';
  style?: StyleProp<ViewStyle>;
  /** Called when another source begins to load. */
  onOpen?: (startAt: number) => void;
  /** Called once for each source, when its first picture shows. */
  onLoad?: (video: LoadedVideo) => void;
  /** Called several times a second while the video plays, and after each seek. */
  onProgress?: (seconds: number) => void;
  /** Called when a seek that was asked for has arrived. */
  onSeek?: () => void;
  /** Called when it starts or stops, whoever decided so: the app, the user, a call, the end. */
  onPlayingChange?: (isPlaying: boolean) => void;
  /** Called when it wants to play but has nothing to show yet, and when that is over. */
  onWaitingChange?: (isWaiting: boolean) => void;
  onEnd?: () => void;
  /** Called when the source can't be played, or broke off. */
  onError?: () => void;
  onFullscreenChange?: (isFullscreen: boolean) => void;
}
