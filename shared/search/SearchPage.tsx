import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { FadeBelow } from '@/core/kit/FadeBelow';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Page } from '@/core/kit/page/Page';
import { Failed } from '@/core/kit/page/states';
import { useTopInset } from '@/core/kit/safeArea';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useList } from '@/core/loading';
import type { Reader } from '@/core/loading/read';
import { useOwnPage } from '@/core/navigation';
import { textsFor, useLanguage, useTexts, type TextRow } from '@/core/state/language';
import type { SearchWord } from '@/core/state/records';
import { SearchField } from './SearchField';
import { texts } from './texts';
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
  const { text, setText, search, outcomes, history, start } = model;
  const kinds = sections.flatMap((section) => section.kinds);
  const ends = kinds.map(({ resource }) => outcomes[resource]);
  const isSearching = search !== undefined && ends.every((end) => end === undefined);
  const hasNothing = ends.every((end) => end === 'nothing' || end === 'failed');
  const hasFailed = hasNothing && ends.includes('failed');
  function pick(word: string) {
    Keyboard.dismiss();
    start(word);
  }
  const wordOf = ({ chs, cht, eng }: SearchWord) =>
    textsFor({ word: [chs, cht, eng || chs] }, language).word;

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
          {!search && words.length > 0 && (
            <Chips title={t.popular} texts={words.map(wordOf)} onPress={pick} />
          )}
          {!search && history.length > 0 && (
            <>
              <Chips title={t.history} texts={history} onPress={pick} />
              <Button
                kind="quiet"
                icon="trash"
                label={t.clearHistory}
                onPress={model.clearHistory}
                style={styles.button}
              />
            </>
          )}
          {isSearching && <Searching label={t.searching} />}
          {search && !isSearching && (
            <Text look="title" role="heading">
              {t.results.trim()}
            </Text>
          )}
          {search &&
            sections.map(({ title, kinds: parts }) => (
              <FoundSectionView
                key={`${search.number} ${title[0]}`}
                title={textsFor({ title }, language).title.trim()}
                kinds={parts}
                searched={search.text}
                outcomes={outcomes}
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

interface FoundSectionViewProps {
  title: string;
  kinds: readonly FoundKind<object>[];
  searched: string;
  outcomes: Readonly<Record<string, Outcome>>;
  report: (resource: string, outcome: Outcome) => void;
}

/** Stands in its place from the start, and shows once something was found. */
const FoundSectionView = ({ title, kinds, outcomes, ...parts }: FoundSectionViewProps) => {
  const hasAny = kinds.some(({ resource }) => outcomes[resource] === 'found');
  return (
    <View style={hasAny ? styles.section : styles.hidden}>
      <Text look="heading" role="heading">
        {title}
      </Text>
      {kinds.map((one) => (
        <Found key={one.resource} kind={one} {...parts} />
      ))}
    </View>
  );
};

interface FoundProps extends Pick<FoundSectionViewProps, 'searched' | 'report'> {
  kind: FoundKind<object>;
}

function Found({ kind: { resource, read, idOf, draw }, searched, report }: FoundProps) {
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
  return items.length > 0 && draw(items);
}

interface ChipsProps {
  title: string;
  texts: readonly string[];
  onPress: (text: string) => void;
}

const Chips = ({ title, texts: all, onPress }: ChipsProps) => (
  <View style={styles.section}>
    <Text look="heading" role="heading">
      {title}
    </Text>
    <View style={styles.chips}>
      {all.map((one) => (
        <FixedPressable
          key={one}
          onPress={() => onPress(one)}
          style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
        >
          <Text look="note" ink="soft" numberOfLines={1}>
            {one}
          </Text>
        </FixedPressable>
      ))}
    </View>
  </View>
);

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
  hidden: { display: 'none' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space[8] },
  chip: {
    maxWidth: '100%',
    paddingVertical: space[12],
    paddingHorizontal: space[16],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  pressed: { opacity: 0.7 },
  button: { alignSelf: 'center' },
});
