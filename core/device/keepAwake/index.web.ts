let isOn = false;
let lock: WakeLockSentinel | undefined;

async function follow() {
  if (!isOn || document.visibilityState === 'hidden') return;
  // Browsers refuse this when the battery is nearly empty; the film plays on all the same.
  lock = await navigator.wakeLock?.request('screen').catch(() => undefined);
  if (!isOn) await lock?.release();
}

/** Keeps the screen lit while a film plays, also after a visit to another tab. */
export const keepAwake = {
  async on() {
    if (isOn) return;
    isOn = true;
    document.addEventListener('visibilitychange', follow);
    await follow();
  },
  async off() {
    isOn = false;
    document.removeEventListener('visibilitychange', follow);
    await lock?.release();
  },
};
