import { recordCall } from '../calls';
import type { Opener } from './types';

export type * from './types';

export const opener: Opener = {
  async open(address) {
    void recordCall('opener', 'open', [address], undefined);
    if (!address) return false;
    window.open(address, '_blank', 'noopener');
    return true;
  },
  openSettings: () => recordCall<void>('opener', 'openSettings', [], undefined),
  exitApp: () => void recordCall('opener', 'exitApp', [], undefined),
};
