export interface Effect {
  /** In seconds. */
  duration: number;
  /** Tells when it is over: true at its end, false when it broke off or was stopped. */
  play(): Promise<boolean>;
  stop(): void;
  seek(seconds: number): void;
  setVolume(volume: number): void;
  /** Stops it and gives its memory back; it can't be played afterwards. */
  release(): void;
}

export interface SoundEffects {
  /** One of the app's own sounds, such as "press.mp3", or the path of a file. */
  load(name: string): Promise<Effect>;
  /** How effects and music share the speaker; "Ambient" also keeps to the silent switch. */
  setCategory(category: 'Playback' | 'Ambient', mixes: boolean): Promise<void>;
}
