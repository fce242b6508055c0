import { SharedObject } from './objects.mjs';

/** A sound of a minute that tells what it does as the audio package's native half does. */
export class Sound extends SharedObject {
  playing = false;
  isLoaded = false;
  currentTime = 0;
  duration = 0;
  #wantsToPlay = false;

  constructor(source) {
    super();
    if (source) this.replace(source);
  }
  tell(more) {
    const { playing, isLoaded, currentTime, duration } = this;
    const timeControlStatus = playing ? 'playing' : 'paused';
    const status = { playing, isLoaded, currentTime, duration, timeControlStatus };
    this.emit('playbackStatusUpdate', { ...status, isBuffering: !isLoaded, ...more });
  }
  /** Whether the sound comes from the network, and can't go on without it. */
  get isStreamed() {
    return /^http/.test(this.source?.uri);
  }
  replace(source) {
    Object.assign(this, { source, isLoaded: false, currentTime: 0 });
    setTimeout(() => {
      if (this.source !== source) return;
      if (this.isStreamed && !this.isOnline()) return this.tell({ error: 'no connection' });
      Object.assign(this, { isLoaded: true, duration: 60, playing: this.#wantsToPlay });
      this.tell();
    }, 10);
  }
  play() {
    this.#wantsToPlay = true;
    this.playing = this.isLoaded;
    setTimeout(() => this.tell());
  }
  pause() {
    this.#wantsToPlay = false;
    this.playing = false;
    setTimeout(() => this.tell());
  }
  /** Plays to its end. Both systems report first that the sound has stopped. */
  finish() {
    this.playing = false;
    this.currentTime = this.duration;
    this.tell();
    this.tell({ didJustFinish: true });
  }
  /** Ends with what was loaded, as a lost line makes it. */
  breakOff() {
    if (!this.isStreamed || !this.playing) return;
    this.playing = false;
    this.tell();
    this.tell({ error: 'no connection' });
  }
  async seekTo(seconds) {
    this.currentTime = seconds;
    this.tell();
  }
  setActiveForLockScreen(_isActive, metadata) {
    this.updateLockScreenMetadata(metadata);
  }
  updateLockScreenMetadata(metadata) {
    // Throws for anything but a whole address, as the native halves do.
    if (metadata.artworkUrl) new URL(metadata.artworkUrl);
    this.lockScreen = metadata;
  }
  clearLockScreenControls() {
    this.lockScreen = undefined;
  }
}
