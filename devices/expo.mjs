import { randomFillSync, randomUUID } from 'node:crypto';
import { createFiles } from './files.mjs';
import { Film } from './film.mjs';
import { createLine } from './line.mjs';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './objects.mjs';
import { createRequests } from './requests.mjs';
import { Sound } from './sound.mjs';
import { readNativeApi, readNativeViews } from './sources.mjs';

/** The native halves of the Expo packages. What their sources don't offer is reported. */
export function createExpoModules({ os, layout, home, platform, images, checkAddress, onError }) {
  const api = readNativeApi(os);
  const views = readNativeViews(os);
  let networkType = 'WIFI';
  const line = createLine();
  const { ask, getCookie, module: ExpoFetchModule } = createRequests(platform, line, checkAddress);
  const sounds = [];
  const films = [];
  /** How the app's sounds share the speaker, and whether they have to. */
  const speaker = {
    mode: { playsInSilentMode: true, interruptionMode: 'mixWithOthers' },
    isRingerOff: false,
    isOtherAppPlaying: false,
  };
  /** Whether the lock screen has the buttons for the next and previous track. */
  let canChangeTrack = false;
  const window = { lock: undefined, buttons: 'dark' };
  const granted = async () => ({ granted: true });
  const answers = {
    ExpoFetchModule,
    FileSystem: createFiles({ home, os, ask, checkAddress }),
    ExpoAudio: {
      AudioPlayer: class extends Sound {
        constructor(...options) {
          super(...options);
          sounds.push(this);
        }
        replace(source) {
          checkAddress(source?.uri);
          super.replace(source);
        }
        get os() {
          return os;
        }
        get line() {
          return line;
        }
        /** Only Android asks the ringer here; iOS plays such sounds unheard. */
        isSilenced() {
          return os === 'android' && speaker.isRingerOff && !speaker.mode.playsInSilentMode;
        }
        /** The package fills the lock screen with its own buttons, which lack those two. */
        updateLockScreenMetadata(metadata) {
          checkAddress(metadata.artworkUrl);
          super.updateLockScreenMetadata(metadata);
          canChangeTrack = false;
        }
      },
      AudioRecorder: SharedObject,
      AudioPlaylist: SharedObject,
      AudioStream: SharedObject,
      setAudioModeAsync: async (mode) => void (speaker.mode = mode),
    },
    CorvalaRemoteControls: {
      show:
        os === 'android' &&
        (async (sound, track) => {
          sound.updateLockScreenMetadata(track);
          canChangeTrack = true;
        }),
      showTrackButtons: os === 'ios' && (() => void (canChangeTrack = true)),
      isOtherAppPlaying: os === 'ios' && (() => speaker.isOtherAppPlaying),
    },
    ExpoVideo: {
      VideoPlayer: class extends Film {
        constructor(...options) {
          super(...options);
          this.os = os;
          films.push(this);
          if (os === 'android') return;
          // Films and sounds share one setting there.
          this.addListener('playingChange', ({ isPlaying }) => {
            const interruptionMode = isPlaying ? 'doNotMix' : 'mixWithOthers';
            speaker.mode = { ...speaker.mode, interruptionMode };
          });
        }
        async replaceAsync(source) {
          checkAddress(source?.uri);
          await super.replaceAsync(source);
        }
      },
    },
    ExpoDevice: { deviceType: layout === 'tablet' ? 2 : 1, isDevice: true },
    ExpoLocalization: { getLocales: () => [{ languageCode: 'zh', languageScriptCode: 'Hans' }] },
    ExponentConstants: { statusBarHeight: 47, executionEnvironment: 'bare' },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ type: networkType }) },
    ExpoCrypto: { getRandomValues: (values) => randomFillSync(values) },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExpoImage: {
      Image: SharedRef,
      loadAsync: async ({ uri }) => Object.assign(new SharedRef(), await images.measure(uri)),
    },
    ExpoCamera: {
      Picture: SharedRef,
      getCameraPermissionsAsync: granted,
      ViewPrototypes: {
        ExpoCamera: { pausePreview: async () => {}, resumePreview: async () => {} },
      },
    },
    ExpoMediaLibrary: { requestPermissionsAsync: granted },
    ExpoNavigationBar: { setStyle: async (style) => void (window.buttons = style) },
    ExpoScreenOrientation: { lockAsync: async (lock) => void (window.lock = lock) },
  };
  const made = new Map();

  function make(name) {
    const offered = api.get(name);
    const known = Object.assign(new NativeModule(), answers[name]);
    return new Proxy(known, {
      get(target, key) {
        if (target[key] === false) return undefined;
        if (typeof key === 'symbol') return target[key];
        const isCall = /Async$|^(set|hide|show|internal|get)[A-Z]?/.test(key);
        if (isCall && !offered.has(key)) onError(new Error(`${os} has no ${name}.${key}`));
        return key in target || !isCall ? target[key] : async () => undefined;
      },
    });
  }
  const modules = new Proxy(
    {},
    {
      get(_, name) {
        if (!api.has(name) || name === 'NativeModulesProxy') return undefined;
        if (!made.has(name)) made.set(name, make(name));
        return made.get(name);
      },
    },
  );
  return {
    ask,
    getCookie,
    sounds,
    window,
    films,
    speaker,
    pressOnLockScreen(event) {
      if (event === 'onPause') sounds[0].pause();
      if (canChangeTrack) modules.CorvalaRemoteControls.emit(event);
    },
    /** Has the sound pause by itself. A moment later, the audio package and our module hear why. */
    pullHeadphones() {
      sounds[0].pause();
      setTimeout(() => {
        sounds[0].pause();
        modules.CorvalaRemoteControls.emit('onPause');
      }, 20);
    },
    /** Connects the device otherwise, such as by `CELLULAR`, or by `NONE` not at all. */
    connect(type) {
      networkType = type;
      line.connect(type !== 'NONE');
      modules.ExpoNetwork.emit('onNetworkStateChanged', { type });
    },
    line,
    global: {
      EventEmitter,
      SharedObject,
      SharedRef,
      NativeModule,
      modules,
      getViewConfig: (module) => views.get(module),
      uuidv4: randomUUID,
    },
  };
}
