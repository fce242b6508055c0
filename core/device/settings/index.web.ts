import { readSettings } from './build';

export type * from './types';

export const settings = readSettings(
  typeof location === 'undefined' ? 'http://localhost:8090' : location.origin,
);
