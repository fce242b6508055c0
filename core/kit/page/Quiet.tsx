import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { sized } from '../sized';
import { colors, corners, looks, space } from '../theme';
import { useFrame } from './frame';

interface QuietProps {
  /** Styles that the real content will have: the whole item, its picture, and its words. */
  style?: StyleProp<ViewStyle>;
  picture?: StyleProp<ViewStyle | ImageStyle>;
  words?: StyleProp<ViewStyle>;
  /** How many lines of words there will be; the first is a heading. */
  lines?: number;
  isCentred?: boolean;
}

/** The shape of a cover with its words, until they come. */
export function Quiet({ style, picture, words, lines = 2, isCentred }: QuietProps) {
  const ink = useFrame().isNight ? styles.night : styles.day;
  return (
    <View style={style}>
      {picture !== undefined && <View style={[picture, styles.flat, ink]} />}
      <View style={words}>
        {Array.from({ length: lines }, (_, line) => (
          <View key={line} style={[styles.line, line === 0 && styles.heading]}>
            <View
              style={[
                styles.ink,
                ink,
                isCentred && styles.centred,
                { width: `${70 - 15 * line}%` },
              ]}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const ROWS = 7;

interface QuietRowsProps {
  /** The shape of one row or card. */
  shape: React.ReactNode;
  columns?: number;
  /** Space between columns. */
  gap?: number;
  /** The style of a cell. */
  style?: ViewStyle;
  /** Tells how high a row is. */
  onHeight?: (height: number) => void;
}

/** As many as a window shows, ever fainter: nobody knows yet how many there are. */
export const QuietRows = ({
  shape,
  columns = 1,
  gap,
  style = styles.cell,
  onHeight,
}: QuietRowsProps) => (
  <View aria-hidden style={styles.rows}>
    {Array.from({ length: ROWS }, (_, row) => (
      <View
        key={row}
        onLayout={
          row === 0 && onHeight
            ? ({ nativeEvent: { layout } }) => onHeight(layout.height)
            : undefined
        }
        style={[styles.row, { gap, opacity: 1 - row / ROWS }]}
      >
        {Array.from({ length: columns }, (_, column) => (
          <View key={column} style={style}>
            {shape}
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  day: { backgroundColor: colors.mist },
  night: { backgroundColor: colors.nightLine },
  flat: { boxShadow: 'none' },
  centred: { alignSelf: 'center' },
  line: { height: looks.note.lineHeight, justifyContent: 'center', alignSelf: 'stretch' },
  heading: { height: looks.heading.lineHeight },
  ink: { height: sized(8), borderRadius: corners.pill },
  /**
   * The rows have no height of their own, so that the page doesn't scroll before anything has come.
   */
  rows: {
    flexGrow: 1,
    flexBasis: 0,
    overflow: 'hidden',
    marginHorizontal: -space.edge,
    paddingHorizontal: space.edge,
  },
  row: { flexDirection: 'row' },
  cell: { width: '100%' },
});
