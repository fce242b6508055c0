import { readSettings } from './build';

export type * from './types';

export const settings = readSettings('https://corvala.example');
