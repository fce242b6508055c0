/** How long whatever hangs on the line waits before it fails, in seconds. */
const timeLimit = 60;

/** What the line may carry: all, answers but no sound, or nothing. */
const carries = { good: ['sound', 'answer'], weak: ['answer'], dead: [] };

/** The pretend device's line to the network. */
export function createLine() {
  let isConnected = true;
  let state = 'good';
  const hanging = new Set();

  return {
    /** Resolves once the line carries a sound or an answer. A bad line refuses nothing for long. */
    carry(what, signal) {
      return new Promise((resolve, reject) => {
        const fail = () => reject(new Error('no connection'));
        if (!isConnected) return fail();
        if (carries[state].includes(what)) return resolve();
        hanging.add({ what, resolve, fail, left: timeLimit });
        signal?.addEventListener('abort', fail);
      });
    },
    connect: (isOn) => void (isConnected = isOn),
    /** Makes the line `good`, `weak` or `dead`. What hangs goes on once the line carries it. */
    become(next) {
      state = next;
      for (const entry of hanging) {
        if (!carries[state].includes(entry.what)) continue;
        hanging.delete(entry);
        entry.resolve();
      }
    },
    pass(seconds) {
      for (const entry of hanging) {
        entry.left -= seconds;
        if (entry.left > 0) continue;
        hanging.delete(entry);
        entry.fail();
      }
    },
  };
}
