import { useEffect } from 'react';
import { usePublish } from '@/core/navigation';
import { getLayout, useAppState } from '@/core/state';
import { useMemberRecord } from '@/shared/membership/useMemberRecord';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { readMusicVideo } from './records';
import { musicVideoRequest, noteVisit } from './requests';

/** A music video's page: the record, its messages, and what it tells its header. */
export function useMusicVideo(id: number) {
  const publish = usePublish();
  const load = useMemberRecord({ request: musicVideoRequest(id), read: readMusicVideo });
  const { record } = load;

  useEffect(() => noteVisit(id), [id]);

  const wantsBoard = useAppState(
    (state) => record !== undefined && (getLayout() === 'tablet' || state.message_part_visible),
  );
  const board = useMessageBoard(boards.musicVideo, wantsBoard ? id : undefined);

  useEffect(() => {
    if (!record) return;
    const { title, title_cht } = record;
    // Phones show a title in the header only when the page that opened this one knew it.
    publish({
      musicVideo: record,
      ...(getLayout() === 'tablet' && { title: { title, title_cht } }),
    });
  }, [record, publish]);

  return { load, board };
}
