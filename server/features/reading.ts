import { profileRecord } from '../accounts/users';
import { albumById, audioById } from '../content';
import { audioRecord, membershipFields, named } from '../content/records';
import { articles, books, inThree, type ArticleEntry, type BookEntry } from '../content/reading';
import { toHtml } from '../content/reading/toHtml';
import { page } from '../http/paging';
import { json } from '../http/reply';
import { route, type Call } from '../http/router';
import { pictureUrl } from '../media';
import { userNamed } from '../state';
import { isFavorite } from './favorites';

const NEW_SINCE = '2026-09-15';

const isNew = ({ published }: ArticleEntry) => published >= NEW_SINCE;

/** An article as lists show it. */
export function articleRecord(article: ArticleEntry, { origin }: Call) {
  const { id, title, introduction, scene: about, unlockMode = 0 } = article;
  return {
    article_id: id,
    ...named('title', inThree(title)),
    ...named('introduction', inThree(introduction)),
    cover: pictureUrl(origin, 'article', id, { about, size: '1050x444' }),
    square_cover: pictureUrl(origin, 'article', id, { about, size: '600x600' }),
    is_new: isNew(article),
    unlock_mode: unlockMode,
  };
}

/** How many paragraphs everybody can read. */
const FREE_PARAGRAPHS = 3;

function bodyOf({ id, introduction, body, unlockMode = 0 }: ArticleEntry, { user, origin }: Call) {
  const isOpen = unlockMode === 0 || (unlockMode === 1 && Boolean(user?.is_vip));
  const introductions = inThree(introduction);
  return inThree(body).map((text, language) => {
    if (text === '') return '';
    const paragraphs = text.trim().split(/\n\s*\n/);
    return toHtml({
      introduction: introductions[language]!,
      paragraphs: isOpen ? paragraphs : paragraphs.slice(0, FREE_PARAGRAPHS),
      pictureOf: (about) => pictureUrl(origin, 'article', `${id}in`, { about, size: '1200x800' }),
    });
  }) as unknown as ReturnType<typeof inThree>;
}

function articleDetail(article: ArticleEntry, call: Call) {
  const { state, user, origin } = call;
  const audio = article.audio ? audioById.get(article.audio) : undefined;
  const album = article.album ? albumById.get(article.album) : undefined;
  const authors = state.users.filter(({ id }) => article.by.includes(id));
  return {
    ...articleRecord(article, call),
    creation_time: article.published,
    ...named('context', bodyOf(article, call)),
    author_profiles: authors.map((author) => profileRecord(author, user, origin)),
    ...(audio && { audio: audioRecord(audio, call) }),
    albums: album
      ? [
          {
            album_id: album.id,
            album_type: album.type,
            chinese_title: album.title[0],
            traditional_chinese_title: album.title[1],
            english_title: album.title[2],
          },
        ]
      : [],
    ...membershipFields(user),
  };
}

/** A book as the reading room shows it. */
export function bookRecord(
  { id, title, description, scene: about, articles: chapters }: BookEntry,
  { origin }: Call,
) {
  const cover = (size: `${number}x${number}`) =>
    pictureUrl(origin, 'article', `book${id}`, { size, about, title: title[0] });
  return {
    book_id: id,
    ...named('title', inThree(title)),
    ...named('description', inThree(description)),
    cover_image_url: cover('706x1012'),
    square_cover_image_url: cover('600x600'),
    new_article_ids: chapters.filter(isNew).map((article) => article.id),
  };
}

const bookDetail = (book: BookEntry, call: Call) => ({
  ...bookRecord(book, call),
  articles: book.articles.map((article) => articleRecord(article, call)),
  in_favorites: isFavorite(call, 'book', book.id),
});

const missing = json({ error_message: 'No such text' }, 404);

const withId = <Item extends { id: number }>(items: readonly Item[], { params }: Call) =>
  items.find(({ id }) => id === Number(params.id));

export const readingRoutes = [
  route('GET', 'article', (call) => {
    // With a username, lists only what this user has written.
    const username = call.query.get('username');
    const author = userNamed(call.state, username);
    const found = articles.filter(({ by }) => username === null || by.includes(author?.id ?? -1));
    return page(call, found, (one) => articleRecord(one, call));
  }),
  route('GET', 'article/:id', (call) => {
    const article = withId(articles, call);
    return article ? articleDetail(article, call) : missing;
  }),
  route('PATCH', 'article/add_view_count/:id', (call) =>
    withId(articles, call) ? { success: true } : missing,
  ),
  route('GET', 'book', (call) => page(call, books, (one) => bookRecord(one, call))),
  route('GET', 'book/:id', (call) => {
    const book = withId(books, call);
    return book ? bookDetail(book, call) : missing;
  }),
];
