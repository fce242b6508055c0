import { InsetsProvider } from '@/core/device/insets';
import { OverlayRoot } from '@/core/kit/OverlayRoot';
import { AppNavigation } from '@/core/frame/AppNavigation';
import { setRouteTable } from '@/core/navigation/open';
import { RootStack } from '@/core/frame/TableStack';
import { startUp } from '@/shared/startup/startUp';
import { firstRoutes } from './routes';
import { AppThemeFlowLayer } from './skins/AppTheme';

setRouteTable(firstRoutes);

export default function PhoneRoot() {
  return (
    <InsetsProvider>
      <AppNavigation onReady={startUp}>
        <RootStack />
      </AppNavigation>
      <AppThemeFlowLayer />
      <OverlayRoot />
    </InsetsProvider>
  );
}
