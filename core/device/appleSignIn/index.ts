import * as Apple from 'expo-apple-authentication';

import type { AppleSignIn } from './types';

export type * from './types';

export const appleSignIn: AppleSignIn = {
  isAvailable: () => Apple.isAvailableAsync(),
  async signIn() {
    try {
      const requestedScopes = [Apple.AppleAuthenticationScope.FULL_NAME];
      return await Apple.signInAsync({ requestedScopes });
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null;
      throw error;
    }
  },
};
