export interface Effect {
  /** Length in seconds. */
  duration: number;
  /** Resolves when the sound is over: true at its end, false when it broke off or was stopped. */
  play(): Promise<boolean>;
  stop(): void;
  seek(seconds: number): void;
  setVolume(volume: number): void;
  /** Stops the sound and frees its memory; it can't be played afterwards. */
  release(): void;
}

export interface SoundEffects {
  /** One of the app's own sounds, such as "press.mp3", or the path of a file. */
  load(name: string): Promise<Effect>;
  /** How effects and music share the speaker; "Ambient" also keeps to the silent switch. */
  setCategory(category: 'Playback' | 'Ambient', mixes: boolean): Promise<void>;
}
