import { useWindowDimensions } from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { DESIGN_WIDTH, scaleForWidth } from '@/core/kit/metrics';

/** Whether the games arrange themselves as on a large screen. The phone's layout never does. */
export const isTabletLayout = (windowWidth: number) =>
  info.layout === 'tablet' && (info.os === 'ios' || windowWidth >= 768);

/** What the rows around a tablet's board take, beyond what the games' measures leave for them. */
const ROWS = 24;

/**
 * The room that a game measures itself by. A phone's game stays as wide as a phone, a tablet's fits
 * the window's height.
 */
export function useGameWindow() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useInsets();
  const isTablet = isTabletLayout(width);
  return {
    width: info.layout === 'phone' ? scaleForWidth(width) * DESIGN_WIDTH : width,
    height: isTablet ? height - top - bottom - ROWS : height,
    isTablet,
  };
}
