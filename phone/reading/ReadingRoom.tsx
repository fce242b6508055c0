import { openRoute } from '@/core/navigation';
import { ReadingRoom } from '@/shared/reading/ReadingRoom';

const PhoneReadingRoom = () => (
  <ReadingRoom
    openArticle={(id) => openRoute('Article', { id })}
    openBook={({ book_id: id }) => openRoute('Book', { id })}
  />
);

export default PhoneReadingRoom;
