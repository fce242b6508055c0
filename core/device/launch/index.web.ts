import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

// Loads the parts that `import()` asks for. Not an import, as its types don't hold in a browser.
// eslint-disable-next-line @typescript-eslint/no-require-imports
require('expo/src/async-require');

/** Draws the app into the page. */
export function launch(App: ComponentType) {
  AppRegistry.registerComponent('main', () => App);
  AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
}
