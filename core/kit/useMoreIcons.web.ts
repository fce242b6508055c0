import { createStore, useStore } from '@/core/store';
import type { moreIconPaths } from './moreIconPaths';

const paths = createStore<Partial<typeof moreIconPaths>>({});

/** Loads the icons of all other pages; called once the first page stands. */
export async function loadMoreIcons() {
  paths.set((await import('./moreIconPaths')).moreIconPaths);
}

/** All but the first pages' icons; none until they have been loaded. */
export const useMoreIcons = () => useStore(paths);
