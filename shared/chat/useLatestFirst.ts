import { useDeferredValue } from 'react';
import type { Message } from './messages';

/** Fills every window. */
const LATEST = 4;

/** Has the end of a conversation drawn at once, and what was said before it when there is time. */
export function useLatestFirst(messages: Message[], isReady: boolean): Message[] {
  const hasAll = useDeferredValue(isReady, false);
  if (!isReady) return [];
  return hasAll ? messages : messages.slice(-LATEST);
}
