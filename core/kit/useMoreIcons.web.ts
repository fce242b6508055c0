import { useSyncExternalStore } from 'react';
import type { moreIconPaths } from './moreIconPaths';

let paths: Partial<typeof moreIconPaths> = {};
const listeners = new Set<() => void>();

/** Called once the first page stands, so that the icons are there before another page asks. */
export async function loadMoreIcons() {
  paths = (await import('./moreIconPaths')).moreIconPaths;
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const read = () => paths;

/** All but the first pages' icons; none until they have been loaded. */
export const useMoreIcons = () => useSyncExternalStore(subscribe, read, read);
