/*
 * Lays out the chart of a reading as a table of five rows and five columns, with the written
 * report below. rowsOf gives plain strings in simplified Chinese, and the change to the reader's
 * script comes last, cell by cell. The look of a cell follows from its row and column numbers
 * alone, so the order in rowsOf and the styling depend on each other.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/core/kit/Card';
import { useChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { useLanguage, useTexts } from '@/core/state/language';
import type { BaziReading } from './baziReading';
import { baziTexts } from './baziTexts';
import { pillarsOf, stageOf } from './symbols';

/**
 * Column 0 holds the names, so year, month, day and hour are 1 to 4. It has to move if the order
 * of the pillars does.
 */
const DAY_COLUMN = 3;

/** The rows of the table of four pillars; the first column names them. */
function rowsOf({ chart, emptyBranches }: BaziReading) {
  // The headings below are fixed as year, month, day, hour, and the pillars must come in that
  // order. For 庚午 辛巳 庚辰 辛巳 the stems read 庚 辛 庚 辛; the void branches are 申酉, so the last row stays
  // blank after its name.
  const pillars = pillarsOf(chart);
  return [
    ['四柱', '年', '月', '日', '时'],
    ['天干', ...pillars.map(({ stem }) => stem)],
    ['地支', ...pillars.map(({ branch }) => branch)],
    ['寄生十二宫', ...pillars.map(({ branch }) => stageOf(chart.day.stem, branch))],
    ['空亡', ...pillars.map(({ branch }) => (emptyBranches.includes(branch) ? '空亡' : ''))],
  ];
}

/**
 * Positions can serve as keys because the table has the same rows and columns for every reading.
 */
export function ChartCard({ reading }: { reading: BaziReading }) {
  const t = useTexts(baziTexts);
  const language = useLanguage();
  const { adjustTextWithLang } = useChineseScript();
  return (
    <Card style={styles.card}>
      <Text look="heading" role="heading">
        {t.chart}
      </Text>
      <View role="table" style={styles.table}>
        {rowsOf(reading).map((cells, row) => (
          <View key={row} role="row" style={[styles.row, row === 0 ? styles.tinted : styles.line]}>
            {cells.map((text, column) => (
              <View
                key={column}
                role="cell"
                style={[
                  styles.cell,
                  column === 0 && styles.nameCell,
                  column === DAY_COLUMN && styles.tinted,
                ]}
              >
                <Text
                  look="note"
                  ink={column === 0 || row === 0 ? 'soft' : 'ink'}
                  style={[styles.words, column === DAY_COLUMN && styles.dayWords]}
                >
                  {adjustTextWithLang(text, language)}
                </Text>
              </View>
            ))}
          </View>
        ))}
      </View>
      <Text look="reading">{adjustTextWithLang(reading.reportText, language)}</Text>
    </Card>
  );
}

/**
 * The name column is held at 29%, which leaves 71% for the other four, or 17.75% each. Clipping
 * the table keeps the tinted cells inside its rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: space[12] },
  table: {
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: corners.small,
    borderColor: colors.line,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  cell: { flex: 1, justifyContent: 'center', paddingVertical: space[8] },
  nameCell: { flexGrow: 0, flexShrink: 0, flexBasis: '29%' },
  tinted: { backgroundColor: colors.leafMist },
  words: { textAlign: 'center' },
  dayWords: { fontWeight: '600' },
});
