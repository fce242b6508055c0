import { useRef } from 'react';
import type { LoadedRecord } from '@/core/loading';
import { useOwnPage } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import type { JournalRecord } from './journal';
import type { FavoriteKind } from './kinds';
import { setFavorite } from './setFavorite';

interface FavoriteOptions<Data> {
  kind: FavoriteKind;
  /** The record's id, and a few fields for this device's journal; without them, it notes nothing. */
  note: (record: Data) => readonly [id: number, shown?: JournalRecord];
  askToSignIn: () => void;
  /** Called once the server has followed. */
  onChanged?: (isFavorite: boolean, record: Data) => void;
}

/** The star of a record's page: it changes at the press and turns back if the server doesn't follow. */
export function useFavorite<Data extends { in_favorites?: boolean }>(
  { record, change }: Pick<LoadedRecord<Data>, 'record' | 'change'>,
  { kind, note, askToSignIn, onChanged }: FavoriteOptions<Data>,
) {
  const presses = useRef(0);
  const { isShown } = useOwnPage();
  const isFavorite = record?.in_favorites === true;
  const show = (on: boolean) => change((held) => ({ ...held, in_favorites: on }));

  async function changeFavorite() {
    if (!record) return;
    if (!isSignedIn()) {
      askToSignIn();
      return;
    }
    const on = !isFavorite;
    const press = ++presses.current;
    show(on);
    const [id, shown] = note(record);
    const onSignedOut = () => isShown() && askToSignIn();
    const isDone = await setFavorite(kind, id, on, shown, onSignedOut);
    // Set again after a success, as a load that started earlier may have brought the old state.
    if (press === presses.current) show(isDone ? on : !on);
    if (isDone) onChanged?.(on, record);
  }

  return { isFavorite, changeFavorite };
}
