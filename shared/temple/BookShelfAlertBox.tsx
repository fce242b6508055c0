import { StyleSheet, View } from 'react-native';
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

/** The temple's books, standing on their shelf. */
export function BookShelfAlertBox({ books, width, onClose }: BookShelfProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const size = { width: 0.8 * width, height: (0.8 * width * 1359) / 986 };
  const spine = { width: 0.14 * width, height: (0.14 * width * 560) / 164 };
  return (
    <View style={[size, styles.shelf]}>
      <Image source={shelf} resizeMode="contain" style={[size, styles.picture]} />
      <View style={[styles.books, { width: 0.78 * width, height: 0.98 * width }]}>
        {books.map(({ cover, book }, index) => (
          <Pressable
            role="button"
            key={index}
            aria-label={localized(book, 'title', language) || `${t.book} ${index + 1}`}
            style={({ pressed }) => [{ marginBottom: 0.05 * width }, pressed && styles.pressed]}
            onPress={() => {
              onClose();
              openContent('book', book);
            }}
          >
            <Image source={cover} resizeMode="contain" style={spine} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shelf: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
  books: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  pressed: { opacity: 0.6 },
});
