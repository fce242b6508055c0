import { LoginDialog } from '@/core/kit/LoginPrompt';
import { Page } from '@/core/kit/page/Page';
import { contentLoading } from '@/core/kit/page/texts';
import { openRoute, usePageParams } from '@/core/navigation';
import { DetailPage } from '@/pad/shell/DetailPage';
import { ScoreContent } from '@/shared/reading/ScoreContent';
import { useScore } from '@/shared/reading/useScore';

export default function Score() {
  const { id } = usePageParams('Score');
  const { load, board, asksToSignIn, stopAsking } = useScore(id);
  return (
    <DetailPage>
      <Page load={load} words={{ loading: contentLoading }}>
        {(score) => (
          <ScoreContent
            score={score}
            board={board}
            openVideo={({ music_video_id }) => openRoute('MusicVideo', { id: music_video_id })}
          />
        )}
      </Page>
      <LoginDialog visible={asksToSignIn} onClose={stopAsking} />
    </DetailPage>
  );
}
