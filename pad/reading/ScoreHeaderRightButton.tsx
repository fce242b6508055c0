import { usePageParams } from '@/core/navigation';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';
import { showCode } from '@/shared/sharing/share';

export default function ScoreHeaderRightButton() {
  const { id } = usePageParams('Score');
  return <HeaderButtons onShare={() => showCode('score', { score_id: id })} />;
}
