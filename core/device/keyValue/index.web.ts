import type { KeyValueStore } from './types';

export type * from './types';

// Browsers throw when the store is full or forbidden; async functions turn that into a rejection.
export const keyValue: KeyValueStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  keys: async () => Object.keys(localStorage),
};
