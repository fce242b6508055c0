import { vi } from 'vitest';

import silence from '@/assets/sounds/silence.mp3';
import type { OpenOutput, Track } from './types';

/** A track whose file has its name. */
export const track = (name: string): Track => ({
  id: name,
  url: `https://corvala.example/${name}`,
  title: name,
  artist: '',
  album: '',
  artwork: '',
  duration: 100,
});
export const tracks = (names: string) => names.split(' ').map(track);

/**
 * A pretend sound that tests steer and listen to, the same for the outputs of devices and browsers.
 */
export interface FakeSound {
  openOutput: OpenOutput;
  /** The address that sounds now. */
  heard(): string | undefined;
  position(): number;
  playTo(seconds: number): void;
  finish(): void;
  /** Stops the sound as a phone call or pulled headphones do. */
  interrupt(): void;
  /** Presses pause on the locked screen, where it counts for a track on its way too. */
  pressPause(): void;
  pressPlay(): void;
  /** Stops the sound until more of it has been loaded. */
  stall(): void;
  /** Breaks the sound off, as a lost line does once all that was loaded has been heard. */
  breakOff(): void;
  /**
   * Whether the line carries nothing from now on. It refuses nothing either: what is asked of it
   * hangs until its time limit, or until the line is back.
   */
  cutLine(isCut: boolean): void;
}

const length = 100;
let isLineCut = false;
const cutLine = (isCut: boolean) => void (isLineCut = isCut);

/** Whether the line carries something within so many ms. */
async function isCarried(limit: number) {
  for (let waited = 0; isLineCut && waited < limit; waited += 20) {
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  return !isLineCut;
}

/** What an address of the pretend server answers with. */
export async function ask(address: string) {
  if (!(await isCarried(9000))) return undefined;
  return address.includes('troubled') ? 503 : 200;
}

/** Whether a track can be had, once that is clear. */
async function canLoad(address: string) {
  await new Promise((resolve) => setTimeout(resolve, 5));
  return (await isCarried(20_000)) && !/broken|troubled/.test(address);
}
/** Addresses whose server never answers. */
const isEndless = (address: string) => address.includes('never');

class FakeElement extends EventTarget {
  currentTime = 0;
  duration = NaN;
  playbackRate = 1;
  paused = true;
  ended = false;
  readyState = 2;
  readonly HAVE_FUTURE_DATA = 3;
  buffered = { length: 1, start: () => 0, end: () => length };
  #src = '';

  tell(name: string) {
    this.dispatchEvent(new Event(name));
  }
  get src() {
    return this.#src;
  }
  set src(address: string) {
    this.#src = address;
    Object.assign(this, { duration: NaN, currentTime: 0, paused: true, ended: false });
    void canLoad(address).then((isThere) => {
      if (this.#src !== address || isEndless(address)) return;
      if (!isThere) return this.tell('error');
      this.duration = length;
      this.tell('loadedmetadata');
      if (!this.paused) this.tell('playing');
    });
  }
  removeAttribute() {
    this.#src = '';
  }
  load() {
    this.duration = NaN;
  }
  async play() {
    this.paused = false;
    this.ended = false;
    if (this.duration) setTimeout(() => !this.paused && this.tell('playing'));
  }
  pause() {
    if (this.paused) return;
    this.paused = true;
    setTimeout(() => this.tell('pause'));
  }
}

export async function browserSound(): Promise<FakeSound> {
  const element = new FakeElement();
  vi.stubGlobal('Audio', function Audio() {
    return element;
  });
  vi.stubGlobal('document', new EventTarget());
  vi.stubGlobal('window', new EventTarget());
  const onAction = new Map<string, () => void>();
  const mediaSession = {
    setActionHandler: (name: string, handler: () => void) => onAction.set(name, handler),
    setPositionState() {},
  };
  vi.stubGlobal('navigator', { onLine: true, mediaSession });
  vi.stubGlobal('MediaMetadata', Object);
  const { openOutput } = await import('./output');
  return {
    openOutput,
    heard: () => (element.paused || !element.duration ? undefined : element.src),
    position: () => element.currentTime,
    playTo: (seconds) => void (element.currentTime = seconds),
    finish() {
      Object.assign(element, { currentTime: length, ended: true, paused: true });
      element.tell('pause');
      element.tell('ended');
    },
    interrupt: () => element.pause(),
    pressPause: () => onAction.get('pause')!(),
    pressPlay: () => onAction.get('play')!(),
    stall: () => element.tell('waiting'),
    breakOff() {
      element.duration = NaN;
      element.tell('error');
    },
    cutLine,
  };
}

/** What listens to the system's own controls on a device. */
const onRemote = new Map<string, () => void>();

export async function deviceSound(): Promise<FakeSound> {
  let tell = (_status: object) => {};
  let uri = '';
  let ending: ReturnType<typeof setTimeout>;
  /** Silence that sounds ends after 40 seconds, unless it begins anew. */
  function begin() {
    clearTimeout(ending);
    if (uri === silence) ending = setTimeout(() => sound.playing && finish(), 40_000);
  }
  const sound = {
    playing: false,
    isLoaded: false,
    currentTime: 0,
    duration: 0,
    addListener: (_name: string, listener: typeof tell) => void (tell = listener),
    replace(source: { uri: string } | typeof silence | null) {
      const address = typeof source === 'object' ? (source?.uri ?? '') : String(source);
      uri = address;
      Object.assign(sound, { isLoaded: false, currentTime: 0, duration: 0 });
      if (!source) return;
      begin();
      void (address === silence ? Promise.resolve(true) : canLoad(address)).then((isThere) => {
        if (uri !== address || isEndless(uri)) return;
        if (!isThere) return tell({ ...sound, error: 'not found' });
        Object.assign(sound, { isLoaded: true, duration: length });
        tell({ ...sound });
      });
    },
    play() {
      // As on devices, a sound that is started at its end ends again.
      if (sound.isLoaded && sound.currentTime >= length) return finish();
      sound.playing = true;
      setTimeout(() => tell({ ...sound }));
    },
    pause() {
      const onItsWay = { ...sound };
      sound.playing = false;
      setTimeout(() => {
        tell(onItsWay);
        tell({ ...sound });
      });
    },
    async seekTo(seconds: number) {
      await new Promise((resolve) => setTimeout(resolve, 5));
      sound.currentTime = seconds;
      if (seconds === 0) begin();
    },
    setActiveForLockScreen() {},
    updateLockScreenMetadata() {},
    clearLockScreenControls() {},
  };
  function finish() {
    Object.assign(sound, { playing: false, currentTime: length });
    // Systems may report that the sound has stopped before they report that it has ended.
    tell({ ...sound });
    tell({ ...sound, didJustFinish: true });
  }
  vi.doMock('expo-file-system', () => ({ Paths: { document: { uri: 'file:///documents/' } } }));
  vi.doMock('expo', () => ({
    requireOptionalNativeModule: () => ({
      addListener: (name: string, listener: () => void) => void onRemote.set(name, listener),
      hide() {},
    }),
  }));
  vi.doMock('expo-audio', () => ({
    createAudioPlayer: () => sound,
    setAudioModeAsync: async () => {},
  }));
  // Named with its ending, because tests otherwise get the browser's module.
  const { openOutput } = await vi.importActual<{ openOutput: OpenOutput }>('./output.ts');
  return {
    openOutput,
    heard: () => (sound.playing && sound.isLoaded && uri !== silence ? uri : undefined),
    position: () => sound.currentTime,
    playTo: (seconds) => void (sound.currentTime = seconds),
    finish,
    interrupt: () => sound.pause(),
    pressPause() {
      sound.pause();
      onRemote.get('onPause')!();
    },
    pressPlay: () => sound.play(),
    stall: () =>
      tell({
        ...sound,
        playing: false,
        isBuffering: true,
        timeControlStatus: 'waitingToPlayAtSpecifiedRate',
      }),
    breakOff() {
      sound.playing = false;
      tell({ ...sound });
      tell({ ...sound, error: 'connection lost' });
    },
    cutLine,
  };
}
