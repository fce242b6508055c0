import { useWindowDimensions } from 'react-native';
import type { Orientation } from '@/core/device/orientation';
import { useBottomInset } from '@/core/kit/safeArea';
import { useAccountWay } from '@/shared/account/useAccountWay';

/** How wide a form may be at most, by the window and by how it lies. */
export function useFormWidth(orientation: Orientation, asked?: number) {
  const { width } = useWindowDimensions();
  return orientation === 'LANDSCAPE' ? 360 : (asked ?? Math.min(width - 56, 420));
}

/** What a form's page ends with. Within the sections, the player's bar lies over it. */
export function useFormEnd() {
  const { isFull } = useAccountWay();
  return (isFull ? 72 : 104) + useBottomInset();
}
