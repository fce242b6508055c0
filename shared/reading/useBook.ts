import { useEffect, useState } from 'react';
import { useRecord } from '@/core/loading';
import { usePublish } from '@/core/navigation';
import { useFavorite } from '@/shared/favorites/useFavorite';
import { readBook } from './records';
import { bookRequest } from './requests';

/** A book's page: the record, its star, and what it tells its header. */
export function useBook(id: string | number) {
  const publish = usePublish();
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const load = useRecord({ request: bookRequest(id), read: readBook, needs: ['is_vip'] });
  const book = load.record;
  const { isFavorite, changeFavorite } = useFavorite(load, {
    kind: 'book',
    note: ({ book_id, title, cover_image_url }) => [book_id, { title, cover_image_url }],
    askToSignIn: () => setAsksToSignIn(true),
  });

  useEffect(() => {
    if (book) publish({ book, isFavorite, changeFavorite });
  });

  return {
    load,
    isFavorite,
    changeFavorite,
    asksToSignIn,
    stopAsking: () => setAsksToSignIn(false),
  };
}
