import { useEffect, useState } from 'react';
import { emit } from '@/core/events';
import { usePublish } from '@/core/navigation';
import { markRead } from '@/core/server/readMarkers';
import { getLayout, useAppState } from '@/core/state';
import { useFavorite } from '@/shared/favorites/useFavorite';
import { useMemberRecord } from '@/shared/membership/useMemberRecord';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { readAlbum } from './records';
import { albumRequest } from './requests';

/** What the page asks of the listener before it can go on. */
export type AlbumQuestion = 'signIn' | 'vip' | undefined;

/** An album's page: the record, its star, its messages, and what it tells its header. */
export function useAlbum(id: string | number) {
  const [question, ask] = useState<AlbumQuestion>();
  const publish = usePublish();
  const isPhone = getLayout() === 'phone';

  const load = useMemberRecord({ request: albumRequest(id), read: readAlbum });
  const album = load.record;
  const { isFavorite, changeFavorite } = useFavorite(load, {
    kind: 'album',
    note: ({ album_id, chinese_title, album_image_url }) =>
      isPhone ? [album_id] : [album_id, { chinese_title, album_image_url }],
    askToSignIn: () => ask('signIn'),
    onChanged(on, { album_id, chinese_title, traditional_chinese_title, album_image_url }) {
      if (!isPhone) return;
      emit('onChangeAlbumFavoriteState', {
        type: on ? 'add' : 'remove',
        album: { album_id, chinese_title, traditional_chinese_title, album_image_url },
      });
    },
  });

  // Phones note the visit once the album is there, tablets at once.
  const isVisited = !isPhone || album !== undefined;
  useEffect(() => {
    if (isVisited) void markRead('Album', id);
  }, [isVisited, id]);
  const wantsBoard = useAppState((state) => !isPhone || state.message_part_visible);
  const board = useMessageBoard(boards.album, album && wantsBoard ? id : undefined);

  useEffect(() => {
    if (album) publish({ album, isFavorite, changeFavorite });
  });

  return { load, isFavorite, changeFavorite, board, question, ask };
}
