/** The kinds of objects that native modules hand to the app. */
export class EventEmitter {
  listeners = new Map();
  addListener(name, listener) {
    const listeners = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }
  removeListener(name, listener) {
    this.listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name) {
    this.listeners.delete(name);
  }
  emit(name, ...details) {
    for (const listener of [...(this.listeners.get(name) ?? [])]) listener(...details);
  }
}
export class SharedObject extends EventEmitter {
  release() {}
}
export class SharedRef extends SharedObject {}
export class NativeModule extends EventEmitter {}

/** Takes every call, and answers those that `known` lacks with nothing. */
export const silent = (known = {}) =>
  new Proxy(known, {
    get: (_, name) => (name in known || typeof name === 'symbol' ? known[name] : () => undefined),
  });
