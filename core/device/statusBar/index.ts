import Constants from 'expo-constants';
import { setStatusBarHidden, setStatusBarStyle } from 'expo-status-bar';

import type { StatusBarService } from './types';

export type * from './types';

export const statusBar: StatusBarService = {
  setContent: (content) => setStatusBarStyle(content),
  setHidden: (hidden) => setStatusBarHidden(hidden, 'fade'),
  getHeight: async () => Constants.statusBarHeight,
};
