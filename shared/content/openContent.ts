import { openNamedRoute } from '@/core/navigation';
import {
  kindNamed,
  paramsOf,
  type ContentDetails,
  type ContentKind,
  type ContentRecord,
} from './kinds';
import { pageOf } from './pages';

/** Products with a page of their own kind, by their `product_key`. */
const specialProducts: Readonly<Record<string, ContentKind>> = {
  VIP: 'membership',
  Music_VIP: 'membership',
  tolvane: 'tolvane',
  blindbox: 'blindBox',
};

const isSpecialProduct = (key: string) => Object.hasOwn(specialProducts, key);

function exactKind(kind: ContentKind, { product_key = '', orientation }: ContentDetails) {
  if (kind === 'series' && orientation === 1) return 'portraitSeries';
  if (kind === 'product' && isSpecialProduct(product_key)) return specialProducts[product_key]!;
  return kind;
}

function open(kind: ContentKind, params: object, known?: object, hasHeader = false): boolean {
  const page = pageOf(kind);
  if (!page) return false;
  // On tablets most pages reach up to the window's edge, without a header. Phones ignore this.
  const isVideo = page === 'MusicVideo' || page === 'FullScreenMusicVideo';
  const isImmersive = !isVideo && !hasHeader;
  return openNamedRoute(page, isImmersive ? { ...params, immersiveTopBar: true } : params, known);
}

/**
 * Opens the page of a piece of content from anywhere, in either layout, such as
 * `openContent('album', album)`. The page shows what is `known` until the rest is there. On tablets
 * it has a header only with `hasHeader`, which may name something else, such as the content's book.
 * Returns false when the layout has no such page.
 */
export const openContent = <Kind extends ContentKind>(
  kind: Kind,
  record: ContentRecord<Kind>,
  hasHeader?: boolean,
  known: object = record,
): boolean => open(exactKind(kind, record), paramsOf(kind, record), known, hasHeader);

/**
 * Opens content that a server names, such as `Album` with `{ id: 12 }`. What the server sends may
 * be passed on as it is: the page reads only what it knows.
 */
export function openNamedContent(
  name: string,
  params: { id?: unknown } & ContentDetails = {},
  hasHeader?: boolean,
): boolean {
  const kind = kindNamed(name);
  if (!kind) return false;
  // The id of a disc starts with that of its album.
  const [id] = String(params.id).split('_');
  return open(exactKind(kind, params), { initPage: 0, ...params, id }, undefined, hasHeader);
}
