import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';
import { loadPart } from '@/shared/startup/loadPart';
import type { LayerName } from './placement';

/** Without a skin, none of this costs a page more than these few lines. */
const loadLayer = () => loadPart(() => import('./SkinLayer'));
const loadFlow = () => loadPart(() => import('./FlowLayer'));

const useIsDressed = () => useAppState((state) => state.app_theme_product_id !== '');

function Layer({ name }: { name: LayerName }) {
  const { component: SkinLayer } = useLazy(useIsDressed() ? loadLayer : undefined);
  return SkinLayer ? <SkinLayer name={name} /> : null;
}

/** The applied skin's pictures, each to be placed first in the page that it belongs to. */
export const AppThemeHomeElements = () => <Layer name="home_elements" />;
export const AppThemeShopElements = () => <Layer name="shop_elements" />;
export const AppThemeSpaceOnRooms = () => <Layer name="space_on_rooms" />;
export const AppThemeSpaceUnderRooms = () => <Layer name="space_under_rooms" />;
export const AppThemeIpBackground = () => <Layer name="ip_background" />;
export const AppThemeShopBackground = () => <Layer name="shop_background" />;
export const AppThemeSpaceBackground = () => <Layer name="space_background" />;
export const AppThemeProductsBackground = () => <Layer name="products_background" />;
export const AppThemeShopForeground = () => <Layer name="shop_foreground" />;
export const AppThemeSpaceForeground = () => <Layer name="space_foreground" />;
export const AppThemeProductsForeground = () => <Layer name="products_foreground" />;
export const AppThemeSmartListBackground = () => <Layer name="smartlist_background" />;
export const AppThemeUpdatesBackground = () => <Layer name="updates_background" />;
export const AppThemeWorkhubDecoration = () => <Layer name="workhub_decoration" />;

/** What falls over all pages. The root draws it once. */
export function AppThemeFlowLayer() {
  const { component: FlowLayer } = useLazy(useIsDressed() ? loadFlow : undefined);
  return FlowLayer ? <FlowLayer /> : null;
}
