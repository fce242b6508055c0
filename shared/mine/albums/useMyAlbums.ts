import { useEffect, useEffectEvent, useRef } from 'react';
import { listen } from '@/core/events';
import { useList } from '@/core/loading';
import { usePageFocus } from '@/core/navigation';
import { getLayout, useAppState } from '@/core/state';
import { useOwnContent } from '@/shared/account/useOwnContent';
import { readFavoriteAlbum, type FavoriteAlbumRecord } from './records';

const idOf = ({ content_object }: FavoriteAlbumRecord) => content_object.album_id;

/**
 * The listener's favourite albums. They follow the stars on the albums' pages: by each single
 * change on phones, by loading the list again on tablets.
 */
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

  const isShown = usePageFocus();
  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(() => {
    if (wasLeft.current && getLayout() === 'tablet') list.retry();
  });
  useEffect(() => {
    if (isShown) comeBack();
    wasLeft.current = !isShown;
  }, [isShown]);

  return useOwnContent(list, list.items.length === 0);
}
