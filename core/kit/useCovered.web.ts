import type { useCovered as onDevices } from './useCovered';

/** Browsers make room for the keyboard by themselves. */
export const useCovered: typeof onDevices = () => 0;
