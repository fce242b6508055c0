import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const tag = 'corvala';

/** Keeps the screen lit while a film plays. */
export const keepAwake = {
  on: () => activateKeepAwakeAsync(tag),
  off: () => deactivateKeepAwake(tag),
};
