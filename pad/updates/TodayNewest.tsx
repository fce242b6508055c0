import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import { useContentWidth } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { PlainText } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useRecord } from '@/core/loading';
import { useTexts } from '@/core/state/language';
import { readEdition } from './records';
import { dateOf, headingOf } from './rules';
import { texts } from './texts';
import { TodayCard } from './TodayCard';

/** Today's edition: a page of the magazine, whose cards lead to what it tells of. */
export default function TodayNewest() {
  const t = useTexts(texts);
  const { width, height } = useWindowDimensions();
  const load = useRecord({ request: { path: ['today_edition', 'newest'] }, read: readEdition });
  // Each row holds a wide card and a narrow one, and fills the page.
  const base = useContentWidth('all') - GAP + 2 * NARROWING;
  // Never lower than a title of two lines with three rows below it.
  const boxHeight = Math.max(280, (Math.min(width, height) - MARGIN) / 2);
  return (
    <Page load={load} canRefresh width="all" words={{ failed: t.failed }} style={styles.page}>
      {({ edition_date, cards }) => (
        <>
          <PlainText look="display" role="heading">
            {['Today', dateOf(edition_date, t.date)].filter(Boolean).join('  ')}
          </PlainText>
          <View style={styles.cards}>
            {cards.map((card, index) => (
              <TodayCard
                key={index}
                card={card}
                heading={headingOf(cards, index)}
                width={base * (index % 4 === 0 || index % 4 === 3 ? 0.56 : 0.44) - NARROWING}
                height={boxHeight}
              />
            ))}
          </View>
        </>
      )}
    </Page>
  );
}

const { MARGIN, NARROWING, GAP } = given({ MARGIN: 100, NARROWING: 35, GAP: 30 });

const styles = StyleSheet.create({
  page: { gap: space[24] },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
});
