import { useList } from '@/core/loading';
import type { ListLoad } from '@/core/kit/page/load';
import { readArticleCard, readBookCard, readScoreCard, type BookCard } from './records';
import { articlesRequest, booksRequest, scoresRequest } from './requests';

const isCached = true;

export const useArticles = () =>
  useList({
    request: articlesRequest,
    read: readArticleCard,
    idOf: (article) => article.article_id,
    marker: 'Article',
    isCached,
  });

/** The books; the server has them all on one page. */
export function useBooks(): ListLoad<BookCard> {
  const { items, status, isRefreshing, refresh, retry } = useList({
    request: booksRequest,
    read: readBookCard,
    idOf: (book) => book.book_id,
    isCached,
  });
  return { items, status, isRefreshing, refresh, retry, more: 'none' };
}

export const useScores = () =>
  useList({
    request: scoresRequest,
    read: readScoreCard,
    idOf: (score) => score.score_id,
    marker: 'Score',
    isCached,
  });
