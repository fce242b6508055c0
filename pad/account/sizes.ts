import { useWindowDimensions } from 'react-native';
import type { Orientation } from '@/core/device/orientation';
import { useBottomInset } from '@/core/kit/safeArea';
import { useAccountWay } from '@/shared/account/useAccountWay';

/** Greatest width of a form, by the window's size and orientation. */
export function useFormWidth(orientation: Orientation, asked?: number) {
  const { width } = useWindowDimensions();
  return orientation === 'LANDSCAPE' ? 360 : (asked ?? Math.min(width - 56, 420));
}

/** Space at the end of a form's page, where the player's bar lies over it within the sections. */
export function useFormEnd() {
  const { isFull } = useAccountWay();
  return (isFull ? 72 : 104) + useBottomInset();
}
