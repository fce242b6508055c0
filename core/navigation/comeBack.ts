import { createStore } from '@/core/store';
import { navigationRef } from './open';
import { placeOf, type State } from './placeOf';

/** How long a page takes to come to rest. A press within this time belongs to the last one, in ms. */
const REST_MS = 350;

/** True from the moment when a page closes until the one below it is at rest. */
export const isComingBack = createStore(false);

function shownKey(state: State | undefined): string | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route && (shownKey(route.state) ?? route.key);
}

/** Whether the page that shows now was below the one that showed before, and that one has closed. */
export function hasComeBack(before: State | undefined, now: State | undefined): boolean {
  const [closed, shown] = [shownKey(before), shownKey(now)];
  if (closed === undefined || shown === undefined || placeOf(closed, now)) return false;
  return placeOf(shown, before) !== undefined;
}

/** Keeps `isComingBack` until the returned function is called. */
export function followPages() {
  let last: State | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function read() {
    const before = last;
    last = navigationRef.getRootState() as State | undefined;
    if (!hasComeBack(before, last)) return;
    isComingBack.set(true);
    clearTimeout(timer);
    timer = setTimeout(() => isComingBack.set(false), REST_MS);
  }
  if (navigationRef.isReady()) read();
  const stops = [
    navigationRef.addListener('ready', read),
    navigationRef.addListener('state', read),
  ];
  return () => {
    stops.forEach((stop) => stop());
    clearTimeout(timer);
    isComingBack.set(false);
  };
}
