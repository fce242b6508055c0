const running = new Set<() => void>();

export const interval = {
  /**
   * Calls `tick` each time that so many ms have passed, until the returned function is called. A
   * system that slows the app down in the background delays ticks, but loses none.
   */
  every(ms: number, tick: () => void): () => void {
    let due = Date.now() + ms;
    let timer = setTimeout(catchUp, ms);
    running.add(catchUp);

    function catchUp() {
      clearTimeout(timer);
      // No tick is further away than its pause, also when the clock has been put back.
      due = Math.min(due, Date.now() + ms);
      while (running.has(catchUp) && Date.now() >= due) {
        due += ms;
        tick();
      }
      if (running.has(catchUp)) timer = setTimeout(catchUp, due - Date.now());
    }

    return () => {
      running.delete(catchUp);
      clearTimeout(timer);
    };
  },

  everySecond: (tick: () => void) => interval.every(1000, tick),

  /**
   * Brings all ticks that are due. Android's timers stand still while the device is locked, so
   * whatever still runs then, such as the sound, has to call this.
   */
  catchUp: () => [...running].forEach((catchUp) => catchUp()),
};
