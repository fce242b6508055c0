import { useEffect, useState, type ComponentType } from 'react';
import { renewIfReplaced } from '@/core/device/release';
import { loadPart } from '@/core/loadPart';
import type { Lazy } from './table';

/** The components whose code is there, by what loads them. */
export const loaded = new Map<unknown, unknown>();

/** Has a component's code at hand, so that it shows at once when it is needed. */
export async function loadEarly<Props>(load: Lazy<Props>) {
  loaded.set(load, (await loadPart(load)).default);
}

/**
 * Loads a component's code when it is first needed; later it is there at once. `hasFailed` is true
 * while the browser can't get it, which is tried again, and for good when the code itself is at
 * fault.
 */
export function useLazy<Props = object>(load: Lazy<Props> | undefined) {
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState<Lazy<Props>>();
  // Kept in the state, as the compiler remembers what was once read from the map.
  const [arrived, setArrived] = useState<{ load: Lazy<Props>; component: ComponentType<Props> }>();
  const known = load && (loaded.get(load) as ComponentType<Props> | undefined);
  const component = arrived && arrived.load === load ? arrived.component : known;

  useEffect(() => {
    if (!load || component) return;
    let isWanted = true;
    const fail = () => {
      if (isWanted) setFailed(() => load);
    };
    loadPart(load, fail).then(
      (module) => {
        loaded.set(load, module.default);
        if (isWanted) setArrived({ load, component: module.default });
      },
      (error: Error) => {
        console.error(error);
        fail();
      },
    );
    return () => {
      isWanted = false;
    };
  }, [load, component, attempt]);

  return {
    component,
    hasFailed: !component && failed !== undefined && failed === load,
    retry: () => {
      setFailed(undefined);
      setAttempt((count) => count + 1);
      void renewIfReplaced();
    },
  };
}
