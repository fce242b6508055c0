import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Pressable } from './Pressable';
import { sized } from './sized';
import { Text } from './Text';
import { colors, levels, space, type Ink } from './theme';

interface RowsProps {
  children: ReactNode;
  /** Set to "radiogroup" when one of the rows is chosen. */
  role?: 'radiogroup';
}

/** A card of `Row`s with lines between them. */
export const Rows = ({ children, role }: RowsProps) => (
  <View role={role} style={styles.card}>
    <View style={styles.rows}>{children}</View>
  </View>
);

interface RowProps {
  /** Stands before the label. */
  icon?: IconName;
  label: string;
  /** How many lines `label` may take; left out, as many as it needs. */
  labelLines?: number;
  /** Called for a press; the row then shows an arrow. */
  onPress?: () => void;
  /** The current setting, in fainter words at the right. */
  value?: string;
  /** How many lines `value` may take. */
  valueLines?: number;
  /** Something to show in place of the arrow, such as a switch. */
  end?: ReactNode;
  ink?: Ink;
  /** Whether this row is the chosen one; left out where none is chosen. */
  isChosen?: boolean;
  testID?: string;
}

/** A line of settings, or of anything that has a name and leads on. */
export function Row({
  icon,
  label,
  labelLines,
  onPress,
  value,
  valueLines = 1,
  end,
  ink,
  isChosen,
  testID,
}: RowProps) {
  const content = (
    <>
      {icon && <Icon name={icon} size={sized(18)} />}
      <Text
        look="body"
        ink={ink}
        numberOfLines={labelLines}
        style={value ? styles.name : styles.label}
      >
        {label}
      </Text>
      {value !== undefined && (
        <Text look="body" ink="faint" numberOfLines={valueLines} style={styles.value}>
          {value}
        </Text>
      )}
      {end ?? (onPress && <Icon name="forward" size={sized(18)} color={colors.inkFaint} />)}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      role={isChosen === undefined ? 'button' : 'radio'}
      aria-checked={isChosen}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const line = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  card: { ...levels.card, alignSelf: 'stretch' },
  // Cuts off the first row's upper line. The card can't, as on iPhones it also shows what lies on
  // its own border.
  rows: { paddingHorizontal: space[16], overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(54),
    paddingVertical: space[12],
    marginTop: -line,
    borderTopWidth: line,
    borderColor: colors.line,
  },
  pressed: { opacity: 0.6 },
  label: { flex: 1 },
  name: { flexShrink: 0 },
  // Lets the value shrink below the width of its longest word.
  value: { flex: 1, minWidth: 0, textAlign: 'right' },
});
