import { useEffect } from 'react';
import { usePublish } from '@/core/navigation';
import { markRead } from '@/core/server/readMarkers';
import { getLayout, useAppState } from '@/core/state';
import { useMemberRecord } from '@/shared/membership/useMemberRecord';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { readArticle } from './records';
import { addViewCount, articleRequest } from './requests';

/** An article's page: the record, its messages, and what it tells its header. */
export function useArticle(id: string | number) {
  const publish = usePublish();
  const load = useMemberRecord({
    request: articleRequest(id),
    read: readArticle,
    onReply: () => addViewCount('article', id),
  });
  const article = load.record;

  const isLoaded = article !== undefined;
  useEffect(() => {
    if (isLoaded) void markRead('Article', id);
  }, [isLoaded, id]);

  const wantsBoard = useAppState(
    (state) => isLoaded && (getLayout() === 'tablet' || state.message_part_visible),
  );
  const board = useMessageBoard(boards.article, wantsBoard ? id : undefined);

  useEffect(() => {
    if (article) publish({ article });
  }, [article, publish]);

  return { load, board };
}
