import { registerRootComponent } from 'expo';
import { createElement, useEffect, useState, type ComponentType } from 'react';
import { info } from '../info';
import { orientation } from '../orientation';
import type { Launch } from './types';

/** Draws the app as soon as it is loaded. Until then the system's launch screen stands. */
export function launch({ opening, load }: Launch) {
  // The system asks for the component at once, so it gets one that waits.
  registerRootComponent(function App() {
    const [Root, setRoot] = useState<ComponentType>();
    useEffect(() => {
      // Only a page that fills the screen with a film turns a phone.
      if (info.layout === 'phone') void orientation.lock('PORTRAIT');
      void Promise.all([load(), opening]).then(([root]) => setRoot(() => root));
    }, []);
    return Root ? createElement(Root) : null;
  });
}
