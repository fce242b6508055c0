import { AppState, type AppStateStatus } from 'react-native';

import type { AppActivity, AppStateService } from './types';

export type * from './types';

const toActivity = (status: AppStateStatus): AppActivity =>
  status === 'active' || status === 'inactive' ? status : 'background';

export const appState: AppStateService = {
  current: () => toActivity(AppState.currentState),
  listen(listener) {
    const subscription = AppState.addEventListener('change', (status) =>
      listener(toActivity(status)),
    );
    return () => subscription.remove();
  },
};
