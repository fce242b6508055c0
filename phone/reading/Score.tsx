import { Page } from '@/core/kit/page/Page';
import { usePageParams } from '@/core/navigation';
import { ScoreContent } from '@/shared/reading/ScoreContent';
import { useScore } from '@/shared/reading/useScore';

export default function Score() {
  const { id } = usePageParams('Score');
  const { load, board } = useScore(id);
  return <Page load={load}>{(score) => <ScoreContent score={score} board={board} />}</Page>;
}
