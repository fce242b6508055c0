import type { DeviceInfo, Layout, OperatingSystem } from '@/core/device/info/types';

/** Phone screens are drawn for a window this wide. */
export const DESIGN_WIDTH = 390;

/** Phone screens grow with the window up to this width; wider windows get more room instead. */
const WIDEST_PHONE = 480;

export const MINI_PLAYER_HEIGHT = 48;

/** Height of the tablet's mini player, which lies over the foot of every page. */
export const PLAYER_STRIP_HEIGHT = 80;

export function scaleForWidth(windowWidth: number): number {
  return Math.min(windowWidth, WIDEST_PHONE) / DESIGN_WIDTH;
}

export function bottomTabHeight(os: OperatingSystem): number {
  return os === 'ios' ? 50 : 60;
}

/** The platform's top inset, put right for three devices that report it badly. */
export function correctTopInset(
  inset: number,
  { os, brand, model }: Pick<DeviceInfo, 'os' | 'brand' | 'model'>,
): number {
  if (os === 'ios') return model === 'iPhone 15' || model === 'iPhone 16' ? inset - 6 : inset;
  const isSmartisanR1 = brand.toLowerCase() === 'smartisan' && model.toLowerCase().includes('r1');
  return isSmartisanR1 ? 32 : inset;
}

export function correctBottomInset(inset: number, os: OperatingSystem): number {
  return os === 'android' && inset === 0 ? 20 : inset;
}

/**
 * How far the mini play bar reaches up over a page. On iOS the tab bar lies over the pages too;
 * on Android it takes its own room below them.
 */
export function miniPlayerReach(os: OperatingSystem, bottomInset: number): number {
  return os === 'ios' ? MINI_PLAYER_HEIGHT + bottomTabHeight(os) + bottomInset : MINI_PLAYER_HEIGHT;
}

export function navigationHeight(layout: Layout, os: OperatingSystem, scale: number): number {
  if (os === 'ios') return 44;
  return layout === 'phone' ? 35 * scale + 44 : 48;
}
