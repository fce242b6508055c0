/** Calls back when the next frame has been painted, so that what it shows needn't wait for the call. */
export const afterFrame = (call: () => void) =>
  requestAnimationFrame(() => setTimeout(() => call()));
