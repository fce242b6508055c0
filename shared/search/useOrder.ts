import { useEffect, useState } from 'react';
import type { Outcome } from './useSearch';

/** How long the kinds wait for those above them, in ms. */
const PATIENCE_MS = 1500;

/**
 * The kinds of work of which something was found, in the order in which they show. Each waits for
 * those above it, so that none pushes another down, and what takes longer comes below. Another
 * `search` begins anew.
 */
export function useOrder(
  kinds: readonly string[],
  outcomes: Readonly<Record<string, Outcome>>,
  search: number | undefined,
): string[] {
  const [outwaited, setOutwaited] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setOutwaited(search), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [search]);

  const [last, setLast] = useState<{ search?: number; names: string[] }>({ names: [] });
  const firstOpen = kinds.findIndex((kind) => outcomes[kind] === undefined);
  const isWaiting = firstOpen >= 0 && outwaited !== search;
  const standing = last.search === search ? last.names : [];
  const there = isWaiting ? kinds.slice(0, firstOpen) : kinds;
  const names = [...new Set([...standing, ...there])].filter((kind) => outcomes[kind] === 'found');
  if (search !== last.search || names.join() !== last.names.join()) setLast({ search, names });
  return names;
}
