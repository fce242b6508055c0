import { keyValue } from '@/core/device/keyValue';
import { loadPart } from '@/core/loadPart';

const entry = '@system:agreed';

/** An entry that can't be read counts as missing: the listener is then asked once more. */
const hasAgreed = async () => (await keyValue.get(entry).catch(() => null)) !== null;

/** Resolves when the listener has agreed to the terms, now or on an earlier launch. */
export async function askForConsent() {
  if (await hasAgreed()) return;
  const { showConsent } = await loadPart(() => import('./showConsent'));
  await showConsent();
  keyValue.set(entry, 'true').catch((error: Error) => console.warn('consent:', error.name));
}
