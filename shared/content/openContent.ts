import { openNamedRoute } from '@/core/navigation';
import { getLayout } from '@/core/state';
import {
  kindNamed,
  paramsOf,
  type ContentDetails,
  type ContentKind,
  type ContentRecord,
} from './kinds';
import { pages } from './pages';

/** Goods that are more than goods. */
const specialProducts: Readonly<Record<string, ContentKind>> = {
  VIP: 'membership',
  tolvane: 'tolvane',
  blindbox: 'blindBox',
};

function exactKind(kind: ContentKind, { product_key = '', orientation }: ContentDetails) {
  if (kind === 'series' && orientation === 1) return 'portraitSeries';
  if (kind === 'product' && Object.hasOwn(specialProducts, product_key)) {
    return specialProducts[product_key]!;
  }
  return kind;
}

function open(kind: ContentKind, params: object): boolean {
  const page = pages[getLayout()][kind];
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
 * The same for what a server names, such as `Album` with `{ id: 12 }`. That may also be a page of
 * the app, such as `Temple`.
 */
export function openNamedContent(
  name: string,
  params: ContentDetails & { id?: number | string } = {},
): boolean {
  const kind = kindNamed(name);
  if (!kind) return openNamedRoute(name, params);
  // The id of an album's disc names the album first.
  const id = params.id === undefined ? undefined : String(params.id).split('_')[0];
  return open(exactKind(kind, params), { ...params, id });
}
