import { useState } from 'react';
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
  // Stays from then on, as what has been closed still fades.
  const [wasNeeded, setNeeded] = useState(false);
  if (isNeeded && !wasNeeded) setNeeded(true);
  const { component: Layers } = useLazy(wasNeeded ? loadOverlayLayers : undefined);
  return Layers ? <Layers /> : null;
}
