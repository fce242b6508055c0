import { AppState } from 'react-native';

import type { AppActivity, AppStateService } from './types';

export type * from './types';

const toActivity = (status: typeof AppState.currentState): AppActivity =>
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
