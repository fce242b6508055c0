/*
 * Keeps the inputs of a reading apart from the reading itself. The day and hour come from
 * useBirth, the sex is state of the page, and changing one of them only rewrites its row. The
 * button hands all three to calcBazi, and the stored result feeds the diagram and the two cards
 * until the next press. Before the first press the diagram is drawn from firstReading and the
 * cards are absent. Scrolling feeds one flag, which governs both the pull that closes the page and
 * the fade under the header.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollViewInstance } from 'react-native';
import edit from '@/assets/pictures/scenes/temple/edit.svg';
import { writeDay } from '@/core/dates';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { ExploreCloseButton } from '@/core/kit/explore/buttons';
import { FadeBelow } from '@/core/kit/FadeBelow';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { showActionSheet } from '@/core/kit/overlay';
import { Row, Rows } from '@/core/kit/Rows';
import { useContentBottomPad, useTopInset } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { back, usePullToClose } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { calcBazi, type BaziReading } from './baziReading';
import { baziTexts } from './baziTexts';
import { BirthDayPicker } from './BirthDayPicker';
import { ChartCard } from './ChartCard';
import { baziViewport, getBaziDiagramScale } from './diagram';
import { ElementDiagram } from './ElementDiagram';
import { birthTexts } from './elementTexts';
import { FateCard } from './FateCard';
import type { Sex } from './fatePeriods';
import { firstReading, type ElementReading } from './tallies';
import { useBirth } from './useBirth';

/**
 * Read once when the module loads. In Diagram it settles both the width and the scale that is
 * asked for, so the two have to be changed together.
 */
const isPhone = info.layout === 'phone';
/**
 * The order here is the order of the choices in the action sheet, whose answer is an index into
 * this list. The literal types let each entry serve as a key of the texts.
 */
const sexes = ['male', 'female'] as const satisfies readonly Sex[];

/** Reads a birth by its four pillars, and the ten-year periods of the life that follows. */
export default function Bazi() {
  // Where both tables have the same key, the one of baziTexts wins, as it is spread last.
  const t = useTexts({ ...birthTexts, ...baziTexts });
  const birth = useBirth();
  const [sex, setSex] = useState<Sex>('male');
  const [isPicking, setPicking] = useState(false);
  // Undefined until the first press, which is what keeps the cards away. It may show an older
  // birth than the rows do, as no input resets it.
  const [reading, setReading] = useState<BaziReading>();
  const scroller = useRef<ScrollViewInstance>(null);
  // True within one point of the top, and also while a bounce takes the offset below zero. Scroll
  // events come often, but setting the same value again does not redraw the page.
  const [isAtTop, setAtTop] = useState(true);
  usePullToClose(isAtTop);
  const top = useTopInset();
  const bottom = useContentBottomPad();

  async function onSelectSex() {
    const items = sexes.map((one) => t[one]);
    const chosen = await showActionSheet({ items, selected: sexes.indexOf(sex) });
    // A negative index means that nothing was chosen and leaves the sex as it was.
    if (chosen >= 0) setSex(sexes[chosen]!);
  }
  // The `reading` tested here belongs to the render that made this function, so it is still
  // undefined during the first press and the page scrolls up just that once.
  function generate() {
    // Shows the first diagram; for later readings the page stays where it was, to compare them.
    if (!reading) scroller.current?.scrollTo({ y: 0 });
    // The sex reaches only the ten-year periods; chart, tallies and report come out the same for
    // both.
    setReading(calcBazi(birth.birthDate, birth.hourSlot, sex));
  }
  // One element serves all three rows, which works because React elements are never changed once
  // made.
  const pencil = <Image source={edit} style={styles.pencil} />;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <View style={styles.names}>
          <PageTitle style={styles.title}>{t.title}</PageTitle>
          <Text ink="soft" style={styles.subtitle}>
            {t.subtitle}
          </Text>
        </View>
        <View style={styles.close}>
          <ExploreCloseButton testID="bazi-close" label={t.close} onPress={back} />
        </View>
        {!isAtTop && <FadeBelow />}
      </View>
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y <= 1)}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        <View testID="bazi-input-area" style={styles.group}>
          <View>
            <Diagram reading={reading ?? firstReading} />
            <Text look="caption" ink="soft" style={styles.legend}>
              {t.legend}
            </Text>
          </View>
          <Rows>
            <Row
              label={t.date}
              value={writeDay(birth.birthDate)}
              end={pencil}
              onPress={() => setPicking(true)}
            />
            <Row label={t.hour} value={birth.hourText} end={pencil} onPress={birth.onSelectHour} />
            <Row label={t.sex} value={t[sex]} end={pencil} onPress={onSelectSex} />
          </Rows>
          <Text look="note" ink="soft">
            {t.hint}
          </Text>
          <Button kind="main" label={t.generate} onPress={generate} />
        </View>
        {reading && (
          <>
            <ChartCard reading={reading} />
            <FateCard reading={reading} />
          </>
        )}
      </ScrollView>
      <BirthDayPicker
        birth={birth}
        title={t.pickDate}
        visible={isPicking}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}

/** The diagram as large as all of its counters allow. */
function Diagram({ reading }: { reading: ElementReading }) {
  // Phones use the full width. Elsewhere the shorter side of the window less 100 is taken, so that
  // a window of 1024 by 768 gives 668 whichever way it is turned. The hook runs on phones too, as
  // hooks may not depend on a condition.
  const window = useWindowDimensions();
  const width = isPhone ? partOfWidth(1) : Math.min(window.width, window.height) - 100;
  // The same unit goes into the scale and into the drawing. With two different ones the scale
  // would be worked out for counters of another size than those drawn.
  const unit = sized(1);
  return (
    <View testID="bazi-diagram-viewport" style={styles.viewport}>
      <ElementDiagram
        reading={reading}
        width={width}
        unit={unit}
        scale={getBaziDiagramScale(reading.elementTallies, width, unit, isPhone ? 1.08 : 1.1)}
        style={{ width: baziViewport[0] * width, height: baziViewport[1] * width }}
      />
    </View>
  );
}

const sizes = given({ title: { fontSize: sized(24) }, subtitle: { fontSize: sized(12) } });

/**
 * Shared by the title and the scrolled content, so both keep the same left edge, also in windows
 * wider than 760 where the column is centred. Without `as const` the strings would widen and no
 * longer fit the style types.
 */
const column = {
  width: '100%',
  maxWidth: 760,
  alignSelf: 'center',
  paddingHorizontal: sized(20),
} as const;

/**
 * The header comes before the scroll view, so it needs its zIndex for the fade to be painted over
 * the content that follows. The right padding of the names replaces the one from the column and
 * keeps long titles clear of the close button, which is placed absolutely and takes no room
 * itself.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  header: { zIndex: 1, justifyContent: 'center', minHeight: sized(72), paddingVertical: space[8] },
  /** Begins where the content below begins. */
  names: { ...column, paddingRight: TOUCH + space[16] },
  close: { position: 'absolute', right: space[8] },
  title: { fontWeight: '600', color: colors.ink, ...sizes.title },
  subtitle: sizes.subtitle,
  content: { ...column, gap: sized(20) },
  group: { gap: space[16], marginBottom: space[4] },
  viewport: { alignSelf: 'center', overflow: 'hidden' },
  legend: { textAlign: 'center' },
  pencil: { width: sized(14), height: sized(14), opacity: 0.45 },
});
