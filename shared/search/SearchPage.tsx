import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FadeBelow } from '@/core/kit/FadeBelow';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Page } from '@/core/kit/page/Page';
import { Failed } from '@/core/kit/page/states';
import { useTopInset } from '@/core/kit/safeArea';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import type { Reader } from '@/core/loading/read';
import { useOwnPage } from '@/core/navigation';
import { textsFor, useLanguage, useTexts, type TextRow } from '@/core/state/language';
import type { SearchWord } from '@/core/state/records';
import { SearchField } from './SearchField';
import { Suggestions } from './Suggestions';
import { texts } from './texts';
import { useOrder } from './useOrder';
import { useSearch, type Outcome } from './useSearch';

/** A kind of work to be found. */
export interface FoundKind<Item extends object> {
  /** Its name in the server's addresses. */
  resource: string;
  read: Reader<Item>;
  idOf: (item: Item) => number | string;
  /** Draws what was found. */
  draw: (items: Item[]) => ReactNode;
}

/** Only the table of a page names the items' type; the page needs none. */
export const kind = <Item extends object>(of: FoundKind<Item>) =>
  of as unknown as FoundKind<object>;

interface FoundSection {
  title: TextRow;
  kinds: readonly FoundKind<object>[];
}

interface SearchPageProps {
  /** In the order in which they are shown. */
  sections: readonly FoundSection[];
  /** Words that the server recommends. */
  words?: readonly SearchWord[];
  /** Searched for at once. */
  searchText?: string;
  maxLength?: number;
  autoFocus?: boolean;
  canClear?: boolean;
}

/** A search for works: recommended words and earlier searches first, then what was found. */
export function SearchPage({
  sections,
  words = [],
  searchText,
  maxLength,
  autoFocus,
  canClear,
}: SearchPageProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const { close } = useOwnPage();
  const top = Math.max(useTopInset(), useTopTabBarInset());
  const model = useSearch(searchText);
  const { text, setText, search, outcomes, start } = model;
  const kinds = sections.flatMap(({ title, kinds: all }) => all.map((kind) => ({ title, kind })));
  const names = kinds.map(({ kind }) => kind.resource);
  const order = useOrder(names, outcomes, search?.number);
  // The others search unseen until it is their turn.
  const placed = [...new Set([...order, ...names])].map((name) => kinds[names.indexOf(name)]!);
  const ends = names.map((name) => outcomes[name]);
  const isSearching = search !== undefined && order.length === 0 && ends.includes(undefined);
  const hasNothing = ends.every((end) => end === 'nothing' || end === 'failed');
  const hasFailed = hasNothing && ends.includes('failed');
  function pick(word: string) {
    Keyboard.dismiss();
    start(word);
  }

  return (
    <View style={styles.page}>
      <View style={[styles.top, { paddingTop: top + space[8] }]}>
        <SearchField
          text={text}
          onChangeText={setText}
          onSearch={() => text.trim() && start(text.trim())}
          onCancel={close}
          maxLength={maxLength}
          autoFocus={autoFocus}
          canClear={canClear}
        />
        <FadeBelow />
      </View>
      <TopTabBarInsetContext value={0}>
        <Page style={styles.content}>
          {!search && <Suggestions words={words} onPress={pick} />}
          {isSearching && <Searching label={t.searching} />}
          {search && !isSearching && (
            <Text look="title" role="heading">
              {t.results.trim()}
            </Text>
          )}
          {search &&
            placed.map(({ title, kind }, index) => (
              <Found
                key={`${search.number} ${kind.resource}`}
                kind={kind}
                title={
                  title === placed[index - 1]?.title
                    ? undefined
                    : textsFor({ title }, language).title.trim()
                }
                isShown={index < order.length}
                searched={search.text}
                report={model.report}
              />
            ))}
          {search && hasFailed && <Failed isList retry={() => pick(search.text)} />}
          {search && hasNothing && !hasFailed && (
            <Text look="body" ink="soft">
              {t.none.replace('{text}', () => search.text)}
            </Text>
          )}
        </Page>
      </TopTabBarInsetContext>
    </View>
  );
}

interface FoundProps {
  kind: FoundKind<object>;
  /** None where it goes on with the section above it. */
  title: string | undefined;
  isShown: boolean;
  searched: string;
  report: (resource: string, outcome: Outcome) => void;
}

/** Searches among a kind of work from the start, and shows what was found when its turn has come. */
function Found({ kind, title, isShown, searched, report }: FoundProps) {
  const { resource, read, idOf, draw } = kind;
  const { status, isOutdated, items } = useList({
    request: { path: [resource, 'search'], query: { q: searched }, isAnonymous: true },
    read,
    idOf,
  });
  const isAnswered = status === 'loaded' && !isOutdated;
  const outcome = items.length > 0 ? 'found' : isAnswered ? 'nothing' : 'failed';
  useEffect(() => {
    if (status !== 'loading') report(resource, outcome);
  }, [status, outcome, report, resource]);
  return (
    <View style={isShown ? [styles.section, !title && styles.more] : styles.hidden}>
      {title && (
        <Text look="heading" role="heading">
          {title}
        </Text>
      )}
      {items.length > 0 && draw(items)}
    </View>
  );
}

const STEP_MS = 700;

/** One, two or three dots, one after another. */
function Searching({ label }: { label: string }) {
  const [dots, setDots] = useState(1);
  useEffect(() => {
    const timer = setInterval(() => setDots((count) => (count % 3) + 1), STEP_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <Text look="note" ink="faint" role="status">
      {label}
      {'.'.repeat(dots)}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  top: {
    zIndex: 1,
    width: '100%',
    maxWidth: 680 + 2 * space.edge,
    alignSelf: 'center',
    paddingHorizontal: space.edge,
    paddingBottom: space[8],
  },
  content: { gap: space[24] },
  section: { gap: space[12] },
  /** As far from the rows above it as they are from each other. */
  more: { marginTop: space[12] - space[24] },
  hidden: { display: 'none' },
});
