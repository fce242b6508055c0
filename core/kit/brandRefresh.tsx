import { useEffect, useRef, useState, type RefObject } from 'react';
import {
  RefreshControl,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
} from 'react-native';

import { info } from '@/core/device/info';

import {
  BRAND_REFRESH_MAX_MS,
  BRAND_REFRESH_MIN_MS,
  runBrandRefresh,
  type Load,
} from './runBrandRefresh';
import { scale } from './scale';

export { BRAND_REFRESH_MAX_MS, BRAND_REFRESH_MIN_MS, runBrandRefresh };

/** How far a list must be pulled for a release to refresh it. */
export const BRAND_PULL_THRESHOLD = scale(64);

/** The logo stays away while a list is pulled no further than this. */
export const BRAND_PULL_SHOWN = scale(10);

const isIos = info.os === 'ios';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type ScrollHandler = (event: ScrollEvent) => void;
type RefreshScrollProps = Pick<
  ScrollViewProps,
  | 'bounces'
  | 'alwaysBounceVertical'
  | 'scrollEventThrottle'
  | 'onScroll'
  | 'onScrollEndDrag'
  | 'refreshControl'
>;

type BrandPull = {
  refreshing: boolean;
  pullDistance: number;
  setPullDistance: (distance: number) => void;
  pullArmedRef: RefObject<boolean>;
  onRefresh: () => void;
  progressViewOffset?: number;
  enabled?: boolean;
};

/** Follows the finger that pulls, for a screen that keeps the refresh state itself. */
export function useBrandPullRefresh({
  refreshing,
  pullDistance,
  setPullDistance,
  pullArmedRef,
  onRefresh,
  progressViewOffset = 0,
  enabled = true,
}: BrandPull) {
  const ignoresPull = !isIos || refreshing || !enabled;

  const onScroll: ScrollHandler = ({ nativeEvent }) => {
    if (ignoresPull) return;
    const pulled = -nativeEvent.contentOffset.y;
    if (pulled > 0) {
      setPullDistance(pulled);
      pullArmedRef.current = pulled >= BRAND_PULL_THRESHOLD;
    } else if (pullDistance > 0) {
      setPullDistance(0);
      pullArmedRef.current = false;
    }
  };

  const onScrollEndDrag: ScrollHandler = ({ nativeEvent }) => {
    if (ignoresPull) return;
    if (pullArmedRef.current || -nativeEvent.contentOffset.y > BRAND_PULL_THRESHOLD) {
      onRefresh();
    } else {
      setPullDistance(0);
      pullArmedRef.current = false;
    }
  };

  const scrollProps: RefreshScrollProps = isIos
    ? {
        bounces: true,
        alwaysBounceVertical: true,
        scrollEventThrottle: 16,
        onScroll,
        onScrollEndDrag,
      }
    : {
        scrollEventThrottle: 16,
        refreshControl: (
          <RefreshControl
            refreshing={refreshing}
            enabled={enabled}
            progressViewOffset={progressViewOffset}
            onRefresh={() => {
              if (enabled) onRefresh();
            }}
          />
        ),
      };
  return { onScroll, onScrollEndDrag, scrollProps };
}

type BrandRefreshOptions = {
  load?: Load;
  progressViewOffset?: number;
  logoTopBase?: number;
  enabled?: boolean;
  minMs?: number;
  maxMs?: number;
};

/**
 * Everything that a list needs to refresh when it is pulled down: spread `scrollProps` onto it
 * and, while `showRefreshMark` is true, draw a `BrandRefreshSlot` over it.
 */
export function useBrandRefresh({
  load,
  progressViewOffset = 0,
  logoTopBase = scale(12),
  enabled = true,
  minMs,
  maxMs,
}: BrandRefreshOptions = {}) {
  const [refreshing, setShownRefreshing] = useState(false);
  const [pullDistance, setPullDistance] = useState(0);
  const pullArmedRef = useRef(false);
  /** Set before the state is drawn, so that two calls at once start only one refresh. */
  const isRefreshing = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const setRefreshing = (value: boolean) => {
    isRefreshing.current = value;
    if (isOpen.current) setShownRefreshing(value);
  };

  const onRefresh = () => {
    if (!enabled) return;
    const run = () => load?.();
    if (isIos) {
      runBrandRefresh({
        refreshing: isRefreshing.current,
        setRefreshing,
        setPullDistance: (distance) => isOpen.current && setPullDistance(distance),
        pullArmedRef,
        load: run,
        minMs,
        maxMs,
      });
    } else if (!isRefreshing.current) {
      const end = () => setRefreshing(false);
      setRefreshing(true);
      Promise.resolve().then(run).then(end, end);
    }
  };

  const pull = useBrandPullRefresh({
    refreshing,
    pullDistance,
    setPullDistance,
    pullArmedRef,
    onRefresh,
    progressViewOffset,
    enabled,
  });
  const logoDrop = refreshing ? scale(10) : Math.max(scale(4), 0.35 * pullDistance);
  return {
    ...pull,
    refreshing,
    setRefreshing,
    pullDistance,
    onRefresh,
    showRefreshMark: isIos && enabled && (refreshing || pullDistance > BRAND_PULL_SHOWN),
    refreshLogoTop: logoTopBase + logoDrop,
  };
}

/** One scroll handler that calls all that are given, in their order. */
export function mergeScrollHandlers(...handlers: unknown[]): ScrollHandler {
  return (event) => {
    for (const handler of handlers) if (typeof handler === 'function') handler(event);
  };
}
