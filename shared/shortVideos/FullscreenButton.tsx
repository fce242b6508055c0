import { StyleSheet } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';

/** Makes a landscape video fill the window. */
export function FullscreenButton({ onPress }: { onPress: () => void }) {
  const t = useTexts(playerTexts);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      hitSlop={sized(8)}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name="fullscreen" size={sized(13)} color={colors.paper} />
      <Text look="note" ink="white">
        {t.fullscreen}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: given({
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    paddingHorizontal: space[12],
    paddingVertical: sized(6),
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255,255,255,0.5)',
    // It may lie on a bright picture that fills the page.
    backgroundColor: 'rgba(0,0,0,0.55)',
  }),
  pressed: { opacity: 0.6 },
});
