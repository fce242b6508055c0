import { info } from '@/core/device/info';

import { scale } from './scale';

/**
 * Converts a design size for the layout: phones scale it to their window, tablets take it as it is.
 */
export const sized = info.layout === 'phone' ? scale : (size: number) => size;
