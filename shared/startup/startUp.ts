import { info } from '@/core/device/info';
import { launchScreen } from '@/core/device/launchScreen';
import { askForConsent } from '@/shared/consent/askForConsent';
import { loadPart } from './loadPart';

/** A tablet's first page takes a moment longer to stand. */
const launchScreenMs = info.layout === 'tablet' && info.os === 'android' ? 800 : 0;

const nextPicture = () =>
  new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** All that the first page needn't wait for. A root calls it once, when that page stands. */
export async function startUp() {
  setTimeout(launchScreen.hide, launchScreenMs);
  await nextPicture();
  const consent = askForConsent();
  const { launch, initServices } = await loadPart(() => import('./launch'));
  launch();
  await consent;
  initServices();
}
