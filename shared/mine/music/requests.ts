import { loadPage } from '@/core/loading/ask';
import type { NextPage, Request } from '@/core/server/request';
import { listFavoriteMusic, readFavoriteMusic, type FavoriteMusicRecord } from './records';

export const favoriteMusicRequest = (username: string): Request => ({
  path: ['favorite_music'],
  query: { username, limit: 100 },
});

/** As many favourites as asked for, which may fill several pages. */
async function load(
  at: Request | NextPage,
  count: number,
): Promise<FavoriteMusicRecord[] | undefined> {
  const page = await loadPage(at, readFavoriteMusic);
  if (!page?.next || page.items.length >= count) return page?.items;
  const rest = await load({ next: page.next }, count - page.items.length);
  return rest && [...page.items, ...rest];
}

/** The `reload` of a queue that was built from so many favourites. */
export const reloadFavorites = (username: string, count: number) => async () => {
  const favorites = await load(favoriteMusicRequest(username), count);
  return favorites && listFavoriteMusic(favorites);
};
