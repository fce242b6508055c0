import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import { hasDevTools } from '../calls';
import type { DeviceInfo } from './types';

export type * from './types';

export const info: DeviceInfo = {
  layout: Device.deviceType === Device.DeviceType.TABLET ? 'tablet' : 'phone',
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  appId: Application.applicationId ?? '',
  appName: Application.applicationName ?? '',
  isDev: hasDevTools,
  async batteryLevel() {
    const { getBatteryLevelAsync } = await import('expo-battery');
    return getBatteryLevelAsync();
  },
};
