import { BackHandler, Linking } from 'react-native';

import type { Opener } from './types';

export type * from './types';

export const opener: Opener = {
  async open(address) {
    try {
      await Linking.openURL(address);
      return true;
    } catch {
      return false;
    }
  },
  openSettings: () => Linking.openSettings(),
  exitApp: () => BackHandler.exitApp(),
};
