import type { ImageSize } from '@/core/kit/images';

/** How many times longer than the other a picture's longer side may be on a page. */
const LONGEST = 20;

/** A picture's width by its height, within what a page can show. */
export const ratioOf = ({ width, height }: ImageSize) =>
  Math.min(LONGEST, Math.max(1 / LONGEST, width / height || 1));

/** Whether a picture can have these proportions on a page. */
export const isSensible = (size: ImageSize) => ratioOf(size) === size.width / size.height;
