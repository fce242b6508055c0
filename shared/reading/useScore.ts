import { useEffect, useState } from 'react';
import { usePublish } from '@/core/navigation';
import { markRead } from '@/core/server/readMarkers';
import { isSignedIn } from '@/core/session';
import { getLayout, useAppState } from '@/core/state';
import { setFavorite } from '@/shared/favorites/setFavorite';
import { useFavorite } from '@/shared/favorites/useFavorite';
import { useMemberRecord } from '@/shared/membership/useMemberRecord';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { readScore } from './records';
import { addViewCount, scoreRequest } from './requests';

/** A score's page: the record, its star, its messages, and what it tells its header. */
export function useScore(id: string | number) {
  const publish = usePublish();
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const load = useMemberRecord({
    request: scoreRequest(id),
    read: readScore,
    onReply: () => addViewCount('score', id),
  });
  const score = load.record;
  const favorite = useFavorite(load);

  // Phones note the visit once the score is there, tablets at once.
  const isVisited = getLayout() === 'tablet' || score !== undefined;
  useEffect(() => {
    if (isVisited) void markRead('Score', id);
  }, [isVisited, id]);
  const wantsBoard = useAppState(
    (state) => score !== undefined && (getLayout() === 'tablet' || state.message_part_visible),
  );
  const board = useMessageBoard(boards.score, wantsBoard ? id : undefined);

  function changeFavorite() {
    if (!score) return;
    if (!isSignedIn()) {
      setAsksToSignIn(true);
      return;
    }
    const on = !favorite.isFavorite;
    const { score_id, title, cover } = score;
    void favorite.change(on, () => setFavorite('score', score_id, on, { title, cover }));
  }

  const { isFavorite } = favorite;
  useEffect(() => {
    if (!score) return;
    const { title, title_cht } = score;
    publish({ score, isFavorite, changeFavorite, title: { title, title_cht } });
  });

  return { load, board, asksToSignIn, stopAsking: () => setAsksToSignIn(false) };
}
