const second = 1000;

export const interval = {
  /**
   * Calls `tick` once for each second that passes, until the returned function is called. A system
   * that slows the app down in the background delays ticks, but loses none.
   */
  everySecond(tick: () => void): () => void {
    let due = Date.now() + second;
    let isRunning = true;
    let timer = setTimeout(run, second);

    function run() {
      do {
        due += second;
        tick();
      } while (isRunning && Date.now() >= due);
      if (isRunning) timer = setTimeout(run, due - Date.now());
    }

    return () => {
      isRunning = false;
      clearTimeout(timer);
    };
  },
};
