import { SharedObject } from './objects.mjs';

/** How long the app's own sounds last, in seconds. */
const lengthOf = ({ uri }) => (/silence/.test(uri) ? 40 : 0.1);

/** A sound of a minute that tells what it does as the audio package's native half does. */
export class Sound extends SharedObject {
  playing = false;
  isLoaded = false;
  currentTime = 0;
  duration = 0;
  muted = false;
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
  get isHeard() {
    return this.playing && !this.muted && !this.isSilence;
  }
  /** Whether the app keeps the device awake with a sound that nobody hears. */
  get isSilence() {
    return this.playing && /silence/.test(this.source?.uri);
  }
  /** Whether a track is on its way over the line. */
  get isAwaited() {
    return this.isStreamed && !this.isLoaded;
  }
  /** Whether the sound comes from the network, and can't go on without it. */
  get isStreamed() {
    return /^http/.test(this.source?.uri);
  }
  async replace(source) {
    const wasLoaded = this.isLoaded;
    Object.assign(this, { source, isLoaded: false, currentTime: 0 });
    if (!source) {
      // Android says that a sound has ended when nothing comes in its place.
      const ended = { isLoaded: true, didJustFinish: true };
      if (wasLoaded && this.os === 'android') setTimeout(() => this.tell(ended));
      return;
    }
    const [{ reason }] = await Promise.allSettled([
      this.isStreamed && this.line.carry('sound'),
      new Promise((resolve) => setTimeout(resolve, 10)),
    ]);
    if (this.source !== source) return;
    if (reason) return this.tell({ error: reason.message });
    const duration = source.assetId ? lengthOf(source) : 60;
    Object.assign(this, { isLoaded: true, duration, playing: this.#wantsToPlay });
    this.tell();
  }
  play() {
    if (this.isSilenced()) return;
    this.#wantsToPlay = true;
    this.playing = this.isLoaded;
    setTimeout(() => this.tell());
    const { source } = this;
    if (!source?.assetId) return;
    setTimeout(() => this.source === source && this.finish(), lengthOf(source) * 1000);
  }
  pause() {
    // Android says nothing of the pause of a sound that waits for the line.
    const isTold = this.os === 'ios' ? this.#wantsToPlay : this.playing;
    this.#wantsToPlay = false;
    this.playing = false;
    if (isTold) setTimeout(() => this.tell());
  }
  /** Plays to its end. Both systems report first that the sound has stopped. */
  finish() {
    this.playing = false;
    this.currentTime = this.duration;
    this.tell();
    this.tell({ didJustFinish: true });
  }
  /** Waits for more than was loaded. */
  runDry() {
    this.playing = false;
    // Android still calls this playing.
    const waiting = { timeControlStatus: 'waitingToPlayAtSpecifiedRate' };
    this.tell({ isBuffering: true, ...(this.os === 'ios' ? waiting : { playing: true }) });
  }
  /** Ends with what was loaded, as a lost line makes it. iOS tells of no error then. */
  breakOff() {
    if (!this.isStreamed || !this.playing) return;
    this.runDry();
    if (this.os === 'android') this.tell({ error: 'no connection' });
    this.tell();
  }
  async seekTo(seconds) {
    await new Promise((resolve) => setTimeout(resolve, 10));
    this.currentTime = seconds;
    this.tell();
  }
  remove() {}
  release() {
    this.isReleased = true;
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
