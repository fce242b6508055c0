import { useEffect, useState } from 'react';
import { useRecord } from '@/core/loading';
import { usePublish } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { setFavorite } from '@/shared/favorites/setFavorite';
import { useFavorite } from '@/shared/favorites/useFavorite';
import { readBook } from './records';
import { bookRequest } from './requests';

/** A book's page: the record, its star, and what it tells its header. */
export function useBook(id: string | number) {
  const publish = usePublish();
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const load = useRecord({ request: bookRequest(id), read: readBook, needs: ['is_vip'] });
  const book = load.record;
  const favorite = useFavorite(load);

  function changeFavorite() {
    if (!book) return;
    if (!isSignedIn()) {
      setAsksToSignIn(true);
      return;
    }
    const on = !favorite.isFavorite;
    const { book_id, title, cover_image_url } = book;
    void favorite.change(on, () => setFavorite('book', book_id, on, { title, cover_image_url }));
  }

  const { isFavorite } = favorite;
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
