/*
 * Shows the ten-year periods of a reading in one of two forms, chosen by the membership flag in
 * the app state. Members get the full list. Others get the first few periods in a box of fixed
 * height that fades into the card, with a button that offers membership. The card sets up the
 * change of script once and hands it down to each Period as a function.
 */
import { StyleSheet, View } from 'react-native';
import { writeDayWithDots } from '@/core/dates';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { useChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import { offerMembership } from '@/shared/membership/offerMembership';
import type { BaziReading } from './baziReading';
import { baziTexts } from './baziTexts';
import type { FateHalf, FatePeriod } from './fatePeriods';
import { formatAttr } from './symbols';

/** How many periods are drawn for people without a membership, who see only their beginning. */
const PERIODS_BEGUN = 3;

/** The ten-year periods: whole for members, their beginning for everybody else. */
export function FateCard({ reading }: { reading: BaziReading }) {
  const t = useTexts(baziTexts);
  const language = useLanguage();
  // Compared with true, so that a flag that is missing or null counts as no membership.
  const isVip = useAppState((state) => state.my_profile.is_vip) === true;
  const { adjustTextWithLang } = useChineseScript();
  const inScript = (text: string) => adjustTextWithLang(text, language);
  // The list is cut as well as covered: an end of undefined takes every period, an end of 3 leaves
  // the later ones out of the tree, so screen readers do not find them either.
  const { fateDirectionText, fatePeriods } = reading;
  return (
    <Card style={styles.card}>
      <Text look="heading" role="heading">
        {t.fate}
        <Text look="note" ink="brass">
          {t.vipOnly}
        </Text>
      </Text>
      <View style={[styles.periods, !isVip && styles.beginning]}>
        <Text look="reading">{inScript(fateDirectionText)}</Text>
        {fatePeriods.slice(0, isVip ? undefined : PERIODS_BEGUN).map((period) => (
          <Period key={period.startAge} period={period} inScript={inScript} />
        ))}
        <Text look="body">...</Text>
        {!isVip && <View style={[StyleSheet.absoluteFill, styles.cover]} />}
      </View>
      {!isVip && <Button label={t.subscribe} onPress={offerMembership} />}
    </Card>
  );
}

interface PeriodProps {
  period: FatePeriod;
  inScript: (text: string) => string;
}

/**
 * The line of branch relations is left out when there are none, so that no empty text adds height.
 */
function Period({ period, inScript }: PeriodProps) {
  const { startAge, endAge, pillarsText, fateZodiac, fateIsDropEmpty, fateBranchRelations } =
    period;
  // The first period of the reading in the tests gives "7 - 16岁，壬午，沐浴". The third falls on a void
  // branch and gets 【空亡】 after it.
  const head = `${startAge} - ${endAge}${inScript('岁')}，${pillarsText}，${fateZodiac}`;
  return (
    <View>
      <Text look="body" style={styles.head}>
        {head + (fateIsDropEmpty ? '【空亡】' : '')}
      </Text>
      {fateBranchRelations.length > 0 && <Text look="note">{fateBranchRelations.join('，')}</Text>}
      {[period.frontHalfFate, period.backHalfFate].map((half) => (
        <Text key={half.startAge} look="note" ink="soft">
          {inScript(describe(half))}
        </Text>
      ))}
    </View>
  );
}

/**
 * Builds the whole line in simplified Chinese, as the caller converts it in one go. A first half
 * may have its relation end in "阳水被阳金生，同性我生，食神运", followed by its first and last day in brackets.
 */
function describe(half: FateHalf) {
  const { startAge, endAge, pillarsText, attr, relationText, relationFulltext, fateName } = half;
  // map also passes the index, so a second parameter added to writeDayWithDots would receive 0 and
  // 1 here.
  const years = [half.startFateDate, half.endFateDate].map(writeDayWithDots).join(' - ');
  const relation = [formatAttr(attr), relationText, relationFulltext, fateName].join('，');
  return `◇ ${startAge} - ${endAge}岁，属${pillarsText}，${relation}（${years}）`;
}

/**
 * `clear` is the card's colour with no opacity, so the fade changes in strength but not in hue.
 * Change both together.
 */
const paint = given({ card: '#FFFEFA', clear: '#FFFEFA00' });

/**
 * The cover is solid from 0.9 of its height: in a box of 240 the text is gone from 216 down. It
 * lets touches pass through.
 */
const styles = StyleSheet.create({
  card: { gap: space[12], backgroundColor: paint.card },
  periods: { gap: space[12] },
  beginning: { height: sized(240), overflow: 'hidden' },
  cover: {
    pointerEvents: 'none',
    ...verticalGradient([paint.clear, paint.card, paint.card], [0, 0.9, 1]),
  },
  head: { fontWeight: '600' },
});
