import type { ComponentType } from 'react';
import { info } from '@/core/device/info';
import { launch } from '@/core/device/launch';
import { launchScreen } from '@/core/device/launchScreen';
import { links } from '@/core/device/links';
import { opensHome } from '@/core/navigation/links';
import { loadAllRoutes } from '@/core/navigation/open';
import { openState } from '@/core/state';
import { loadPart } from '@/shared/startup/loadPart';
import { followSystemLanguage } from '@/shared/startup/systemLanguage';

/** Only the code of the layout that runs is loaded. */
const loadRoot: () => Promise<{ default: ComponentType }> =
  info.layout === 'tablet' ? () => import('./pad/Root') : () => import('./phone/Root');

/** Nothing is drawn until the state of the last launch is back, so that no page flickers. */
async function load() {
  const [root] = await Promise.all([loadPart(loadRoot), openState(info.layout)]);
  if (info.layout === 'phone') followSystemLanguage();
  if (!opensHome(links.firstAddress)) await loadPart(loadAllRoutes);
  return root.default;
}

launchScreen.keep();
void launch(load());
