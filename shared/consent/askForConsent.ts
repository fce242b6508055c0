import { createElement } from 'react';
import { keyValue } from '@/core/device/keyValue';
import { opener } from '@/core/device/opener';
import { openLayer } from '@/core/kit/overlay';
import { loadPart } from '@/shared/startup/loadPart';
import { createConsent } from './consent';

const entry = '@system:agreed';
/** On a phone the dialog lies over an offered upgrade, on a tablet under it. */
const LEVEL = 999;

/** An entry that can't be read counts as none: then the listener is asked once more. */
const hasAgreed = async () => (await keyValue.get(entry).catch(() => null)) !== null;

/** Resolves when the listener has agreed to the terms, now or on an earlier launch. */
export async function askForConsent() {
  if (await hasAgreed()) return;
  const { ConsentDialog } = await loadPart(() => import('./ConsentDialog'));
  const layer = openLayer(LEVEL);
  await new Promise<void>((onAgree) => {
    const consent = createConsent({ onAgree, onDecline: opener.exitApp });
    layer.draw(createElement(ConsentDialog, { consent }));
  });
  layer.close();
  keyValue.set(entry, 'true').catch((error: Error) => console.warn('consent:', error.name));
}
