import { info } from '@/core/device/info';
import { launchScreen } from '@/core/device/launchScreen';
import { loadOverlayLayers } from '@/core/kit/OverlayRoot';
import { loadMoreIcons } from '@/core/kit/useMoreIcons';
import { loadPart } from '@/core/loadPart';
import { loadAllRoutes } from '@/core/navigation/open';
import { askForConsent } from '@/shared/consent/askForConsent';
import { awaitPicture, firstPicture } from './firstPicture';

/**
 * How long the launch screen stays, in ms: Android tablets need a moment more to draw their first
 * page.
 */
const launchScreenMs = info.layout === 'tablet' && info.os === 'android' ? 800 : 0;

async function start() {
  setTimeout(launchScreen.hide, launchScreenMs);
  awaitPicture();
  await firstPicture;
  void loadPart(loadAllRoutes);
  void loadPart(loadMoreIcons);
  void loadPart(loadOverlayLayers);
  const consent = askForConsent();
  const { launch, initServices } = await loadPart(() => import('./launch'));
  launch();
  await consent;
  initServices();
}

let started: Promise<void> | undefined;

/**
 * Starts everything that can wait for the first page. Call when that page is drawn; only the first
 * call of a launch counts, as Android may open a second window in the same process.
 */
export const startUp = () => (started ??= start());
