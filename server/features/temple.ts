import { books, inThree } from '../content/reading';
import { named } from '../content/records';
import { page } from '../http/paging';
import { route } from '../http/router';
import { drawnUrl } from '../media';

/** The books on the temple's shelf. */
export const templeRoutes = [
  route('GET', 'temple_book', (call) =>
    page(call, books, ({ id, title }) => ({
      cover: drawnUrl(
        call.origin,
        `templeBooks/book${books.findIndex((book) => book.id === id) + 1}.svg`,
      ),
      book: { book_id: id, ...named('title', inThree(title)) },
    })),
  ),
];
