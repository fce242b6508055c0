import { useLazy } from '@/core/navigation/useLazy';
import { useOverlay } from './overlay';

export const loadOverlayLayers = () => import('./OverlayLayers');

/** Has its place over the app; the root mounts it once, last. Its code comes when it is needed. */
export function OverlayRoot() {
  const { layers, loadings, questions, toast } = useOverlay();
  const isNeeded = layers.length + loadings.length + questions.length > 0 || Boolean(toast);
  const { component: Layers } = useLazy(isNeeded ? loadOverlayLayers : undefined);
  return isNeeded && Layers ? <Layers /> : null;
}
