import { LoginDialog } from '@/core/kit/LoginPrompt';
import { usePageParams } from '@/core/navigation';
import { SpokenLanguage, useLanguage } from '@/core/state/language';
import { DetailPage } from '@/pad/shell/DetailPage';
import { BookContent } from '@/shared/reading/BookContent';
import { useBook } from '@/shared/reading/useBook';
import { BookButtons } from './BookHeaderRightButton';

/** The page of a book. On tablets only the book's title and description follow the language. */
export default function Book() {
  const { id } = usePageParams('Book');
  const { load, asksToSignIn, stopAsking } = useBook(id);
  const language = useLanguage();
  return (
    <SpokenLanguage value="CHS">
      <DetailPage backFades buttons={<BookButtons fades={false} />}>
        <BookContent load={load} language={language} />
      </DetailPage>
      <LoginDialog visible={asksToSignIn} onClose={stopAsking} />
    </SpokenLanguage>
  );
}
