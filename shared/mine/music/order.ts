import { act } from '@/core/acting/act';
import { inTurn } from '@/core/inTurn';

/** Has the server keep a favourite's new place. It hears of several moves in their order. */
export const updateMusicSort = (favoriteId: number, to: number, userId: number) =>
  inTurn('favorite_music/order', () =>
    act(
      { path: ['favorite_music', favoriteId, 'order'], body: { to }, success: 'status', userId },
      { success: 'kept' },
    ),
  );
