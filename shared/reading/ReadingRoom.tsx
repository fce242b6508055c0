import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ListPage } from '@/core/kit/page/ListPage';
import { Quiet } from '@/core/kit/page/Quiet';
import { useContentWidth } from '@/core/kit/page/frame';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { usePageFocus } from '@/core/navigation';
import { markRead } from '@/core/server/readMarkers';
import { getLayout, useAppState } from '@/core/state';
import { localized, useLanguage } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { ArticleTile, QuietArticle } from './ArticleTile';
import { BookCover } from './BookCover';
import { NewBadge } from './NewBadge';
import { useOpened } from './useOpened';
import { useArticles, useBooks } from './useReadingRoom';

/** All articles or all books; the button in the header chooses between them. */
export default function ReadingRoom() {
  const showsArticles = useAppState((state) => state.articles_and_books_mode === 0);
  return showsArticles ? <Articles /> : <Books />;
}

const isPhone = () => getLayout() === 'phone';

function Articles() {
  const { markOpened, ...articles } = useArticles();
  const { width, height } = useWindowDimensions();
  return (
    <ListPage
      load={articles}
      idOf={(article) => article.article_id}
      cardWidth={isPhone() ? undefined : (Math.min(width, height) - 100) * 0.4375}
      endThreshold={0.5}
      quiet={<QuietArticle ratio={articleRatio()} />}
      renderItem={({ item }) => (
        <ArticleTile
          article={item}
          isNew={item.is_new === true}
          ratio={articleRatio()}
          badge={{ size: 32 }}
          titleLines={isPhone() ? 2 : 1}
          introductionLines={isPhone() ? 2 : 1}
          onPress={() => {
            markOpened(item);
            // The server may call an older article new again.
            void markRead('Article', item.article_id);
            openContent('article', item);
          }}
        />
      )}
    />
  );
}

/** An article picture's width divided by its height. */
const articleRatio = () => (isPhone() ? 0.875 / 0.37 : 0.4375 / 0.2);

/** A cover's height divided by its width. */
const COVER = 506 / 353;

function Books() {
  const books = useBooks();
  const { isUnread } = useOpened(books.items.flatMap((book) => book.new_article_ids));
  const isLookedAt = useSeenBefore(books.items);
  const language = useLanguage();
  const columns = isPhone() ? 3 : 4;
  const width = (useContentWidth() - (columns - 1) * space[24]) / columns;
  return (
    <ListPage
      load={books}
      idOf={(book) => book.book_id}
      columns={columns}
      quiet={<Quiet style={styles.book} picture={{ width, height: width * COVER }} lines={0} />}
      renderItem={({ item }) => {
        const hasUnread = item.new_article_ids.some(isUnread);
        return (
          <FixedPressable
            onPress={() => openContent('book', item)}
            style={({ pressed }) => [styles.book, pressed && styles.pressed]}
          >
            <BookCover source={item.cover_image_url} width={width} height={width * COVER} />
            <Text look="note" numberOfLines={language === 'ENG' ? 2 : 1} style={styles.title}>
              {localized(item, 'title', language)}
            </Text>
            {(hasUnread || (item.is_new && !isLookedAt)) && <NewBadge size={28} place="beyond" />}
          </FixedPressable>
        );
      }}
    />
  );
}

/** True when the page was left and opened again after these items had come. */
function useSeenBefore(items: readonly unknown[]) {
  const isShown = usePageFocus();
  const [left, setLeft] = useState<readonly unknown[]>();
  useEffect(() => (isShown ? () => setLeft(items) : undefined), [isShown, items]);
  return left === items;
}

const styles = StyleSheet.create({
  book: { alignItems: 'center', gap: space[8] },
  title: { fontWeight: 'bold', textAlign: 'center' },
  pressed: { opacity: 0.8 },
});
