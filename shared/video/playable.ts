import { info } from '@/core/device/info';

/** The storage that iOS reads from takes folders only when they are written plainly. */
export const playable = (address: string) =>
  info.os === 'ios' ? address.replaceAll('%2F', '/') : address;
