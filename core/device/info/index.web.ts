import { hasDevTools } from '../calls';
import type { DeviceInfo } from './types';

export type * from './types';

interface BatteryNavigator {
  getBattery?(): Promise<{ level: number }>;
}

/**
 * Reads a choice such as `?device=tablet` from the address. The tab remembers it, because the
 * address changes as soon as one moves through the app.
 */
function chosen<T extends string>(name: string, values: readonly [T, ...T[]]): T {
  if (typeof location === 'undefined') return values[0];
  const isValue = (value: string | null): value is T => values.some((known) => known === value);
  const asked = new URLSearchParams(location.search).get(name);
  const key = `corvala:${name}`;
  try {
    if (isValue(asked)) sessionStorage.setItem(key, asked);
    const kept = sessionStorage.getItem(key);
    if (isValue(kept)) return kept;
  } catch {
    // Some private windows refuse storage; the address alone decides then.
  }
  return isValue(asked) ? asked : values[0];
}

const os = chosen('os', ['android', 'ios']);

export const info: DeviceInfo = {
  layout: chosen('device', ['phone', 'tablet']),
  os,
  brand: os === 'ios' ? 'Apple' : 'Browser',
  model: 'Browser',
  appId: 'app.corvala',
  appName: 'Corvala',
  isDev: hasDevTools,
  async batteryLevel() {
    const battery = await (navigator as BatteryNavigator).getBattery?.();
    return battery?.level ?? -1;
  },
};
