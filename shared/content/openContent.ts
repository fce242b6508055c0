import { openNamedRoute } from '@/core/navigation';
import {
  kindNamed,
  paramsOf,
  type ContentDetails,
  type ContentKind,
  type ContentRecord,
} from './kinds';
import { pageOf } from './pages';

/** Goods that are more than goods. */
const specialProducts: Readonly<Record<string, ContentKind>> = {
  VIP: 'membership',
  tolvane: 'tolvane',
  blindbox: 'blindBox',
};

export const isSpecialProduct = (key: string) => Object.hasOwn(specialProducts, key);

function exactKind(kind: ContentKind, { product_key = '', orientation }: ContentDetails) {
  if (kind === 'series' && orientation === 1) return 'portraitSeries';
  if (kind === 'product' && isSpecialProduct(product_key)) return specialProducts[product_key]!;
  return kind;
}

function open(kind: ContentKind, params: object): boolean {
  const page = pageOf(kind);
  if (!page) return false;
  // But for videos, a tablet's pages reach up to the window's edge. Phones' don't know of this.
  const isVideo = page === 'MusicVideo' || page === 'FullScreenMusicVideo';
  return openNamedRoute(page, isVideo ? params : { ...params, immersiveTopBar: true });
}

/**
 * Opens the page of a piece of content from anywhere, in either layout:
 * `openContent('album', album)`. Tells whether there is one.
 */
export const openContent = <Kind extends ContentKind>(
  kind: Kind,
  record: ContentRecord<Kind>,
): boolean => open(exactKind(kind, record), paramsOf(kind, record));

/**
 * The same for what a server names, such as `Album` with `{ id: 12 }`. Names of other things open
 * nothing.
 */
export function openNamedContent(
  name: string,
  params: ContentDetails & { id?: number | string } = {},
): boolean {
  const kind = kindNamed(name);
  if (!kind) return false;
  // The id of a disc starts with that of its album.
  const id = params.id === undefined ? undefined : String(params.id).split('_')[0];
  return open(exactKind(kind, params), { initPage: 0, ...params, id });
}
