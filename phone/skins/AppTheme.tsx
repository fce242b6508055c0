import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';
import type { LayerName } from './placement';

/** Loaded only when a skin is applied, as most listeners have none. */
const loadLayer = () => import('./SkinLayer');
const loadFlow = () => import('./FlowLayer');

const useIsDressed = () => useAppState((state) => state.app_theme_product_id !== '');

const layer = (name: LayerName) =>
  function AppThemeLayer() {
    const { component: SkinLayer } = useLazy(useIsDressed() ? loadLayer : undefined);
    return SkinLayer ? <SkinLayer name={name} /> : null;
  };

/**
 * Pictures of the applied skin. Draw each first in the page that it belongs to, and give that page
 * `zIndex: 0`, or they disappear behind its colour.
 */
export const AppThemeHomeElements = layer('home_elements');
export const AppThemeShopElements = layer('shop_elements');
/** @public */
export const AppThemeSpaceOnRooms = layer('space_on_rooms');
/** @public */
export const AppThemeSpaceUnderRooms = layer('space_under_rooms');
export const AppThemeIpBackground = layer('ip_background');
export const AppThemeShopBackground = layer('shop_background');
/** @public */
export const AppThemeSpaceBackground = layer('space_background');
/** @public */
export const AppThemeProductsBackground = layer('products_background');
export const AppThemeShopForeground = layer('shop_foreground');
/** @public */
export const AppThemeSpaceForeground = layer('space_foreground');
/** @public */
export const AppThemeProductsForeground = layer('products_foreground');
export const AppThemeSmartListBackground = layer('smartlist_background');
export const AppThemeUpdatesBackground = layer('updates_background');
export const AppThemeWorkhubDecoration = layer('workhub_decoration');

/** Sprites that fall over all pages. The root draws this once. */
export function AppThemeFlowLayer() {
  const { component: FlowLayer } = useLazy(useIsDressed() ? loadFlow : undefined);
  return FlowLayer ? <FlowLayer /> : null;
}
