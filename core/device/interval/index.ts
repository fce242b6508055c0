const second = 1000;
const running = new Set<() => void>();

export const interval = {
  /**
   * Calls `tick` once for each second that passes, until the returned function is called. A system
   * that slows the app down in the background delays ticks, but loses none.
   */
  everySecond(tick: () => void): () => void {
    let due = Date.now() + second;
    let timer = setTimeout(catchUp, second);
    running.add(catchUp);

    function catchUp() {
      clearTimeout(timer);
      while (running.has(catchUp) && Date.now() >= due) {
        due += second;
        tick();
      }
      if (running.has(catchUp)) timer = setTimeout(catchUp, due - Date.now());
    }

    return () => {
      running.delete(catchUp);
      clearTimeout(timer);
    };
  },

  /**
   * Brings all ticks that are due. Android's timers stand still while the device is locked, so
   * whatever still runs then, such as the sound, has to call this.
   */
  catchUp: () => [...running].forEach((catchUp) => catchUp()),
};
