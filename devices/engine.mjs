import vm from 'node:vm';

/** A script context without the functions that the engine of devices lacks. */
export function createEngine(globals) {
  const context = vm.createContext(globals);
  vm.runInContext(
    `delete Array.fromAsync;
    delete Array.prototype.toSorted;
    for (const name of ['toSorted', 'toReversed', 'with'])
      delete Object.getPrototypeOf(Int8Array.prototype)[name];
    globalThis.global = globalThis;`,
    context,
  );
  return context;
}
