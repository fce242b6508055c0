import { silent } from './objects.mjs';

/** Makes modules whose functions do nothing and return nothing. */
const mute =
  /^(AndroidSoundManager|BlobModule|DeviceEventManager|DialogManagerAndroid|FileReaderModule|HeadlessJsTaskSupport|ImageLoader|KeyboardObserver|Networking|RNSModule|RNSVG\w+|SoundManager|Timing|UIManager)$/;

/** A picture of a single point, in Base64. */
const picture =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

function createStorage(kept = {}) {
  const stored = new Map(Object.entries({ '@system:agreed': 'true', ...kept }));
  return {
    multiGet: (keys, answer) =>
      answer(
        null,
        keys.map((key) => [key, stored.get(key) ?? null]),
      ),
    multiSet(pairs, answer) {
      for (const [key, value] of pairs) stored.set(key, value);
      answer(null);
    },
    multiRemove(keys, answer) {
      for (const key of keys) stored.delete(key);
      answer(null);
    },
    getAllKeys: (answer) => answer(null, [...stored.keys()]),
  };
}

/** Ends all animations at once, but for those that repeat for ever. */
function createAnimations() {
  const running = new Map();
  return {
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode(id, _node, { iterations, toValue }, end) {
      running.set(id, end);
      if (iterations === -1) return;
      setTimeout(() => running.delete(id) && end({ finished: true, value: toValue }));
    },
    stopAnimation(id) {
      running.get(id)?.({ finished: false });
      running.delete(id);
    },
    getValue: (_node, answer) => answer(0),
  };
}

/** React Native's own modules, and those of other packages written like them. */
export function createReactModules({
  kept,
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
}) {
  const screen = { ...size, scale: 2, fontScale };
  const pixels = { ...screen, width: size.width * 2, height: size.height * 2 };
  // Slow devices take their time to name the link that has started the app.
  const linking = {
    getInitialURL: () => new Promise((resolve) => setTimeout(resolve, link ? 200 : 0, link)),
  };
  const animations = createAnimations();
  const no = (answer) => answer(false);
  const modules = {
    PlatformConstants: {
      getConstants: () => ({
        reactNativeVersion: { major: 0, minor: 88, patch: 0 },
        interfaceIdiom: layout === 'tablet' ? 'pad' : 'phone',
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: {
          window: screen,
          screen,
          windowPhysicalPixels: pixels,
          screenPhysicalPixels: pixels,
        },
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///index.bundle' }) },
    StatusBarManager: {
      getConstants: () => ({ HEIGHT: insets.top }),
      setStyle: (style) => void (bar.content = style.replace('-content', '')),
      setHidden: (isHidden) => void (bar.isHidden = isHidden),
    },
    AppState: { getConstants: () => ({ initialAppState: 'active' }), getCurrentAppState() {} },
    I18nManager: { getConstants: () => ({ isRTL: false }) },
    Appearance: { getColorScheme: () => 'light' },
    ExceptionsManager: {
      reportException: ({ message, stack }) =>
        onError(`${message}\n${JSON.stringify(stack?.slice(0, 5))}`),
    },
    NativeMicrotasksCxx: { queueMicrotask: (call) => queueMicrotask(() => timers.attempt(call)) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (call) => timers.start(() => call({ timeRemaining: () => 9 })),
    },
    NativePerformanceCxx: {
      now: () => performance.now(),
      timeOrigin: () => performance.timeOrigin,
      getSupportedPerformanceEntryTypes: () => [],
      getEventCounts: () => [],
    },
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => undefined, has: () => true }),
    NativeDOMCxx: { linkRootNode: () => ({}), ...drawing.manager },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    IntentAndroid: linking,
    LinkingManager: linking,
    RNCSafeAreaContext: { getConstants: () => ({}) },
    AccessibilityInfo: { isReduceMotionEnabled: no, isTouchExplorationEnabled: no },
    AccessibilityManager: {
      getCurrentReduceMotionState: no,
      getCurrentVoiceOverState: no,
      announceForAccessibility: (text) => void drawing.announced.push(text),
    },
    RNCAsyncStorage: createStorage(kept),
    WebSocketModule: sockets,
    RNSVGSvgViewModule: {
      toDataURL(_tag, paper, answer) {
        if (os === 'ios' && paper) onError('An iPhone draws no larger than on the screen');
        answer(picture);
      },
    },
    RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
    ...worklets,
  };
  return (name) => {
    const module = modules[name] ?? (mute.test(name) ? {} : undefined);
    return module && silent(module);
  };
}
