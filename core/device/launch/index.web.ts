import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

// Loads the parts that `import()` asks for. Not an import, as its types don't hold in a browser.
// eslint-disable-next-line @typescript-eslint/no-require-imports
require('expo/src/async-require');

/** Draws the app as soon as it is loaded, and nothing before. */
export async function launch(loading: Promise<ComponentType>) {
  const Root = await loading;
  AppRegistry.registerComponent('main', () => Root);
  AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
}
