import vm from 'node:vm';
import { createEngine } from './engine.mjs';
import { silent } from './objects.mjs';

const kinds = ['String', 'Number', 'Boolean', 'BigInt', 'HostObject', 'Synchronizable'];
const uncalled = [
  '__drainMicrotasks',
  '_dispatchCommand',
  '_maybeFlushUIUpdatesQueue',
  '_measure',
  '_notifyAboutEnd',
  '_notifyAboutProgress',
  '_setGestureState',
];

/** One of the two script contexts, with its own kinds of objects. */
const sideOf = (context) => ({
  global: context,
  ...vm.runInContext('({ Object, Array, Map, Set, Error })', context),
});

/**
 * The native half of the animation packages: a second script context, which on devices runs on the
 * drawing thread. Values travel there and back as references, and each side opens its own copy.
 */
export function createWorklets({ context, timers, move, onError }) {
  /** For each reference, how a side opens it. Anything without an entry is a value already. */
  const ways = new WeakMap();
  /** The app's functions that the drawing side can call through a stand-in. */
  const functions = new WeakMap();
  /** Values that both sides can change. */
  const boxes = new WeakMap();

  function refer(way, reference = {}) {
    ways.set(reference, way);
    return reference;
  }
  const hold = (value) => refer(() => value);
  const open = (value, side) => (ways.has(value) ? ways.get(value)(side) : value);
  function openAll(parts, side) {
    const opened = new side.Object();
    for (const [name, part] of Object.entries(parts)) opened[name] = open(part, side);
    return opened;
  }
  /**
   * Makes a reference to something that must stay the same object: each side opens it only once.
   */
  function referOnce(way) {
    const opened = new Map();
    return refer((side) => {
      if (!opened.has(side)) opened.set(side, way(side));
      return opened.get(side);
    });
  }

  const app = sideOf(context);
  const drawing = sideOf(
    createEngine({
      performance,
      console: context.console,
      __RUNTIME_KIND: 2,
      __RUNTIME_NAME: 'UI',
      HermesInternal: { enqueueJob: (job) => queueMicrotask(() => timers.attempt(job)) },
      __nativeRequestAnimationFrame: (call) => timers.start(() => call(performance.now()), 16),
      _getAnimationTimestamp: () => performance.now(),
      _updateProps: (changes) =>
        changes.forEach(({ shadowNodeWrapper, updates }) => move(shadowNodeWrapper, updates)),
      ...Object.fromEntries(uncalled.map((name) => [name, () => {}])),
    }),
  );

  const callApp = (call, values) =>
    timers.start(() => (functions.get(call) ?? call)(...(open(values, app) ?? [])));
  const runNow = (worklet) => open(open(worklet, drawing)(), app);

  const proxyFor = (side) =>
    silent({
      ...Object.fromEntries(kinds.map((kind) => [`createSerializable${kind}`, hold])),
      createSerializableNull: () => hold(null),
      createSerializableUndefined: () => hold(undefined),
      createSerializableArray: (parts) =>
        refer((to) => to.Array.from(parts, (part) => open(part, to))),
      createSerializableObject: (parts) => refer((to) => openAll(parts, to)),
      createSerializableLEGACY: (parts) => refer((to) => openAll(parts, to)),
      createSerializableMap: (keys, values) =>
        refer((to) => new to.Map(keys.map((key, i) => [open(key, to), open(values[i], to)]))),
      createSerializableSet: (parts) =>
        refer((to) => new to.Set(parts.map((part) => open(part, to)))),
      createSerializableRegExp: (source, flags) => hold(new RegExp(source, flags)),
      createSerializableError: (_name, message) => refer((to) => new to.Error(message)),
      createSerializableWorklet: (parts) =>
        referOnce((to) => to.global.__valueUnpacker(openAll(parts, to))),
      createSerializableNonWorkletFunction: (call) =>
        referOnce((to) => {
          if (to === app) return call;
          const standIn = to.global.__remoteFunctionUnpacker(call.name);
          functions.set(standIn, call);
          return standIn;
        }),

      /** A value that lives on the drawing side; `decorate` gives the app its own access to it. */
      createShareable(_host, initial, _isAtOnce, decorate) {
        const host = referOnce((to) =>
          to.global.__shareableHostUnpacker(open(initial, to), open(decorate, to)),
        );
        const face = refer((to) => (to === app ? face : open(host, to)));
        return face;
      },
      createSynchronizable(value, isFixed) {
        const box = { value };
        const own = referOnce((to) => {
          if (to === app) return own;
          const other = {};
          boxes.set(other, box);
          return to.global.__synchronizableUnpacker(other, isFixed);
        });
        boxes.set(own, box);
        return own;
      },
      synchronizableGetDirty: (own) => open(boxes.get(own).value, side),
      synchronizableGetBlocking: (own) => open(boxes.get(own).value, side),
      synchronizableSetDirty: (own, value) => void (boxes.get(own).value = value),
      synchronizableSetBlocking: (own, value) => void (boxes.get(own).value = value),

      scheduleOnRN: callApp,
      handlePromise: (settle, value) => callApp(settle, [open(value, app)]),
      scheduleOnUI: (worklets, values) =>
        timers.start(() => {
          const all = open(values, drawing);
          open(worklets, drawing).forEach((worklet, i) => timers.attempt(worklet, ...all[i]));
        }),
      scheduleOnRuntimeWithId: (_id, worklet) => timers.start(() => open(worklet, drawing)()),
      runOnUISync: runNow,
      runOnRuntimeSyncWithId: (_id, worklet) => runNow(worklet),
      reportFatalErrorOnJS: (message, stack) => onError(`${message}\n${stack}`),

      /** The package's own code for opening references, each with its place and its source map. */
      loadUnpackersWithCode(...codes) {
        for (let i = 0; i < codes.length; i += 3) {
          vm.runInContext(codes[i], drawing.global).call({ __closure: {} });
        }
      },
    });

  /** What animations do at the events of views. */
  const handlers = [];
  const proxy = proxyFor(drawing);
  drawing.global.__workletsModuleProxy = proxy;
  for (const kind of [...kinds, 'Null', 'Undefined', 'Array']) {
    drawing.global[`_createSerializable${kind}`] = proxy[`createSerializable${kind}`];
  }

  return {
    WorkletsModule: {
      installTurboModule: () => void (context.__workletsModuleProxy = proxyFor(app)),
    },
    ReanimatedModule: {
      installTurboModule() {
        context.__reanimatedModuleProxy = silent({
          getSettledUpdates: () => [],
          registerEventHandler: (handler, name, tag) =>
            handlers.push({ handler, name, tag }) && handlers.length - 1,
          unregisterEventHandler: (id) => void delete handlers[id],
        });
        return true;
      },
    },
    /** Tells animations of a view's event, such as `onPageScroll`. */
    tellAnimations(node, event, details) {
      for (const { handler, name, tag } of handlers.filter(Boolean)) {
        if (tag !== node.tag || name !== event) continue;
        timers.start(() =>
          open(handler, drawing)(performance.now(), { ...details, eventName: name }),
        );
      }
    },
  };
}
