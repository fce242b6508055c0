import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { sized } from './sized';
import { Text } from './Text';
import { colors, levels, space, type Ink } from './theme';
import { FixedPressable } from './touchables';

/** A card of `Row`s with lines between them. */
export const Rows = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.rows}>{children}</View>
  </View>
);

interface RowProps {
  label: string;
  /** Leads on, and says so with an arrow. */
  onPress?: () => void;
  /** What is set, in fainter words at the right. */
  value?: string;
  /** In place of the arrow, such as a switch. */
  end?: ReactNode;
  ink?: Ink;
}

/** A line of settings, or of anything that has a name and leads on. */
export function Row({ label, onPress, value, end, ink }: RowProps) {
  const content = (
    <>
      <Text look="body" ink={ink} style={styles.label}>
        {label}
      </Text>
      {value !== undefined && (
        <Text look="body" ink="faint" numberOfLines={1} style={styles.value}>
          {value}
        </Text>
      )}
      {end ?? (onPress && <Icon name="forward" size={sized(18)} color={colors.inkFaint} />)}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <FixedPressable
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {content}
    </FixedPressable>
  );
}

const line = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  card: { ...levels.card, alignSelf: 'stretch', overflow: 'hidden' },
  // The first row's line lies beyond the card.
  rows: { marginTop: -line, marginHorizontal: space[16] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(52),
    paddingVertical: space[12],
    borderTopWidth: line,
    borderColor: colors.line,
  },
  pressed: { opacity: 0.6 },
  label: { flex: 1 },
  value: { flexShrink: 1 },
});
