/*
 * Lays out books three to a row in a panel that slides down and fades in beneath the row it
 * belongs to. Pressing a book opens it as content of the kind 'book'. The cover width is worked
 * out once, when the module loads, and is shared by the covers and the cells around them.
 */
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Motion } from '@/core/kit/Motion';
import { partOfWidth } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import type { ContentBook } from '@/shared/discover/records';
import { BookCover } from '@/shared/reading/BookCover';

/** A content's books, shown when its row is unfolded. */
export function BookShelf({ books }: { books: readonly ContentBook[] }) {
  // Titles are picked from the record itself by language, so the shelf has to follow the chosen
  // one.
  const language = useLanguage();
  return (
    <Motion from={hidden} to={shown} style={styles.shelf}>
      {books.map((book) => (
        <FixedPressable
          key={book.book_id}
          onPress={() => openContent('book', book)}
          style={({ pressed }) => [styles.book, pressed && styles.pressed]}
        >
          <BookCover source={book.cover ?? ''} width={width} height={width * sizes.ratio} />
          <Text look="note" numberOfLines={1} style={styles.title}>
            {localized(book, 'title', language)}
          </Text>
        </FixedPressable>
      ))}
      {books.length === 0 && <View style={styles.noBook} />}
    </Motion>
  );
}

/**
 * Starts 8 above its place, so the shelf seems to come out from under the row.
 */
const hidden = { opacity: 0, y: -8 };
const shown = { opacity: 1, y: 0 };

const sizes = given({ ratio: 506 / 353 });
/**
 * Takes off the page's edges, the shelf's own padding and the two gaps between three books. The
 * last 1 leaves slack, as a row that is too wide by a fraction would wrap its third book.
 */
const width = (partOfWidth(1) - 2 * space.edge - 2 * space[16] - 2 * space[12]) / 3 - 1;

const styles = StyleSheet.create({
  /** Without a gap, as it belongs to the row above. */
  shelf: {
    ...levels.card,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space[12],
    rowGap: space[16],
    marginTop: -space[12],
    padding: space[16],
    borderTopWidth: 0,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    backgroundColor: colors.mist,
  },
  book: { width, gap: space[8] },
  pressed: { opacity: 0.92 },
  title: { textAlign: 'center', fontWeight: '600' },
  noBook: { height: space[40] },
});
