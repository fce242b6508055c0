import type { ComponentType } from 'react';
import { info } from '@/core/device/info';
import { launch } from '@/core/device/launch';
import { launchScreen } from '@/core/device/launchScreen';
import { links } from '@/core/device/links';
import { orientation } from '@/core/device/orientation';
import { loadPart } from '@/core/loadPart';
import { opensHome } from '@/core/navigation/opensHome';
import { getState, openState } from '@/core/state';
import { FirstPicture } from '@/phone/home/FirstPicture';
import { followSystemLanguage, tellLanguage } from '@/shared/startup/systemLanguage';

/**
 * Loads only the layout that runs. The phone's first picture is small enough to be always there.
 */
const loadRoot: () => Promise<{ default: ComponentType }> =
  info.layout === 'tablet' ? () => import('./pad/Root') : () => import('./phone/Root');

const opensAtHome = opensHome(links.address?.());

/** Nothing is drawn until the state of the last launch is back, so that no page flickers. */
async function open() {
  await openState(info.layout);
  tellLanguage();
  if (info.layout === 'tablet') return undefined;
  followSystemLanguage();
  // A skin changes the whole page, so the first picture would be wrong.
  return opensAtHome && getState().app_theme_product_id === '' ? FirstPicture : undefined;
}

async function load() {
  const root = await loadPart(loadRoot);
  if (!opensAtHome) {
    const { loadAllRoutes } = await loadPart(() => import('@/core/navigation/open'));
    await loadPart(loadAllRoutes);
  }
  return root.default;
}

/** Keeps phones upright, but for pages that fill the screen with a film. */
function onWindow() {
  if (info.layout === 'phone') void orientation.lock('PORTRAIT');
}

launchScreen.keep();
void launch({ opening: open(), load, onWindow });
