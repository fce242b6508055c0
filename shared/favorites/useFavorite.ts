import { useRef } from 'react';
import type { LoadedRecord } from '@/core/loading';

/** The star of a record's page: it changes at the press and turns back if the server doesn't follow. */
export function useFavorite<Data extends { in_favorites?: boolean }>({
  record,
  change,
}: Pick<LoadedRecord<Data>, 'record' | 'change'>) {
  const presses = useRef(0);
  const show = (on: boolean) => change((held) => ({ ...held, in_favorites: on }));
  return {
    isFavorite: record?.in_favorites === true,
    async change(on: boolean, send: () => Promise<boolean>) {
      const press = ++presses.current;
      show(on);
      const isDone = await send();
      // Set again after a success, as a load that started earlier may have brought the old state.
      if (press === presses.current) show(isDone ? on : !on);
      return isDone;
    },
  };
}
