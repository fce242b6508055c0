import { recordCall } from '../calls';
import { info } from '../info';
import type { AppleSignIn } from './types';

export type * from './types';

export const appleSignIn: AppleSignIn = {
  isAvailable: () => recordCall('appleSignIn', 'isAvailable', [], info.os === 'ios'),
  signIn: () => recordCall('appleSignIn', 'signIn', [], null),
};
