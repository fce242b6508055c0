import { info } from '@/core/device/info';

/** Writes the slashes of an address plainly, as iOS finds no file otherwise. */
export const playable = (address: string) =>
  info.os === 'ios' ? address.replaceAll('%2F', '/') : address;

/** An address without what may follow its file, such as a signature. */
export const fileOf = (address: string) => address.replace(/[?#].*$/, '');
