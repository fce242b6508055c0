import registerRootComponent from 'expo/src/launch/registerRootComponent';
import { createElement, useEffect, useState, type ComponentType } from 'react';

if (__DEV__ && process.env.EXPO_OS === 'web') {
  // Errors show on the page itself while the app is being developed, and go with the next change.
  /* eslint-disable @typescript-eslint/no-require-imports */
  require('@expo/log-box/lib').setupLogBox();
  const { clearAllLogs } = require('@expo/log-box/LogBox').default;
  require('expo/src/devLoadingViewEmitter').addListener('devLoadingView:showMessage', () => {
    clearAllLogs();
    // An error kept the app from starting, so no change can be put into it: only a reload helps.
    if (!document.getElementById('root')?.hasChildNodes()) location.reload();
  });
}

interface Launch {
  /** Resolves when the app's state is there, with what can be drawn before the rest of the app. */
  opening: Promise<ComponentType | undefined>;
  /** Loads the whole app. */
  load: () => Promise<ComponentType>;
  /** Called for each window: Android may open a second one after the first, in the same process. */
  onWindow: () => void;
}

/** Draws what can be drawn at once, and the whole app in its place as soon as it is loaded. */
export async function launch({ opening, load, onWindow }: Launch) {
  // A device asks for a component before anything is there, so it gets one that waits.
  const first = process.env.EXPO_OS === 'web' ? await opening : undefined;
  registerRootComponent(function App() {
    const [Shown, show] = useState(() => first);
    useEffect(() => {
      onWindow();
      async function open() {
        const First = await opening;
        if (First) show(() => First);
        const Root = await load();
        show(() => Root);
      }
      // A failure to load is thrown while drawing, so that the framework reports it like any other.
      open().catch((error: Error) =>
        show(() => {
          throw error;
        }),
      );
    }, []);
    return Shown ? createElement(Shown) : null;
  });
}
