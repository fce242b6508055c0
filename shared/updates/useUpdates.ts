import { useRef, useState } from 'react';
import { now } from '@/core/device/clock';
import { useList } from '@/core/loading';
import { useOwnPage } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { getState } from '@/core/state';
import { liked } from '@/shared/favorites/liked';
import { setFavorite } from '@/shared/favorites/setFavorite';
import { noteUpdatesRead } from '@/shared/versions/updateMarkers';
import { readUpdate, type UpdateRecord } from './records';

export const idOf = ({ update_id }: UpdateRecord) => update_id;

/** Time between a tap and its request, in ms. */
const LIKE_DELAY = 500;

/** The feed of official updates, and the listener's likes. */
export function useUpdates() {
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const { isShown } = useOwnPage();
  const updates = useList({
    request: { path: ['update'], query: { limit: 10 } },
    read: readUpdate,
    idOf,
    isCached: true,
    onReply(items) {
      if (items.length > 0) void noteUpdatesRead(now());
    },
  });

  /** Whether the listener likes an update, by what was pressed last. */
  const wishes = useRef(new Map<number, boolean>());
  const showWish = (id: number) =>
    updates.change((all) =>
      all.map((one) => (one.update_id === id ? liked(one, wishes.current.get(id)!) : one)),
    );

  /** Shows at once, whatever the server says later. */
  function like({ update_id: id, in_favorites: wasLiked }: UpdateRecord) {
    if (!isSignedIn()) {
      setAsksToSignIn(true);
      return;
    }
    const userId = getState().my_profile.id;
    const isSame = () => getState().my_profile.id === userId;
    wishes.current.set(id, !wasLiked);
    showWish(id);
    setTimeout(async () => {
      if (!isSame()) return;
      const onSignedOut = () => isShown() && isSame() && setAsksToSignIn(true);
      const isDone = await setFavorite('update', id, !wasLiked, undefined, onSignedOut);
      // A feed that was on its way may have shown the update as it was before.
      if (isDone && isSame()) showWish(id);
    }, LIKE_DELAY);
  }

  return { updates, like, asksToSignIn, closeQuestion: () => setAsksToSignIn(false) };
}
