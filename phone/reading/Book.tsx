import { Page } from '@/core/kit/page/Page';
import { usePageParams } from '@/core/navigation';
import { useLanguage } from '@/core/state/language';
import { BookContent } from '@/shared/reading/BookContent';
import { useBook } from '@/shared/reading/useBook';

export default function Book() {
  const { id } = usePageParams('Book');
  const { load } = useBook(id);
  const language = useLanguage();
  return (
    <Page load={load} canRefresh>
      {(book) => <BookContent book={book} language={language} />}
    </Page>
  );
}
