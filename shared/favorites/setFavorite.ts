import { requestStatus, succeeded } from '@/core/server/request';
import { getLayout } from '@/core/state';
import { inTurn } from './inTurn';
import { addFavoriteLocalRecord, removeFavoriteLocalRecord, type JournalRecord } from './journal';
import { kinds, type FavoriteKind } from './kinds';

/**
 * Makes something a favourite, or no favourite any more; tells whether the server has done so.
 * What is removed already counts as removed. With `shown`, a few fields to know the item by, the
 * change is also noted in this device's journal.
 */
export async function setFavorite(
  kind: FavoriteKind,
  id: number,
  on: boolean,
  shown?: JournalRecord,
): Promise<boolean> {
  const { path, idField } = kinds[kind];
  const status = await inTurn(`${path}/${id}`, () =>
    requestStatus({
      method: on ? 'POST' : 'DELETE',
      path: ['favorite', path, id],
      introduction: kind === 'album' && getLayout() === 'phone' ? 'app' : 'version',
    }),
  );
  if (!succeeded(status) && (on || status !== 404)) return false;
  if (shown) {
    const write = on ? addFavoriteLocalRecord : removeFavoriteLocalRecord;
    void write(kind, { [idField]: id, ...shown });
  }
  return true;
}
