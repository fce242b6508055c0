import { useSyncExternalStore } from 'react';
import { navigationRef } from './open';

type RootState = ReturnType<typeof navigationRef.getRootState> | undefined;

/**
 * The last known state. The framework builds a new object for each question, which would redraw for
 * ever.
 */
let current: RootState;
const update = () => {
  current = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
};

function subscribe(listener: () => void) {
  update();
  return navigationRef.addListener('state', () => {
    update();
    listener();
  });
}

/** What is open in the whole app, for bars that stand outside the pages. */
export const useRootState = () =>
  useSyncExternalStore(
    subscribe,
    () => current,
    () => current,
  );
