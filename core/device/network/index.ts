import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

import type { NetworkService } from './types';

export type * from './types';

const toType = ({ type }: NetworkState) => type?.toLowerCase() ?? 'unknown';

export const network: NetworkService = {
  type: async () => toType(await getNetworkStateAsync()),
  listen(listener) {
    const subscription = addNetworkStateListener((state) => listener(toType(state)));
    return () => subscription.remove();
  },
};
