import { IconButton } from '@/core/kit/IconButton';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { dispatch, useAppState } from '@/core/state';
import { setArticlesAndBooksMode } from '@/core/state/actions';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  books: ['显示书籍', '顯示書籍', 'Show books'],
  articles: ['显示文章', '顯示文章', 'Show articles'],
} satisfies Texts;

/** Switches the reading room between articles and books. It shows the sign of the other one. */
export default function ViewModeButton() {
  const t = useTexts(texts);
  const mode = useAppState((state) => state.articles_and_books_mode);
  return (
    <IconButton
      icon={mode === 0 ? 'grid' : 'list'}
      label={mode === 0 ? t.books : t.articles}
      size={19}
      color={colors.inkSoft}
      onPress={() => dispatch(setArticlesAndBooksMode(mode === 1 ? 0 : 1))}
      style={{
        paddingLeft: sized(7.5),
        paddingRight: sized(15),
        paddingVertical: sized(10),
      }}
    />
  );
}
