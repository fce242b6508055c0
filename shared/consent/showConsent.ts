import { createElement } from 'react';
import { opener } from '@/core/device/opener';
import { openLayer } from '@/core/kit/overlay';
import { createConsent } from './consent';
import { ConsentDialog } from './ConsentDialog';

/** On a phone the dialog lies over an offered upgrade, on a tablet under it. */
const LEVEL = 999;

/** Stands over the whole app until the listener agrees. */
export async function showConsent() {
  const layer = openLayer(LEVEL);
  await new Promise<void>((onAgree) => {
    const consent = createConsent({ onAgree, onDecline: opener.exitApp });
    layer.draw(createElement(ConsentDialog, { consent }));
  });
  layer.close();
}
