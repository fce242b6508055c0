import { useLazy } from '@/core/navigation/useLazy';
import { dispatch, useAppState } from '@/core/state';
import { setShareModal } from '@/core/state/actions';
import type { QrCardProps } from './QrCard';

const loadCard = () => import('./QrCard');

/** Shows the code of a link over every page, when a screen asks for that. */
export function ShareModal() {
  const isVisible = useAppState((state) => state.share_modal_visible ?? false);
  const link = useAppState((state) => state.share_modal_url ?? '');
  const { component: Card } = useLazy<QrCardProps>(link ? loadCard : undefined);
  return (
    Card && (
      <Card visible={isVisible} link={link} onClose={() => dispatch(setShareModal(false, link))} />
    )
  );
}
