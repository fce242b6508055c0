import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import type { Look } from '../theme';

interface WheelRowsProps {
  rows: readonly string[];
  /** Height of a row, in points that make whole pixels. */
  row: number;
  look: Look;
}

/** As many rows as one text has: phones can't draw a text of any height. */
const ROWS_OF_TEXT = 20;

/**
 * Android raises the height of a line to whole pixels, so a row that is a millionth higher than its
 * pixels would get one more.
 */
const ROUNDING = 0.001;

/** The rows of a wheel. A few texts are drawn far sooner than one for each of two hundred years. */
export function WheelRows({ rows, row, look }: WheelRowsProps) {
  const texts = Array.from({ length: Math.ceil(rows.length / ROWS_OF_TEXT) }, (_, index) =>
    rows.slice(index * ROWS_OF_TEXT, (index + 1) * ROWS_OF_TEXT),
  );
  return texts.map((part, index) => (
    <Text
      key={index}
      aria-hidden
      look={look}
      // Without a height of its own, a text ends where the wheel's window does.
      style={[styles.rows, { height: part.length * row, lineHeight: row - ROUNDING }]}
    >
      {part.join('\n')}
    </Text>
  ));
}

const styles = StyleSheet.create({
  rows: { fontWeight: '600', textAlign: 'center', fontVariant: ['tabular-nums'] },
});
