import { loadPage } from '@/core/loading/ask';
import { maybe, needed, number, record, text } from '@/core/loading/read';
import { dispatch, getLayout } from '@/core/state';
import { setWorkSearchWords, setWorkShopSearchWords } from '@/core/state/actions';
import type { SearchWord } from '@/core/state/records';

const readWord = record({
  /** 0 for the search among works, 1 for the one in the workshop. */
  word_type: number(),
  word: needed(maybe(text())),
  word_cht: text(),
  word_eng: text(),
});

/** Loads the words that the search pages recommend; false when the server gave no answer. */
export async function getRecommendSearchWords(): Promise<boolean> {
  const request = {
    path: ['search_word'],
    query: { limit: 100 },
    tag: 'get recommend search words',
  };
  const page = await loadPage(request, readWord);
  if (!page) return false;
  const hasEnglish = getLayout() === 'phone';
  const wordsOf = (type: number) => page.items.filter(({ word_type }) => word_type === type);
  dispatch(
    setWorkSearchWords(
      wordsOf(0).map(({ word, word_cht, word_eng }): SearchWord => ({
        chs: word,
        cht: word_cht,
        ...(hasEnglish && { eng: word_eng }),
      })),
    ),
  );
  dispatch(setWorkShopSearchWords(wordsOf(1).map((one) => ({ chs: one.word, cht: one.word_cht }))));
  return true;
}
