import { useWindowDimensions } from 'react-native';
import { info } from '@/core/device/info';
import { DESIGN_WIDTH, scaleForWidth } from '@/core/kit/metrics';

/** Whether the games arrange themselves as on a large screen. The phone's layout never does. */
export const isTabletLayout = (windowWidth: number) =>
  info.layout === 'tablet' && (info.os === 'ios' || windowWidth >= 768);

/** The room that a game measures itself by. A phone's game stays as wide as a phone. */
export function useGameWindow() {
  const { width, height } = useWindowDimensions();
  return {
    width: info.layout === 'phone' ? scaleForWidth(width) * DESIGN_WIDTH : width,
    height,
    isTablet: isTabletLayout(width),
  };
}
