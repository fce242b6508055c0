import { createStore } from '@/core/store';
import { recordCall } from '../calls';
import type { Orientation, OrientationService } from './types';

export type * from './types';

const isWide = () => matchMedia('(orientation: landscape)');

/** The orientation that the page was locked to, whatever the window's shape. */
const locked = createStore<Orientation | undefined>(undefined);

let mayTurn = false;
isWide().addEventListener('change', () => mayTurn && locked.set(undefined));

/**
 * Orientation by the window's shape. A browser can't be turned, so a lock only changes what is
 * told.
 */
export const orientation: OrientationService = {
  current: () => locked.get() ?? (isWide().matches ? 'LANDSCAPE' : 'PORTRAIT'),
  listen(listener) {
    const wide = isWide();
    const tell = () => listener(orientation.current());
    wide.addEventListener('change', tell);
    const stop = locked.subscribe(tell);
    return () => {
      wide.removeEventListener('change', tell);
      stop();
    };
  },
  lock(to) {
    mayTurn = false;
    locked.set(to);
    return recordCall<void>('orientation', 'lock', [to], undefined);
  },
  unlock() {
    locked.set(undefined);
    return recordCall<void>('orientation', 'unlock', [], undefined);
  },
  letTurn() {
    mayTurn = true;
    return recordCall<void>('orientation', 'letTurn', [], undefined);
  },
};
