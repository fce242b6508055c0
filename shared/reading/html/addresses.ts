import { settings } from '@/core/device/settings';

/** An address on the web; "" for anything else, which could run or open something. */
export function webAddress(written = '') {
  const address = written.trim().replace(/^\/\//, 'https://');
  return /^https?:\/\//i.test(address) ? address : '';
}

/** The platform may name its own files without its host. */
const fileAddress = (written = '') =>
  /^\s*\/(?!\/)/.test(written) ? settings.host + written.trim() : webAddress(written);

/** Pictures that were pasted in stand in the text itself. */
const pasted = (written = '') =>
  /^\s*data:image\/(png|jpe?g|gif|webp);base64,/i.test(written) ? written.trim() : '';

/**
 * The address of an element's picture; "" without one. Editors keep the later address of a picture
 * that its first page loaded late, with a blank one in its place.
 */
export const pictureAddress = (attribs: Record<string, string>) =>
  fileAddress(attribs.src) ||
  fileAddress(attribs['data-src']) ||
  fileAddress(attribs['data-original']) ||
  pasted(attribs.src) ||
  // A widespread editor names the platform's files as seen from its own page.
  fileAddress(attribs.src?.replace(/^\s*(\.\.\/+)+/, '/'));
