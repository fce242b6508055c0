import { act } from '@/core/acting/act';
import type { Request } from '@/core/server/request';
import { getLayout } from '@/core/state';

type Id = string | number;

const forLayout = () => (getLayout() === 'tablet' ? { is_pad: true } : undefined);

export const articleRequest = (id: Id): Request => ({
  path: ['article', id],
  lastQuery: forLayout(),
});

export const scoreRequest = (id: Id): Request => ({ path: ['score', id], lastQuery: forLayout() });

export const bookRequest = (id: Id): Request => ({ path: ['book', id] });

export const articlesRequest: Request = { path: ['article'], query: { limit: 10 } };
export const booksRequest: Request = { path: ['book'] };
export const scoresRequest: Request = { path: ['score'], query: { limit: 16 } };

/** Counts a view. Nobody waits for this, and a failure is ignored. */
export function addViewCount(kind: 'article' | 'score', id: Id) {
  void act({ method: 'PATCH', path: [kind, 'add_view_count', id], success: 'status' }, {});
}
