import type { AppStateService } from './types';

export type * from './types';

export const appState: AppStateService = {
  current: () => (document.visibilityState === 'hidden' ? 'background' : 'active'),
  listen(listener) {
    const tell = () => listener(appState.current());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
