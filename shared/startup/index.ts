import { info } from '@/core/device/info';
import { launchScreen } from '@/core/device/launchScreen';
import { askForConsent } from '@/shared/consent/askForConsent';
import { loadPart } from './loadPart';
import { followSystemLanguage } from './systemLanguage';

/** A tablet's first page takes a moment longer to stand. */
const launchScreenMs = info.layout === 'tablet' && info.os === 'android' ? 800 : 0;

/** What the first drawing needs besides the restored state. */
export function prepare() {
  if (info.layout === 'phone') followSystemLanguage();
}

/** Everything else, once the first page is drawn. */
export async function startUp() {
  setTimeout(launchScreen.hide, launchScreenMs);
  const consent = askForConsent();
  const { launch, initServices } = await loadPart(() => import('./launch'));
  launch();
  await consent;
  initServices();
}
