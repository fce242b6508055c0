import { StyleSheet, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';

interface TitleRowProps {
  title: string;
  /** What it belongs to. */
  note?: string;
  onPress: () => void;
}

/** Something that was found, by its title. */
export const TitleRow = ({ title, note, onPress }: TitleRowProps) => (
  <FixedPressable
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.words}>
      <Text look="body" numberOfLines={1}>
        {title}
      </Text>
      {note && (
        <Text look="note" ink="faint" numberOfLines={1}>
          {note}
        </Text>
      )}
    </View>
    <Icon name="forward" size={sized(16)} color={colors.inkFaint} />
  </FixedPressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(52),
    // As far from the line below as the list's gap keeps the next row.
    paddingBottom: space[12],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  words: { flex: 1 },
  pressed: { opacity: 0.6 },
});
