import { useSyncExternalStore } from 'react';

import { orientation } from '.';

export const useOrientation = () => useSyncExternalStore(orientation.listen, orientation.current);
