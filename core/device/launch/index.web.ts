import './browserParts';
import { createElement, useEffect, useState, type ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';
import type { Launch } from './types';

/** Draws what can be drawn at once, and the whole app in its place as soon as it is loaded. */
export async function launch({ opening, load }: Launch) {
  const First = await opening;
  const whole = First ? undefined : await load();

  function App() {
    const [Root, setRoot] = useState<ComponentType | undefined>(() => whole);
    useEffect(() => {
      if (!Root) void load().then((root) => setRoot(() => root));
    }, [Root]);
    const Shown = Root ?? First;
    return Shown ? createElement(Shown) : null;
  }
  AppRegistry.registerComponent('main', () => App);
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication('main', { rootTag, initialProps: {} });
}
