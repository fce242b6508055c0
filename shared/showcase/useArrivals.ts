import { useEffect, useState } from 'react';

/** How long the parts wait for each other, in ms. */
const PATIENCE_MS = 1500;

/**
 * The names of the parts to show, in their order. They come together, so that none pushes another
 * down, and what takes longer comes below them. `parts` says of each whether it has something to show;
 * undefined while that isn't known yet. Another `choice` puts all in their order again.
 */
export function useArrivals<Name extends string>(
  parts: Record<Name, boolean | undefined>,
  choice: unknown,
): Name[] {
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setPatient(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  const [last, setLast] = useState<{ choice: unknown; names: Name[] }>({ choice, names: [] });
  const isWaiting =
    isPatient && last.names.length === 0 && Object.values(parts).includes(undefined);
  const there = (Object.keys(parts) as Name[]).filter((name) => parts[name]);
  const standing = last.choice === choice ? last.names.filter((name) => parts[name]) : [];
  const names = isWaiting ? [] : [...new Set([...standing, ...there])];
  if (choice !== last.choice || names.join() !== last.names.join()) setLast({ choice, names });
  return names;
}
