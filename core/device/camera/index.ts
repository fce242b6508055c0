import { Camera as ExpoCamera } from 'expo-camera';
import * as Device from 'expo-device';

import type { Camera } from './types';

export type * from './types';

export const camera: Camera = {
  // Every phone has a back camera; only simulators don't.
  hasBackCamera: async () => Device.isDevice,
  isAllowed: async () => (await ExpoCamera.getCameraPermissionsAsync()).granted,
  request: async () => (await ExpoCamera.requestCameraPermissionsAsync()).granted,
};
