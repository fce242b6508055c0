import { useLazy } from '@/core/navigation/useLazy';
import { useOverlay } from './overlay';

export const loadOverlayLayers = () => import('./OverlayLayers');

/**
 * The place of everything that lies over the app. The root mounts it once, last; its code is loaded
 * when it is first needed.
 */
export function OverlayRoot() {
  const { layers, loadings, questions, toast } = useOverlay();
  const isNeeded = layers.length + loadings.length + questions.length > 0 || Boolean(toast);
  const { component: Layers } = useLazy(isNeeded ? loadOverlayLayers : undefined);
  return isNeeded && Layers ? <Layers /> : null;
}
