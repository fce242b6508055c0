import { StyleSheet } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useAppState } from '@/core/state';

interface SourceLineProps {
  /** Of the words. */
  maxWidth: number;
  onPress: () => void;
}

/** What the track belongs to, and the way there. */
export function SourceLine({ maxWidth, onPress }: SourceLineProps) {
  const album = useAppState((state) => state.album);
  if (!album) return null;
  return (
    <FixedPressable
      onPress={onPress}
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <Text numberOfLines={1} style={[styles.words, { maxWidth }]}>
        {album}
      </Text>
      <Icon name="forward" size={sized(15)} color={colors.inkFaint} />
    </FixedPressable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(2),
    paddingVertical: sized(6),
    paddingLeft: sized(10),
    paddingRight: sized(4),
  },
  pressed: { opacity: 0.6 },
  words: { fontSize: sized(14), lineHeight: sized(20), color: colors.inkFaint },
});
