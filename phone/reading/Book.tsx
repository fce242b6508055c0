import { usePageParams } from '@/core/navigation';
import { useLanguage } from '@/core/state/language';
import { BookContent } from '@/shared/reading/BookContent';
import { useBook } from '@/shared/reading/useBook';

export default function Book() {
  const { id } = usePageParams('Book');
  const { load } = useBook(id);
  return <BookContent load={load} language={useLanguage()} />;
}
