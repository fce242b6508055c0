import { useImmersiveFade } from '@/core/kit/useImmersiveFade';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import type { ProductRecord } from '../records';

/**
 * Makes clock and signs light over a dark first picture, until the page has scrolled past it.
 * Returns how far the band behind them has become visible.
 */
export function useStatusBar(product: ProductRecord | undefined) {
  const { header } = useImmersiveFade();
  useLightStatusBar(product?.status_bar_color_mode === 1 && header < 0.5);
  return header;
}
