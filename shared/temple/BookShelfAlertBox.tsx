import { ScrollView, StyleSheet, View } from 'react-native';
import shelf from '@/assets/pictures/scenes/temple/bookshelf.webp';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { localized, useLanguage, useTexts, type Texts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import type { TempleBookRecord } from './useTempleBooks';

const texts = { book: ['书', '書', 'Book'] } satisfies Texts;

interface BookShelfProps {
  books: readonly TempleBookRecord[];
  /** Width of the scene. */
  width: number;
  onClose: () => void;
}

/** As many books as the shelf's two boards hold. */
const PLACES = 10;

/** The temple's books, standing on their shelf. More than it holds come as it is scrolled. */
export function BookShelfAlertBox({ books, width, onClose }: BookShelfProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const size = { width: 0.8 * width, height: (0.8 * width * 1359) / 986 };
  const spine = { width: 0.14 * width, height: (0.14 * width * 560) / 164 };
  const gap = 0.05 * width;
  const full = { width: 0.78 * width, height: 2 * (spine.height + gap) };
  const shelves = Array.from({ length: Math.ceil(books.length / PLACES) }, (_, index) =>
    books.slice(index * PLACES, (index + 1) * PLACES),
  );
  return (
    <View style={[size, styles.shelf]}>
      <Image source={shelf} resizeMode="contain" style={[size, styles.picture]} />
      <ScrollView
        pagingEnabled
        alwaysBounceVertical={false}
        style={[full, styles.books, { top: 0.0613 * width }]}
      >
        {shelves.map((standing, number) => (
          <View key={number} style={[full, styles.row]}>
            {standing.map(({ cover, book }, index) => (
              <Pressable
                role="button"
                key={index}
                aria-label={
                  localized(book, 'title', language) || `${t.book} ${number * PLACES + index + 1}`
                }
                style={({ pressed }) => [{ marginBottom: gap }, pressed && styles.pressed]}
                onPress={() => {
                  onClose();
                  openContent('book', book);
                }}
              >
                <Image source={cover} resizeMode="contain" style={spine} />
              </Pressable>
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  shelf: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
  books: { position: 'absolute' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  pressed: { opacity: 0.6 },
});
