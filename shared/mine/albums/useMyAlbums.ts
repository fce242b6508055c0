import { useEffect, useEffectEvent } from 'react';
import { listen } from '@/core/events';
import { useList } from '@/core/loading';
import { useAppState } from '@/core/state';
import { readFavoriteAlbum, type FavoriteAlbumRecord } from './records';

const idOf = ({ content_object }: FavoriteAlbumRecord) => content_object.album_id;

/** The listener's favourite albums. It follows the stars of the albums' pages. */
export function useMyAlbums() {
  const username = useAppState((state) => state.my_profile.user.username);
  const list = useList({
    request: username
      ? { path: ['favorite', 'album'], query: { username, limit: 100, offset: 0 } }
      : undefined,
    read: readFavoriteAlbum,
    idOf,
    isCached: true,
    pagesByOffset: true,
  });

  const follow = useEffectEvent((type: 'add' | 'remove', album: { album_id: number }) => {
    const changed = readFavoriteAlbum({ content_object: album });
    if (!changed) return;
    list.change((all) => {
      const others = all.filter((one) => idOf(one) !== idOf(changed));
      if (type === 'remove') return others;
      return others.length < all.length ? all : [changed, ...all];
    });
  });
  useEffect(
    () => listen('onChangeAlbumFavoriteState', ({ type, album }) => follow(type, album)),
    [],
  );

  return list;
}
