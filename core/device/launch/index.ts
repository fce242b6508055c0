import { registerRootComponent } from 'expo';
import { createElement, useEffect, useState, type ComponentType } from 'react';

/** Draws the app as soon as it is loaded, and nothing before. */
export function launch(loading: Promise<ComponentType>) {
  // The system asks for the component at once, so it gets one that waits.
  registerRootComponent(function App() {
    const [Root, setRoot] = useState<ComponentType>();
    useEffect(() => {
      void loading.then((root) => setRoot(() => root));
    }, []);
    return Root ? createElement(Root) : null;
  });
}
