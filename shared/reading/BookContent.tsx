import { use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { bookFont } from '@/core/kit/bookFont';
import { Button } from '@/core/kit/Button';
import { fillNumber } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Page } from '@/core/kit/page/Page';
import { Nothing } from '@/core/kit/page/states';
import { partOfWidth } from '@/core/kit/scale';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useKnown } from '@/core/navigation';
import { RowContext } from '@/core/navigation/row';
import { getLayout, type Language } from '@/core/state';
import { exactText, localized, useTexts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { ArticleTile } from './ArticleTile';
import { BookCover } from './BookCover';
import { LockedTitle } from './LockedTitle';
import { NewBadge } from './NewBadge';
import { readBookCard, type ArticleCard, type BookCard, type BookRecord } from './records';
import { bookTexts, contentsTexts, withCount } from './texts';
import type { useBook } from './useBook';
import { useOpened } from './useOpened';
import { useViewMode } from './useViewMode';

interface BookContentProps {
  load: ReturnType<typeof useBook>['load'];
  /** Language of the book's own title and description. */
  language: Language;
}

/** A book's cover and description, and what stands in it. */
export function BookContent({ load, language }: BookContentProps) {
  const known = useKnown(readBookCard);
  const mode = useViewMode();
  return (
    <Page
      load={load}
      known={known?.cover_image_url && <Top book={known} language={language} />}
      canRefresh
      style={styles.page}
    >
      {(book) => (
        <>
          <Top book={book} language={language}>
            <About book={book} language={language} mode={mode} />
          </Top>
          <Contents book={book} hasCards={mode.hasCards} />
        </>
      )}
    </Page>
  );
}

interface TopProps {
  book: Pick<BookRecord, keyof BookCard & keyof BookRecord>;
  language: Language;
  /** Stands below the title. */
  children?: ReactNode;
}

/** The cover and the title, which lists know already. */
function Top({ book, language, children }: TopProps) {
  const isPhone = getLayout() === 'phone';
  return (
    <View style={styles.top}>
      <BookCover source={book.cover_image_url} {...(isPhone ? phoneCover : tabletCover)} />
      <View style={styles.about}>
        <PageTitle look="title" numberOfLines={isPhone ? undefined : 3} style={bookFont(language)}>
          {localized(book, 'title', language)}
        </PageTitle>
        {children}
      </View>
    </View>
  );
}

interface AboutProps {
  book: BookRecord;
  language: Language;
  mode: ReturnType<typeof useViewMode>;
}

function About({ book, language, mode: { hasCards, change } }: AboutProps) {
  const t = useTexts(getLayout() === 'phone' ? bookTexts.phone : bookTexts.tablet);
  return (
    <>
      <Description book={book} language={language} />
      <Text look="note" ink="faint">
        {withCount(t.count, book.articles.length)}
      </Text>
      <Button
        isSmall
        icon={hasCards ? 'list' : 'image'}
        label={hasCards ? t.toContents : t.toCards}
        onPress={change}
        style={styles.switch}
      />
    </>
  );
}

/** The book's articles, as cards or as a table of contents. */
function Contents({ book, hasCards }: { book: BookRecord; hasCards?: boolean }) {
  const isPhone = getLayout() === 'phone';
  const { empty } = useTexts(isPhone ? bookTexts.phone : bookTexts.tablet);
  const { title: contents } = useTexts(contentsTexts);
  const { articles, title, title_cht, title_eng } = book;
  const hasHeader = use(RowContext).header !== undefined;
  const { isUnread, markOpened } = useOpened(articles.map(({ article_id }) => article_id));

  const entryOf = (article: ArticleCard) => ({
    article,
    isNew: article.is_new === true && isUnread(article.article_id),
    onPress() {
      const { article_id, is_new } = article;
      if (is_new) markOpened(article_id);
      // The header above an article names its book.
      openContent('article', { article_id, title, title_cht, title_eng }, hasHeader, article);
    },
  });

  const list = hasCards ? (
    <View style={styles.cards}>
      {articles.map((article) => (
        <ArticleTile
          key={article.article_id}
          {...entryOf(article)}
          ratio={isPhone ? 0.87 / 0.37 : 1 / 0.32}
          badge={isPhone ? { size: sized(28) } : given({ size: 28, place: 'within' })}
          titleLines={2}
          introductionLines={isPhone ? 10 : 2}
        />
      ))}
    </View>
  ) : (
    hasCards === false && (
      <View>
        {articles.map((article, index) => (
          <Line
            key={article.article_id}
            {...entryOf(article)}
            mark={isPhone ? '•' : fillNumber(index + 1)}
            isFirst={index === 0}
          />
        ))}
      </View>
    )
  );

  return (
    <>
      {isPhone ? list : <Section title={contents}>{articles.length > 0 && list}</Section>}
      {articles.length === 0 && <Nothing text={empty} />}
    </>
  );
}

/** The description. Phones leave it out when its translation is missing. */
function Description({ book, language }: Pick<AboutProps, 'book' | 'language'>) {
  const isPhone = getLayout() === 'phone';
  const text = (isPhone ? exactText : localized)(book, 'description', language);
  return (
    text !== '' && (
      <Text look="note" ink="soft" numberOfLines={isPhone ? undefined : 5}>
        {text}
      </Text>
    )
  );
}

interface LineProps {
  article: ArticleCard;
  isNew: boolean;
  mark: string;
  isFirst: boolean;
  onPress: () => void;
}

/** An entry in the table of contents. */
const Line = ({ article, isNew, mark, isFirst, onPress }: LineProps) => (
  <FixedPressable
    onPress={onPress}
    style={({ pressed }) => [styles.line, isFirst && styles.first, pressed && styles.pressed]}
  >
    <Text look="body" ink="faint" style={styles.mark}>
      {mark}
    </Text>
    <LockedTitle article={article} look="body" numberOfLines={2} style={styles.title} />
    {isNew && <NewBadge size={getLayout() === 'phone' ? sized(24) : given(22)} place="row" />}
  </FixedPressable>
);

const phoneCover = { width: partOfWidth(0.2482), height: partOfWidth(0.36) };
const tabletCover = { width: 168, height: (168 * 1800) / 1241 };

const styles = StyleSheet.create({
  page: { gap: space[40] },
  top: { flexDirection: 'row', gap: space[16] },
  about: { flex: 1, gap: space[8] },
  switch: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: space[4],
    paddingHorizontal: space[8],
  },
  cards: { gap: space[24] },
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: space[12],
    paddingVertical: space[16],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  first: { borderTopWidth: StyleSheet.hairlineWidth },
  pressed: { opacity: 0.6 },
  mark: { fontVariant: ['tabular-nums'] },
  title: { flex: 1 },
});
