import { createStore, useStore } from '@/core/store';
import type { moreIconPaths } from './moreIconPaths';

const paths = createStore<Partial<typeof moreIconPaths>>({});

/** Called once the first page stands, so that the icons are there before another page asks. */
export async function loadMoreIcons() {
  paths.set((await import('./moreIconPaths')).moreIconPaths);
}

/** All but the first pages' icons; none until they have been loaded. */
export const useMoreIcons = () => useStore(paths);
