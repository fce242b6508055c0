import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import vm from 'node:vm';
import { createDrawing } from './drawing.mjs';
import { createEngine } from './engine.mjs';
import { createExpoModules } from './expo.mjs';
import { createImages } from './images.mjs';
import { createReactModules } from './reactNative.mjs';
import { createSockets } from './sockets.mjs';
import { createTimers } from './timers.mjs';
import { createWorklets } from './worklets.mjs';

export const sizes = { phone: { width: 390, height: 844 }, tablet: { width: 1180, height: 820 } };
const insets = { top: 47, bottom: 24, left: 0, right: 0 };

const scripts = new Map();
function scriptOf(bundle) {
  if (!scripts.has(bundle)) {
    scripts.set(bundle, new vm.Script(readFileSync(bundle, 'utf8'), { filename: bundle }));
  }
  return scripts.get(bundle);
}

/** Signs a user in, and returns what an earlier start of the app has kept of them. */
async function signIn(username, language, platform, ask) {
  await ask(`${platform}/api/v1/user/login/`, {
    method: 'POST',
    headers: [['Content-Type', 'application/json']],
    body: JSON.stringify({ username_or_email: username, password: 'corvala-dev' }),
  });
  // Without its cookie, the server leaves out what only the owner of the session gets to see.
  const reply = await fetch(`${platform}/api/v1/profile/?username=${username}`);
  const { objects } = await reply.json();
  const chosen = { current_language: language, language_follows_system: false };
  return { root: JSON.stringify({ my_profile: objects[0], ...(language && chosen) }) };
}

/**
 * Starts the app from the bundle that its devices get, on a native side that only pretends: it
 * draws into a tree, plays sounds without any, and asks the stand-in server at `platform`.
 */
export async function openDevice({
  bundle,
  os,
  layout = 'phone',
  size: firstSize = sizes[layout],
  fontScale = 1,
  platform,
  user,
  language = '',
  link,
}) {
  const size = { ...firstSize };
  /** Errors and warnings that the app has reported. */
  const problems = [];
  const warnings = [];
  const onError = (error) => void problems.push(String(error?.stack ?? error));

  /** Devices load nothing unencrypted. The app would take that for a mere failure. */
  function checkAddress(address) {
    if (/^http:/.test(address)) onError(new Error(`Devices don't load ${address}`));
  }

  const home = mkdtempSync(join(tmpdir(), 'corvala-device-'));
  const timers = createTimers({ os, onError });
  const images = createImages(platform, checkAddress);
  const callable = new Map();
  const tell = (event, details) => callable.get('RCTDeviceEventEmitter')().emit(event, details);
  const drawing = createDrawing({ os, size, insets, fontScale, images, tell, onError });
  const expo = createExpoModules({
    os,
    layout,
    home,
    platform,
    images,
    checkAddress,
    onError,
  });
  /** What the app has asked of Android's bar, which begins as the build says. */
  const bar = { content: 'dark', isHidden: false };
  const sockets = createSockets({ platform, getCookie: expo.getCookie, tell });

  const context = createEngine({
    ...timers.globals,
    console: {
      log() {},
      info() {},
      debug() {},
      warn: (...words) => void warnings.push(words.join(' ')),
      error: (...words) => onError(words.join(' ')),
    },
    TextEncoder,
    ReadableStream,
    atob,
    btoa,
    expo: expo.global,
    nativeFabricUIManager: drawing.manager,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, module) => callable.set(name, module),
    // iOS describes all views of the older kind at once, Android each when it is asked.
    RN$LegacyInterop_UIManager_getConstants: () => (os === 'ios' ? { RNCMaskedView: {} } : {}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  });
  context.window = vm.runInContext('globalThis', context);
  let passed = 0;
  vm.runInContext('Date', context).now = () => Date.now() + passed;
  const worklets = createWorklets({ context, timers, move: drawing.move, onError });
  drawing.followEvents(worklets.tellAnimations);
  const parts = {
    kept: user && (await signIn(user, language, platform, expo.ask)),
    os,
    layout,
    size,
    fontScale,
    insets,
    bar,
    link,
    drawing,
    timers,
    worklets,
    sockets,
    onError,
  };
  const findModule = createReactModules(parts);
  context.__turboModuleProxy = (name) => findModule(name) ?? null;
  context.nativeModuleProxy = new Proxy({}, { get: (_, name) => findModule(name) });

  scriptOf(bundle).runInContext(context);
  let rootTag = 1;
  const openWindow = () =>
    callable.get('AppRegistry')().runApplication('main', { rootTag, initialProps: {} });
  openWindow();

  return {
    ...drawing,
    images,
    os,
    size,
    insets,
    get roots() {
      return drawing.roots;
    },
    problems,
    warnings,
    /** How the system's bar looks. iOS asks the outermost native screen that has a wish. */
    get statusBar() {
      if (os === 'android') return { ...bar };
      const [screen] = drawing.visible(({ props }) => props.statusBarStyle);
      return { content: screen?.props.statusBarStyle, isHidden: !!screen?.props.statusBarHidden };
    },
    /** Folder that holds the app's own. */
    home,
    /** The sound that plays the music; undefined until the app has made one. */
    get sound() {
      return expo.sounds[0];
    },
    /** The colour of Android's buttons, which lie on the app's pages. */
    get buttons() {
      return expo.window.buttons;
    },
    /** How the app keeps its window from turning; undefined while it doesn't. */
    get lock() {
      return expo.window.lock;
    },
    /** Turns the device on its side, or back. */
    turn() {
      Object.assign(size, { width: size.height, height: size.width });
      const window = { ...size, scale: 2, fontScale };
      tell('didUpdateDimensions', { window, screen: window });
      drawing.fitWindow();
    },
    /** Closes the window and opens the next one in the same process, as Android may. */
    reopen() {
      context.RN$stopSurface(rootTag);
      expo.window.lock = undefined;
      rootTag += 10;
      openWindow();
    },
    /** All sounds and films that the app has made, those it has given up too. */
    sounds: expo.sounds,
    films: expo.films,
    speaker: expo.speaker,
    /** Lets so many seconds pass at once, in which a sound that plays reports its position. */
    pass(seconds) {
      passed += seconds * 1000;
      expo.line.pass(seconds);
      if (expo.sounds[0]?.playing) expo.sounds[0].tell();
    },
    pressOnLockScreen: expo.pressOnLockScreen,
    pullHeadphones: expo.pullHeadphones,
    connect: expo.connect,
    /** Makes the line `good`, `weak` or `dead`, without the system noticing. */
    setLine: expo.line.become,
    follow: (address) => tell('url', { url: address }),
    goBack: () => tell('hardwareBackPress'),
    /** Locks the device, or shows another app. */
    hide() {
      timers.hide();
      tell('appStateDidChange', { app_state: 'background' });
    },
    show() {
      timers.show();
      tell('appStateDidChange', { app_state: 'active' });
    },
    close() {
      timers.close();
      sockets.closeAll();
      rmSync(home, { recursive: true, force: true });
    },
  };
}
