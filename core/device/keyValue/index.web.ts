import type { KeyValueStore } from './types';

export type * from './types';

// A store that is full or forbidden throws; the async functions hand that on as a rejection.
export const keyValue: KeyValueStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  keys: async () => Object.keys(localStorage),
};
