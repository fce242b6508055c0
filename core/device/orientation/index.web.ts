import { recordCall } from '../calls';
import type { OrientationService } from './types';

export type * from './types';

const isWide = () => matchMedia('(orientation: landscape)');

/** The shape of the window. A browser can't be turned, so a lock is only noted. */
export const orientation: OrientationService = {
  current: () => (isWide().matches ? 'LANDSCAPE' : 'PORTRAIT'),
  listen(listener) {
    const wide = isWide();
    const tell = () => listener(orientation.current());
    wide.addEventListener('change', tell);
    return () => wide.removeEventListener('change', tell);
  },
  lock: (to) => recordCall<void>('orientation', 'lock', [to], undefined),
  unlock: () => recordCall<void>('orientation', 'unlock', [], undefined),
};
