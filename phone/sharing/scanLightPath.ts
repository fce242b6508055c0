import { partOfWidth } from '@/core/kit/scale';

/** One way down, with the light coming up at first and going out at last. */
export const lightMs = 3000;

/** Where the light starts, how far it goes, and its size, by the picture's own proportions. */
export function lightPath(window: { width: number; height: number }) {
  const width = 0.9 * Math.min(window.width, partOfWidth(1));
  return {
    top: window.height * 0.2,
    reach: window.height * 0.6,
    size: { width, height: (width * 120) / 1149 },
  };
}
