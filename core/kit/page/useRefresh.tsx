import type { ReactNode } from 'react';
import { RefreshControl, type ScrollViewProps } from 'react-native';
import { info } from '@/core/device/info';
import { mergeScrollHandlers, useBrandRefresh } from '../brandRefresh';
import { BrandRefreshSlot } from '../BrandRefreshLogo';
import { scale } from '../scale';
import { useFrame } from './frame';
import type { PageLoad } from './load';

/** How long the sign of refreshing shows, at least and at most. */
export interface MarkMs {
  minMs: number;
  maxMs: number;
}

interface Sign {
  scrollProps: Pick<
    ScrollViewProps,
    'refreshControl' | 'onScroll' | 'onScrollEndDrag' | 'bounces' | 'alwaysBounceVertical'
  >;
  mark: ReactNode;
}

/** The brand's own sign of refreshing, for phones whose platform allows it. */
function usePhoneRefresh({ refresh }: PageLoad, top: number, markMs?: MarkMs): Sign {
  const brand = useBrandRefresh({
    load: refresh,
    enabled: !!refresh,
    progressViewOffset: top,
    logoTopBase: top + scale(12),
    ...markMs,
  });
  return {
    scrollProps: refresh ? brand.scrollProps : {},
    mark: brand.showRefreshMark && (
      <BrandRefreshSlot
        top={brand.refreshLogoTop}
        refreshing={brand.refreshing}
        pullDistance={brand.pullDistance}
      />
    ),
  };
}

function useTabletRefresh({ refresh, isRefreshing = false }: PageLoad, top: number): Sign {
  const refreshControl = refresh && (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={() => void refresh()}
      progressViewOffset={top}
    />
  );
  return { scrollProps: { refreshControl }, mark: null };
}

const useSign = info.layout === 'phone' ? usePhoneRefresh : useTabletRefresh;

/**
 * Pulling a page down asks for its content anew: what its scroller takes, and the sign that lies
 * over it. The header follows the scrolling.
 */
export function useRefresh(load: PageLoad, top: number, markMs?: MarkMs) {
  const { onScroll } = useFrame();
  const { scrollProps, mark } = useSign(load, top, markMs);
  return {
    scrollProps: {
      scrollEventThrottle: 16,
      ...scrollProps,
      onScroll: mergeScrollHandlers(scrollProps.onScroll, onScroll),
    },
    mark,
  };
}
