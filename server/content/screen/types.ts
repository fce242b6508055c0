import type { Text } from '../types';

/** How what isn't free is unlocked: by a membership, or by coins for the whole it belongs to. */
export type Lock = 'free' | 'vip' | 'coins';

export interface Episode {
  id: number;
  title: Text;
  /** For the small labels; numbered episodes do without. */
  label?: Text;
  about: Text;
  seconds: number;
  isTall: boolean;
  lock: Lock;
}
