import { useEffect, useState } from 'react';
import { usePublish } from '@/core/navigation';
import { markRead } from '@/core/server/readMarkers';
import { getLayout, useAppState } from '@/core/state';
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
  const { isFavorite, changeFavorite } = useFavorite(load, {
    kind: 'score',
    note: ({ score_id, title, cover }) => [score_id, { title, cover }],
    askToSignIn: () => setAsksToSignIn(true),
  });

  // Phones note the visit once the score is there, tablets at once.
  const isVisited = getLayout() === 'tablet' || score !== undefined;
  useEffect(() => {
    if (isVisited) void markRead('Score', id);
  }, [isVisited, id]);
  const wantsBoard = useAppState(
    (state) => score !== undefined && (getLayout() === 'tablet' || state.message_part_visible),
  );
  const board = useMessageBoard(boards.score, wantsBoard ? id : undefined);

  useEffect(() => {
    if (!score) return;
    const { title, title_cht } = score;
    publish({ score, isFavorite, changeFavorite, title: { title, title_cht } });
  });

  return { load, board, asksToSignIn, stopAsking: () => setAsksToSignIn(false) };
}
