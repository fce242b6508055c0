import { useEffect, useEffectEvent, useRef } from 'react';
import { listen } from '@/core/events';
import { moved } from '@/core/kit/sorting';
import { useList } from '@/core/loading';
import { useAppState } from '@/core/state';
import { updateMusicSort } from './order';
import { readFavoriteMusic, type FavoriteMusicRecord } from './records';

const idOf = (favorite: FavoriteMusicRecord) => favorite.favorite_music_id;

/** The listener's favourite music. It follows the player's heart wherever it is shown. */
export function useMyMusic() {
  const { id: userId, user } = useAppState((state) => state.my_profile);
  const { username } = user;
  const list = useList({
    request: username ? { path: ['favorite_music'], query: { username, limit: 100 } } : undefined,
    read: readFavoriteMusic,
    idOf,
    isCached: true,
    needs: ['is_vip', 'is_music_vip'],
  });
  const { change, retry } = list;

  const follow = useEffectEvent((event: HeartEvent) => {
    if (event.type === 'remove') {
      const gone = Number(event.favorite_music_id);
      change((all) => all.filter((one) => idOf(one) !== gone));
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
    const put = () =>
      change((all) => {
        const from = all.findIndex((one) => idOf(one) === favoriteId);
        return from < 0 || from === to ? all : moved(all, { from, to });
      });
    put();
    const { outcome } = await updateMusicSort(favoriteId, to, userId);
    if (turn !== moves.current) return;
    // A list that was asked for before the server knew would set it back.
    if (outcome === 'kept') put();
    else if (outcome === 'refused') retry();
  }

  const nobodys = { status: 'loaded', refresh: async () => {} } as const;
  return { ...list, ...(!username && nobodys), move };
}

type HeartEvent = Parameters<Parameters<typeof listen<'onChangeMusicFavoriteState'>>[1]>[0];
