import { Pressable, StyleSheet, View } from 'react-native';
import { sized } from '@/core/kit/sized';
import { StatePicture } from '@/core/kit/StatePicture';
import { Text } from '@/core/kit/Text';
import { colors, shadows } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { failureTexts } from './texts';

/** In place of a list that couldn't be loaded. */
export const Retry = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.middle}>
    <StatePicture name="offline" />
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.text}>{useTexts(failureTexts).retry}</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: sized(24) },
  button: {
    paddingHorizontal: sized(22),
    paddingVertical: sized(13),
    borderRadius: sized(24),
    backgroundColor: colors.paper,
    boxShadow: shadows.card,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: sized(14), color: colors.inkSoft },
});
