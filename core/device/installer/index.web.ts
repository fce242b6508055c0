import { recordCall } from '../calls';
import type { Installer } from './types';

export type * from './types';

export const installer: Installer = {
  open: (path) => recordCall('installer', 'open', [path], true),
};
