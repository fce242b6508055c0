import { registerRootComponent } from 'expo';
import { createElement, useEffect, useState, type ComponentType } from 'react';
import { info } from '@/core/device/info';
import { openState } from '@/core/state';

/** Only the code of the layout that runs is loaded. */
const loadRoot: () => Promise<{ default: ComponentType }> =
  info.layout === 'tablet' ? () => import('./pad/Root') : () => import('./phone/Root');

const ready = Promise.all([loadRoot(), openState(info.layout)]);

/** Draws nothing until the state of the last launch is back, so that no page flickers. */
function App() {
  const [Root, setRoot] = useState<ComponentType>();
  useEffect(() => {
    void ready.then(([root]) => setRoot(() => root.default));
  }, []);
  return Root ? createElement(Root) : null;
}

registerRootComponent(App);
