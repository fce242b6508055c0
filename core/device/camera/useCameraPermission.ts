import { useEffect, useState } from 'react';

import { appState } from '../appState';
import { camera } from '.';

/**
 * Whether the camera may be used, undefined until it is known, and the way to ask for it. It is
 * looked up again when the user comes back, perhaps from the system settings.
 */
export function useCameraPermission() {
  const [isAllowed, setIsAllowed] = useState<boolean>();

  useEffect(() => {
    const look = () => void camera.isAllowed().then(setIsAllowed);
    look();
    return appState.listen((activity) => {
      if (activity === 'active') look();
    });
  }, []);

  async function request() {
    const isGranted = await camera.request();
    setIsAllowed(isGranted);
    return isGranted;
  }

  return { isAllowed, request };
}
