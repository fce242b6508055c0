import { statusBar } from '@/core/device/statusBar';
import { useFocusEffect } from '@/core/navigation';
import { useImmersiveFade } from '@/core/kit/useImmersiveFade';
import type { ProductRecord } from '../records';

/**
 * Makes clock and signs light over a dark first picture, until the page has scrolled past it.
 * Returns how far the band behind them has become visible.
 */
export function useStatusBar(product: ProductRecord | undefined) {
  const { header } = useImmersiveFade();
  const isLight = product?.status_bar_color_mode === 1 && header < 0.5;
  useFocusEffect(() => {
    statusBar.setContent(isLight ? 'light' : 'dark');
    return () => statusBar.setContent('dark');
  });
  return header;
}
