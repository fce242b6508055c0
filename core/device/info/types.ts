export type Layout = 'phone' | 'tablet';
export type OperatingSystem = 'android' | 'ios';

export interface DeviceInfo {
  layout: Layout;
  os: OperatingSystem;
  /** Maker and model as the system reports them: "Xiaomi", "iPhone 15". Empty when unknown. */
  brand: string;
  model: string;
  appId: string;
  appName: string;
  /** True in development builds and in those made for browser tests. */
  isDev: boolean;
  /** Charge from 0 to 1; -1 when the device doesn't tell. */
  batteryLevel(): Promise<number>;
}
