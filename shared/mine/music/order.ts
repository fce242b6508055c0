import { act } from '@/core/acting/act';
import { inTurn } from '@/shared/favorites/inTurn';

/** The same items with one of them at another place. What has gone meanwhile stays away. */
export function moveTo<Item>(items: Item[], isMoved: (item: Item) => boolean, to: number): Item[] {
  const moved = items.find(isMoved);
  if (moved === undefined) return items;
  const others = items.filter((item) => item !== moved);
  return others.toSpliced(to, 0, moved);
}

/** Has the server keep a favourite's new place. It hears of several moves in their order. */
export const updateMusicSort = (favoriteId: number, to: number, userId: number) =>
  inTurn('favorite_music/order', () =>
    act(
      { path: ['favorite_music', favoriteId, 'order'], body: { to }, success: 'status', userId },
      { success: 'kept' },
    ),
  );
