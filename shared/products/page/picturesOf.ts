import type { ProductRecord } from '../records';

/** What there is to look at: the cover alone where there is nothing else. */
export const picturesOf = ({ preview_images, cover }: ProductRecord) =>
  preview_images.length > 0 ? preview_images.map(({ image_url }) => image_url) : [cover];
