import { Page } from '@/core/kit/page/Page';
import { openRoute, usePageParams } from '@/core/navigation';
import { ScoreContent } from '@/shared/reading/ScoreContent';
import { useScore } from '@/shared/reading/useScore';

export default function Score() {
  const { id } = usePageParams('Score');
  const { load, board } = useScore(id);
  return (
    <Page load={load}>
      {(score) => (
        <ScoreContent
          score={score}
          board={board}
          openVideo={({ music_video_id, title, title_cht, title_eng }) =>
            openRoute('MusicVideo', { id: music_video_id, title, title_cht, title_eng })
          }
        />
      )}
    </Page>
  );
}
