import { createElement } from 'react';
import { openLayer } from '@/core/kit/overlay';
import { loadPart } from '@/core/loadPart';
import { getLayout, getState } from '@/core/state';
import type { UpgradeTexts } from './records';
import { upgradeApp } from './upgrade';

/** On a tablet the alert lies over the question for consent, on a phone under it. */
const level = () => (getLayout() === 'tablet' ? 1000 : 998);

/** Offers the newer version at this address. A forced upgrade has no button to go on without it. */
export async function showUpgrade(texts: UpgradeTexts, address: string, isForced = false) {
  const { UpgradeAlert } = await loadPart(() => import('./UpgradeAlert'));
  const layer = openLayer(level());
  layer.draw(
    createElement(UpgradeAlert, {
      texts,
      onCancel: isForced ? undefined : layer.close,
      onConfirm() {
        if (!isForced) layer.close();
        void upgradeApp(address, getState().current_language);
      },
    }),
  );
}
