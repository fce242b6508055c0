import Constants from 'expo-constants';
import { setStatusBarHidden, setStatusBarStyle } from 'expo-status-bar';

import { asked } from './StatusBarHolder';
import type { StatusBarService } from './types';

export type * from './types';

// The package reaches the bar of Android, and on iOS only that of the system's own windows.
export const statusBar: StatusBarService = {
  setContent(content) {
    asked.set({ ...asked.get(), content });
    setStatusBarStyle(content);
  },
  setHidden(isHidden) {
    asked.set({ ...asked.get(), isHidden });
    setStatusBarHidden(isHidden, 'fade');
  },
  getHeight: async () => Constants.statusBarHeight,
};
