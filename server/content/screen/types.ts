import type { Text } from '../types';

/** How something is unlocked: by a membership, or by coins for the whole film or series. */
export type Lock = 'free' | 'vip' | 'coins';

export interface Episode {
  id: number;
  title: Text;
  /** Short name for small labels; numbered episodes need none. */
  label?: Text;
  about: Text;
  seconds: number;
  isTall: boolean;
  lock: Lock;
}
