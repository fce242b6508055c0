import * as Screen from 'expo-screen-orientation';
import { Dimensions } from 'react-native';

import type { Orientation, OrientationService } from './types';

export type * from './types';

function current(): Orientation {
  const { width, height } = Dimensions.get('window');
  return width > height ? 'LANDSCAPE' : 'PORTRAIT';
}

export const orientation: OrientationService = {
  current,
  listen(listener) {
    let held = current();
    const subscription = Dimensions.addEventListener('change', () => {
      const now = current();
      if (now === held) return;
      held = now;
      listener(now);
    });
    return () => subscription.remove();
  },
  lock: (to) => Screen.lockAsync(Screen.OrientationLock[to === 'PORTRAIT' ? 'PORTRAIT_UP' : to]),
  unlock: () => Screen.unlockAsync(),
  letTurn: () => Screen.unlockAsync(),
};
