import { createElement, useEffect, useState, type ComponentType } from 'react';
import { info } from '@/core/device/info';
import { launch } from '@/core/device/launch';
import { launchScreen } from '@/core/device/launchScreen';
import { links } from '@/core/device/links';
import { opensHome } from '@/core/navigation/links';
import { loadAllRoutes } from '@/core/navigation/open';
import { openState } from '@/core/state';
import { followSystemLanguage } from '@/shared/startup/systemLanguage';

/** Only the code of the layout that runs is loaded. */
const loadRoot: () => Promise<{ default: ComponentType }> =
  info.layout === 'tablet' ? () => import('./pad/Root') : () => import('./phone/Root');

async function load() {
  const [root] = await Promise.all([loadRoot(), openState(info.layout)]);
  if (info.layout === 'phone') followSystemLanguage();
  if (!opensHome(links.firstAddress)) await loadAllRoutes();
  return root.default;
}

launchScreen.keep();
const loading = load();

/** Draws nothing until the state of the last launch is back, so that no page flickers. */
function App() {
  const [Root, setRoot] = useState<ComponentType>();
  useEffect(() => {
    void loading.then((root) => setRoot(() => root));
  }, []);
  return Root ? createElement(Root) : null;
}

launch(App);
