import { appState } from '../appState';
import type { SystemLanguage } from './types';

/** Reads the language again at each return to the foreground and tells it when it has changed. */
export const whenBack =
  (read: () => SystemLanguage) =>
  (listener: (language: SystemLanguage) => void): (() => void) => {
    let held = read();
    return appState.listen((activity) => {
      if (activity !== 'active') return;
      const now = read();
      if (now.languageCode === held.languageCode && now.scriptCode === held.scriptCode) return;
      held = now;
      listener(now);
    });
  };
