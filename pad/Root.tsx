import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayRoot } from '@/core/kit/OverlayRoot';
import { AppNavigation } from '@/core/navigation/AppNavigation';
import { setRouteTable } from '@/core/navigation/open';
import { startUp } from '@/shared/startup/startUp';
import { routes } from './routes';
import { ShareModal } from './sharing/ShareModal';
import { AskLoginAlert } from './shell/AskLoginAlert';
import { RootStackNavigatorComponent } from './shell/RootStackNavigatorComponent';

setRouteTable(routes);

export default function PadRoot() {
  return (
    <SafeAreaProvider>
      <AppNavigation onReady={startUp}>
        <RootStackNavigatorComponent />
      </AppNavigation>
      <ShareModal />
      <AskLoginAlert />
      <OverlayRoot />
    </SafeAreaProvider>
  );
}
