export interface Track {
  id: string;
  /** An address on the server, or the `file://` name of a downloaded file. */
  url: string;
  title: string;
  artist: string;
  album: string;
  artwork: string;
  /** Length in seconds as the server tells it. `Progress.duration` is that of the sound itself. */
  duration: number;
}

export type PlaybackState =
  'none' | 'loading' | 'ready' | 'playing' | 'paused' | 'buffering' | 'stopped' | 'ended' | 'error';

export type RepeatMode = 'track' | 'queue' | 'off';

/** Times in seconds of the active track; all 0 while nothing is loaded. */
export interface Progress {
  position: number;
  duration: number;
  buffered: number;
}

export interface PlayerEvents {
  state: PlaybackState;
  /** `index` is missing when the queue has been emptied. */
  activeTrack: { index?: number };
  /** Sent once a second while playing. */
  progress: Progress;
  /** Whether the sound that was asked for keeps the listener waiting; short waits aren't told. */
  waiting: boolean;
  /**
   * A track has failed more than once in a row, while the device is connected. Its next try waits
   * for what a listener does about it, but not for long.
   */
  failing: { index: number; waitFor: (mend: Promise<unknown>) => void };
}

export interface Player {
  /** Nothing sounds before this; what was asked for until then is carried out afterwards. */
  setUp(): Promise<void>;
  /** Replaces the queue and stands at its first track. Goes on playing if it was playing. */
  setQueue(tracks: Track[]): Promise<void>;
  /** Replaces the queue around the active track, which goes on and stands at `index` from now on. */
  exchangeQueue(tracks: Track[], index: number): Promise<void>;
  /** Empties the queue and stops. */
  reset(): Promise<void>;
  /** Goes to the start of the track at `index`; an index outside the queue changes nothing. */
  skip(index: number): Promise<void>;
  next(): Promise<void>;
  previous(): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  stop(): Promise<void>;
  seek(seconds: number): Promise<void>;
  setRepeatMode(mode: RepeatMode): Promise<void>;
  /** Changes what the lock screen says about a track, or where it is loaded from the next time. */
  updateTrack(index: number, changes: Partial<Omit<Track, 'id'>>): Promise<void>;

  getState(): PlaybackState;
  isWaiting(): boolean;
  /** Whether a track was asked for to sound, also while it is still on its way. */
  isWanted(): boolean;
  getQueue(): readonly Track[];
  getTrack(index: number): Track | undefined;
  /** Undefined while the queue is empty. */
  getActiveIndex(): number | undefined;
  /** The position at this very moment: read it as often as a smooth progress bar needs. */
  getProgress(): Progress;

  listen<Name extends keyof PlayerEvents>(
    name: Name,
    listener: (event: PlayerEvents[Name]) => void,
  ): () => void;
}

/** What the queue needs of a device: one sound at a time, and the system's own controls. */
export interface SoundOutput {
  /** Replaces the sound and stands at `startAt` seconds, silent until `play`. */
  load(url: string, startAt: number): void;
  unload(): void;
  /**
   * Lets silence sound until the next `load`, for half a minute from the last call on. A locked
   * device would otherwise fall asleep, and the queue with it. Browsers don't.
   */
  rest?(): void;
  play(): void;
  pause(): void;
  seek(seconds: number): void;
  progress(): Progress;
  /** Tells the lock screen and notification what is playing. */
  show(track: Track): void;
}

export type OpenOutput = (listener: SoundListener) => Promise<SoundOutput>;

export type SoundReport = 'loaded' | 'playing' | 'buffering' | 'paused' | 'ended' | 'error';

interface SoundListener {
  /**
   * Reports 'paused' also when the system did it: a call, headphones pulled out, the lock screen.
   */
  report(what: SoundReport): void;
  /** What the buttons of lock screen, notification and headphones call. */
  controls: Pick<Player, 'play' | 'pause' | 'next' | 'previous' | 'seek'>;
}
