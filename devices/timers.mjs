/** The app's timers, which stand still on Android while the app isn't shown. */
export function createTimers({ os, onError }) {
  const running = new Map();
  let last = 0;
  let isHidden = false;
  let isClosed = false;

  /** Catches errors of the app, so that they never reach the test runner. */
  function attempt(call, ...args) {
    try {
      call(...args);
    } catch (error) {
      onError(error);
    }
  }

  function start(call, ms = 0, { repeats = false, args = [] } = {}) {
    const id = (last += 1);
    // Answers of the server that are still under way find an app at rest.
    if (isClosed) return id;
    const wait = () => running.set(id, { ring, handle: setTimeout(ring, ms) });
    function ring() {
      if (isHidden && os === 'android') return void running.set(id, { ring, isLate: true });
      if (repeats) wait();
      else running.delete(id);
      attempt(call, ...args);
    }
    wait();
    return id;
  }
  function stop(id) {
    clearTimeout(running.get(id)?.handle);
    running.delete(id);
  }

  return {
    attempt,
    start,
    hide: () => void (isHidden = true),
    show() {
      isHidden = false;
      for (const { ring, isLate } of [...running.values()]) if (isLate) setTimeout(ring);
    },
    close() {
      isClosed = true;
      [...running.keys()].forEach(stop);
    },
    globals: {
      setTimeout: (call, ms, ...args) => start(call, ms, { args }),
      setInterval: (call, ms, ...args) => start(call, ms, { repeats: true, args }),
      requestAnimationFrame: (call) => start(() => call(performance.now()), 16),
      clearTimeout: stop,
      clearInterval: stop,
      cancelAnimationFrame: stop,
    },
  };
}
