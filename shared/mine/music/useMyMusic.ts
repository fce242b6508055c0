import { useEffect, useEffectEvent, useRef } from 'react';
import { listen } from '@/core/events';
import { moved } from '@/core/kit/sorting';
import { useList } from '@/core/loading';
import { getState, useAppState } from '@/core/state';
import { showFailure } from '@/shared/account/showFailure';
import { useOwnContent } from '@/shared/account/useOwnContent';
import { updateMusicSort } from './order';
import { readFavoriteMusic, type FavoriteMusicRecord } from './records';
import { favoriteMusicRequest } from './requests';

const idOf = (favorite: FavoriteMusicRecord) => favorite.favorite_music_id;

/** The listener's favourite music. It follows the heart in the player. */
export function useMyMusic() {
  const { id: userId, user } = useAppState((state) => state.my_profile);
  const { username } = user;
  const list = useList({
    request: username ? favoriteMusicRequest(username) : undefined,
    read: readFavoriteMusic,
    idOf,
    isCached: true,
    pagesByOffset: true,
    needs: ['is_vip', 'is_music_vip'],
  });
  const { change } = list;
  const remove = (id: number) => change((all) => all.filter((one) => idOf(one) !== id));

  const follow = useEffectEvent((event: HeartEvent) => {
    if (event.type === 'remove') {
      remove(Number(event.favorite_music_id));
      return;
    }
    const added = readFavoriteMusic(event.data);
    if (!added) return;
    change((all) => (all.some((one) => idOf(one) === idOf(added)) ? all : [added, ...all]));
  });
  useEffect(() => listen('onChangeMusicFavoriteState', (event) => follow(event)), []);

  const moves = useRef(0);
  async function move(favoriteId: number, to: number) {
    const turn = ++moves.current;
    const indexIn = (all: FavoriteMusicRecord[]) =>
      all.findIndex((one) => idOf(one) === favoriteId);
    const put = (place: number) =>
      change((all) => {
        const from = indexIn(all);
        return from < 0 || from === place ? all : moved(all, { from, to: place });
      });
    const before = indexIn(list.items);
    put(to);
    const { outcome } = await updateMusicSort(favoriteId, to, userId);
    if (getState().my_profile.id !== userId) return;
    // It was removed on another device.
    if (outcome === 'gone') return remove(favoriteId);
    const isLast = turn === moves.current;
    // Set once more, as a list that was asked for earlier may have brought the old order back.
    if (isLast) put(outcome === 'kept' ? to : before);
    if (outcome === 'kept') return;
    showFailure(outcome);
    // Only the server knows the order if the answer was lost, or if others have moved since.
    if (outcome === 'unknown' || !isLast) list.retry();
  }

  return { ...useOwnContent(list, list.items.length === 0), move };
}

type HeartEvent = Parameters<Parameters<typeof listen<'onChangeMusicFavoriteState'>>[1]>[0];
