import { useWindowDimensions } from 'react-native';
import type { Orientation } from '@/core/device/orientation';

/** How wide a form may be at most, by the window and by how it lies. */
export function useFormWidth(orientation: Orientation, asked?: number) {
  const { width } = useWindowDimensions();
  return orientation === 'LANDSCAPE' ? 360 : (asked ?? Math.min(width - 56, 420));
}
