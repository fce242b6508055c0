import { InsetsProvider } from '@/core/device/insets';
import { OverlayRoot } from '@/core/kit/OverlayRoot';
import { AppNavigation } from '@/core/frame/AppNavigation';
import { setRouteTable } from '@/core/navigation/open';
import { startUp } from '@/shared/startup/startUp';
import { firstRoutes } from './routes';
import { ShareModal } from './sharing/ShareModal';
import { AskLoginAlert } from './shell/AskLoginAlert';
import { RootStackNavigatorComponent } from './shell/RootStackNavigatorComponent';

setRouteTable(firstRoutes);

export default function PadRoot() {
  return (
    <InsetsProvider>
      <AppNavigation onReady={startUp}>
        <RootStackNavigatorComponent />
      </AppNavigation>
      <ShareModal />
      <AskLoginAlert />
      <OverlayRoot />
    </InsetsProvider>
  );
}
