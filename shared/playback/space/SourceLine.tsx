import { StyleSheet } from 'react-native';
import { usePlaybackState } from '@/core/device/player/hooks';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { barTexts } from '../bar/texts';

interface SourceLineProps {
  /** Greatest width of the text. */
  maxWidth: number;
  onPress: () => void;
}

/**
 * Name of the content that the track belongs to, with a link to its page. A track that can't be
 * played says so here.
 */
export function SourceLine({ maxWidth, onPress }: SourceLineProps) {
  const { failed } = useTexts(barTexts);
  const hasFailed = usePlaybackState() === 'error';
  const album = useAppState((state) => state.album);
  if (!album) return null;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <Text look="note" ink="soft" numberOfLines={1} style={{ maxWidth }}>
        {hasFailed && (
          <Text look="note" ink="seal">
            {failed}
            {' · '}
          </Text>
        )}
        {album}
      </Text>
      <Icon name="forward" size={sized(15)} color={colors.inkFaint} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[4],
    paddingVertical: space[12],
    // Balances the arrow, so that the text stands in the middle.
    marginLeft: sized(15) + space[4],
  },
  pressed: { opacity: 0.6 },
});
