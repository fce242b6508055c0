import { LoginDialog } from '@/core/kit/LoginPrompt';
import { Page } from '@/core/kit/page/Page';
import { contentLoading } from '@/core/kit/page/texts';
import { usePageParams } from '@/core/navigation';
import { DetailPage } from '@/pad/shell/DetailPage';
import { ScoreContent } from '@/shared/reading/ScoreContent';
import { useScore } from '@/shared/reading/useScore';

export default function Score() {
  const { id } = usePageParams('Score');
  const { load, board, asksToSignIn, stopAsking } = useScore(id);
  return (
    <DetailPage>
      <Page load={load} words={{ loading: contentLoading }} width="all">
        {(score) => <ScoreContent score={score} board={board} />}
      </Page>
      <LoginDialog visible={asksToSignIn} onClose={stopAsking} />
    </DetailPage>
  );
}
