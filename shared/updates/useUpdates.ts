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
    needs: ['is_vip', 'is_music_vip'],
    onReply(items) {
      if (items.length > 0) void noteUpdatesRead(now());
    },
  });

  /** For updates with presses under way: how many there are, and whether the server holds a like. */
  const underWay = useRef(new Map<number, { presses: number; isLiked: boolean }>());
  const show = (id: number, isLiked: boolean) =>
    updates.change((all) => all.map((one) => (idOf(one) === id ? liked(one, isLiked) : one)));

  /** Shows at once, and turns back if the server doesn't follow. */
  function like({ update_id: id, in_favorites: wasLiked }: UpdateRecord) {
    if (!isSignedIn()) {
      setAsksToSignIn(true);
      return;
    }
    const userId = getState().my_profile.id;
    const isSame = () => getState().my_profile.id === userId;
    const held = underWay.current.get(id) ?? { presses: 0, isLiked: wasLiked };
    held.presses += 1;
    underWay.current.set(id, held);
    show(id, !wasLiked);
    setTimeout(async () => {
      const onSignedOut = () => isShown() && isSame() && setAsksToSignIn(true);
      const isDone =
        isSame() && (await setFavorite('update', id, !wasLiked, undefined, onSignedOut));
      if (isDone) held.isLiked = !wasLiked;
      held.presses -= 1;
      if (held.presses > 0) return;
      underWay.current.delete(id);
      // Set again after a success, as a feed that was on its way may have brought the old state.
      if (isSame()) show(id, held.isLiked);
    }, LIKE_DELAY);
  }

  return { updates, like, asksToSignIn, closeQuestion: () => setAsksToSignIn(false) };
}
