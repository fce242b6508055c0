import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayRoot } from '@/core/kit/OverlayRoot';
import { AppNavigation } from '@/core/navigation/AppNavigation';
import { setRouteTable } from '@/core/navigation/open';
import { TableStack } from '@/core/navigation/TableStack';
import { startUp } from '@/shared/startup/startUp';
import { routes } from './routes';
import { AppThemeFlowLayer } from './skins/AppTheme';

setRouteTable(routes);

export default function PhoneRoot() {
  return (
    <SafeAreaProvider>
      <AppNavigation onReady={startUp}>
        <TableStack stack={routes.root} />
      </AppNavigation>
      <AppThemeFlowLayer />
      <OverlayRoot />
    </SafeAreaProvider>
  );
}
