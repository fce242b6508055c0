import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { daysInMonth, type CalendarDay } from '@/core/dates';
import { info } from '@/core/device/info';
import { useLanguage, useTexts, type Texts } from '@/core/state/language';
import { Button } from '../Button';
import { given } from '../given';
import { verticalGradient } from '../gradient';
import { Moving } from '../moving';
import { draggable } from '../moving/draggable';
import { Sheet } from '../Sheet';
import { sized } from '../sized';
import { colors, corners, space } from '../theme';
import { useWheel } from './useWheel';
import { WheelRows } from './WheelRows';

const texts = {
  year: ['年', '年', 'Year'],
  month: ['月', '月', 'Month'],
  day: ['日', '日', 'Day'],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
} satisfies Texts;

const englishMonths = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

interface DatePickerProps {
  visible: boolean;
  title: string;
  /** The day that shows at first. */
  day: CalendarDay;
  firstYear: number;
  lastYear: number;
  onClose: () => void;
  onConfirm: (day: CalendarDay) => void;
}

/** Lets the listener choose a day by turning three wheels. */
export const DatePicker = ({ visible, ...picker }: DatePickerProps) =>
  visible && <OpenPicker {...picker} />;

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

function OpenPicker(props: Omit<DatePickerProps, 'visible'>) {
  const { title, day: first, firstYear, lastYear, onClose, onConfirm } = props;
  const t = useTexts(texts);
  const isEnglish = useLanguage() === 'ENG';
  const [chosen, setChosen] = useState(first);
  const { year, month } = chosen;
  const length = daysInMonth(year, month);

  function choose(change: Partial<CalendarDay>) {
    const next = { ...chosen, ...change };
    setChosen({ ...next, day: Math.min(next.day, daysInMonth(next.year, next.month)) });
  }
  const named = (numbers: readonly number[], unit: string) =>
    numbers.map((number) => (isEnglish ? `${number}` : `${number}${unit}`));
  return (
    <Sheet
      visible
      isCentred={info.layout === 'tablet'}
      title={title}
      onClose={onClose}
      buttons={
        <View style={styles.buttons}>
          <Button label={t.cancel} onPress={onClose} style={styles.button} />
          <Button
            kind="main"
            label={t.confirm}
            style={styles.button}
            onPress={() => {
              onClose();
              onConfirm(chosen);
            }}
          />
        </View>
      }
    >
      <View style={styles.wheels}>
        <View style={styles.band} />
        <Column
          label={t.year}
          rows={named(
            upTo(lastYear - firstYear + 1).map((index) => firstYear - 1 + index),
            t.year,
          )}
          value={year - firstYear}
          onChoose={(value) => choose({ year: firstYear + value })}
        />
        <Column
          label={t.month}
          rows={isEnglish ? englishMonths : named(upTo(12), t.month)}
          value={month - 1}
          onChoose={(value) => choose({ month: value + 1 })}
        />
        <Column
          label={t.day}
          rows={named(upTo(length), t.day)}
          value={chosen.day - 1}
          onChoose={(value) => choose({ day: value + 1 })}
        />
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
      </View>
    </Sheet>
  );
}

interface ColumnProps {
  label: string;
  rows: readonly string[];
  value: number;
  onChoose: (value: number) => void;
}

function Column({ label, rows, value, onChoose }: ColumnProps) {
  const { column, handlers } = useWheel({
    label,
    text: rows[value],
    values: rows.length,
    value,
    row: ROW,
    onChoose,
  });
  return (
    <View {...handlers} style={styles.wheel}>
      <Moving mover={column} style={styles.column}>
        <WheelRows rows={['', ...rows]} row={ROW} look="heading" />
      </Moving>
    </View>
  );
}

const ROW = PixelRatio.roundToNearestPixel(sized(40));
const ROWS_ABOVE = 2;
const paint = given(['#ffffff', '#ffffffcc', '#ffffff00', '#ffffff00', '#ffffffcc', '#ffffff']);

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', height: ROW * (2 * ROWS_ABOVE + 1), overflow: 'hidden' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: ROWS_ABOVE * ROW,
    height: ROW,
    borderRadius: corners.card,
    backgroundColor: colors.leafMist,
  },
  wheel: { flex: 1, outlineOffset: -2, ...draggable },
  column: { top: ROWS_ABOVE * ROW, pointerEvents: 'none' },
  /** Lets the rows fade towards both ends, as if the wheel were round. */
  shade: { ...verticalGradient(paint, [0, 0.2, 0.4, 0.6, 0.8, 1]), pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: space[12] },
  button: { flex: 1 },
});
