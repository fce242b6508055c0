import { openRoute } from '@/core/navigation';
import { ReadingRoom } from '@/shared/reading/ReadingRoom';

const immersiveTopBar = true;

const PadReadingRoom = () => (
  <ReadingRoom
    openArticle={(id) => openRoute('Article', { id, immersiveTopBar })}
    openBook={({ book_id: id, title, title_cht, title_eng }) =>
      openRoute('Book', { id, title, title_cht, title_eng, immersiveTopBar })
    }
  />
);

export default PadReadingRoom;
