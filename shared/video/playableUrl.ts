import type { OperatingSystem } from '@/core/device/info/types';

/** The players of iOS take an escaped slash for a part of a name. */
export const playableUrl = (url: string, os: OperatingSystem) =>
  os === 'ios' ? url.replaceAll('%2F', '/') : url;
