/**
 * Calls back when the finger of a `touchstart` leaves. A browser tells this only to what the finger
 * first touched; when that has gone from the page meanwhile, nothing around it hears of the end.
 */
export function whenTouchEnds({ target }: Event, call: () => void) {
  const listening = new AbortController();
  const end = () => {
    listening.abort();
    call();
  };
  for (const name of ['touchend', 'touchcancel']) {
    target?.addEventListener(name, end, { signal: listening.signal });
  }
}
