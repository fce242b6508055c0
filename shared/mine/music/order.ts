import { act } from '@/core/acting/act';
import { inTurn } from '@/core/inTurn';

/**
 * Tells the server a favourite's new place. Several moves are sent one after the other, in order.
 */
export const updateMusicSort = (favoriteId: number, to: number, userId: number) =>
  inTurn('favorite_music/order', () =>
    act(
      { path: ['favorite_music', favoriteId, 'order'], body: { to }, success: 'status', userId },
      { success: 'kept', 404: 'gone' },
    ),
  );
