export const BRAND_REFRESH_MIN_MS = 280;
export const BRAND_REFRESH_MAX_MS = 720;

export type Load = () => unknown;

type BrandRefreshRun = {
  refreshing: boolean;
  setRefreshing: (refreshing: boolean) => void;
  setPullDistance?: (distance: number) => void;
  pullArmedRef?: { current: boolean };
  load: Load;
  minMs?: number;
  maxMs?: number;
};

/**
 * Shows the refreshing state while a list loads, but neither so shortly that it flickers nor
 * longer than a listener likes to look at it; the load itself goes on. Its failure is its own
 * business. Answers whether a refresh was started.
 */
export function runBrandRefresh({
  refreshing,
  setRefreshing,
  setPullDistance,
  pullArmedRef,
  load,
  minMs = BRAND_REFRESH_MIN_MS,
  maxMs = BRAND_REFRESH_MAX_MS,
}: BrandRefreshRun): boolean {
  if (refreshing) return false;
  setRefreshing(true);
  setPullDistance?.(0);

  const startedAt = Date.now();
  let hasEnded = false;
  const end = () => {
    if (hasEnded) return;
    hasEnded = true;
    setRefreshing(false);
    setPullDistance?.(0);
    if (pullArmedRef) pullArmedRef.current = false;
  };

  const longest = setTimeout(end, maxMs);
  const settle = () => {
    clearTimeout(longest);
    const elapsed = Date.now() - startedAt;
    if (elapsed < minMs) setTimeout(end, minMs - elapsed);
    else end();
  };
  Promise.resolve().then(load).then(settle, settle);
  return true;
}
