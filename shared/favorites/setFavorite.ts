import { act } from '@/core/acting/act';
import { getLayout, getState } from '@/core/state';
import { inTurn } from '@/core/inTurn';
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
  onSignedOut?: () => void,
): Promise<boolean> {
  const { path, idField } = kinds[kind];
  const userId = getState().my_profile.id;
  const isFromApp = kind === 'update' || (kind === 'album' && getLayout() === 'phone');
  const { outcome } = await inTurn(`${path}/${id}`, () =>
    act(
      {
        method: on ? 'POST' : 'DELETE',
        path: ['favorite', path, id],
        introduction: isFromApp ? 'app' : 'version',
        success: 'status',
        userId,
      },
      { success: 'done', notLogin: 401, ...(!on && { 404: 'done' }) },
    ),
  );
  if (outcome === 'notLogin') onSignedOut?.();
  if (outcome !== 'done') return false;
  if (shown) {
    const write = on ? addFavoriteLocalRecord : removeFavoriteLocalRecord;
    void write(kind, { [idField]: id, ...shown });
  }
  return true;
}
