import { SharedObject } from './objects.mjs';

/** A film of a minute that tells what it does as the video package's native half does. */
export class Film extends SharedObject {
  playing = false;
  /** True at the end of a film, until it is paused: Android then starts the next source by itself. */
  #goesOn = false;
  status = 'idle';
  currentTime = 0;
  duration = 0;
  availableAudioTracks = [];
  availableVideoTracks = [];
  audioTrack = null;

  constructor(source) {
    super();
    if (source) void this.replaceAsync(source);
  }
  replace(source) {
    void this.replaceAsync(source);
  }
  async replaceAsync(source) {
    Object.assign(this, { status: source ? 'loading' : 'idle', currentTime: 0, duration: 0 });
    await new Promise((resolve) => setTimeout(resolve, 10));
    // To Android an empty player is one that has reached its end.
    if (!source && this.os === 'android') this.emit('playToEnd');
    if (!source) return;
    Object.assign(this, { status: 'readyToPlay', duration: 60 });
    this.emit('statusChange', { status: this.status });
    const { duration, availableAudioTracks, availableVideoTracks } = this;
    const tracks = { availableAudioTracks, availableVideoTracks };
    this.emit('sourceLoad', { videoSource: source, duration, ...tracks });
    if (this.#goesOn) this.play();
  }
  #turn(playing) {
    if (playing === this.playing) return;
    this.playing = playing;
    setTimeout(() => this.emit('playingChange', { isPlaying: playing }));
  }
  play() {
    this.#goesOn = false;
    this.#turn(true);
  }
  pause() {
    this.#goesOn = false;
    this.#turn(false);
  }
  finish() {
    this.#goesOn = this.os === 'android' && !this.loop;
    this.currentTime = this.duration;
    // After what it has told before.
    setTimeout(() => {
      this.emit('timeUpdate', { currentTime: this.duration });
      this.emit('playToEnd');
    });
    if (!this.loop) return this.#turn(false);
    this.currentTime = 0;
    if (this.os === 'android') return;
    // iOS stops for a moment, and starts anew.
    this.#turn(false);
    this.#turn(true);
  }
  replay() {
    this.currentTime = 0;
    this.play();
  }
}
