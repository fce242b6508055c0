import { useEffect, useState, type ComponentType } from 'react';
import type { Lazy } from './table';

const loaded = new Map<unknown, unknown>();

/** Loads a component's code when it is first needed; later it is there at once. */
export function useLazy<Props = object>(load: Lazy<Props> | undefined) {
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState<Lazy<Props>>();
  const [, setArrived] = useState<Lazy<Props>>();
  const component = load && (loaded.get(load) as ComponentType<Props> | undefined);

  useEffect(() => {
    if (!load || loaded.has(load)) return;
    let isWanted = true;
    load().then(
      (module) => {
        loaded.set(load, module.default);
        if (isWanted) setArrived(() => load);
      },
      (error: Error) => {
        console.warn('page code:', error.name);
        if (isWanted) setFailed(() => load);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [load, attempt]);

  return {
    component,
    hasFailed: !component && failed !== undefined && failed === load,
    retry: () => {
      setFailed(undefined);
      setAttempt((count) => count + 1);
    },
  };
}
