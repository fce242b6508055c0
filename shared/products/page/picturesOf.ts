import type { ProductRecord } from '../records';

/** The product's pictures; only its cover when it has no others. */
export const picturesOf = ({ preview_images, cover }: ProductRecord) =>
  preview_images.length > 0 ? preview_images.map(({ image_url }) => image_url) : [cover];
