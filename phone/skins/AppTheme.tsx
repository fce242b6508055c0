import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';
import type { LayerName } from './placement';

/** Without a skin, none of this costs a page more than these few lines. */
const loadLayer = () => import('./SkinLayer');
const loadFlow = () => import('./FlowLayer');

const useIsDressed = () => useAppState((state) => state.app_theme_product_id !== '');

const layer = (name: LayerName) =>
  function AppThemeLayer() {
    const { component: SkinLayer } = useLazy(useIsDressed() ? loadLayer : undefined);
    return SkinLayer ? <SkinLayer name={name} /> : null;
  };

/**
 * The applied skin's pictures, each to be placed first in the page that it belongs to. The page's
 * own `zIndex: 0` keeps them from sinking beneath its colour.
 */
export const AppThemeHomeElements = layer('home_elements');
export const AppThemeShopElements = layer('shop_elements');
export const AppThemeSpaceOnRooms = layer('space_on_rooms');
export const AppThemeSpaceUnderRooms = layer('space_under_rooms');
export const AppThemeIpBackground = layer('ip_background');
export const AppThemeShopBackground = layer('shop_background');
export const AppThemeSpaceBackground = layer('space_background');
export const AppThemeProductsBackground = layer('products_background');
export const AppThemeShopForeground = layer('shop_foreground');
export const AppThemeSpaceForeground = layer('space_foreground');
export const AppThemeProductsForeground = layer('products_foreground');
export const AppThemeSmartListBackground = layer('smartlist_background');
export const AppThemeUpdatesBackground = layer('updates_background');
export const AppThemeWorkhubDecoration = layer('workhub_decoration');

/** What falls over all pages. The root draws it once. */
export function AppThemeFlowLayer() {
  const { component: FlowLayer } = useLazy(useIsDressed() ? loadFlow : undefined);
  return FlowLayer ? <FlowLayer /> : null;
}
