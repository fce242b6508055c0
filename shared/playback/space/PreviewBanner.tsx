import { StyleSheet } from 'react-native';
import bars from '@/assets/pictures/player/bars-green.webp';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { levels, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { spaceTexts } from './texts';

/** Says that this is a preview, and leads to the full track. */
export function PreviewBanner({ onPress }: { onPress: () => void }) {
  const t = useTexts(spaceTexts);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <Image source={bars} style={styles.bars} />
      <Text look="note" ink="soft" numberOfLines={1} style={styles.status}>
        {t.previewing}
      </Text>
      <Text look="note" ink="brass" numberOfLines={1} style={styles.price}>
        {t.price}
      </Text>
      <Text look="note" ink="brass">
        ›
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: sized(284),
    height: sized(40),
    marginTop: space[12],
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[4],
    paddingHorizontal: space[12],
    borderRadius: sized(20),
    ...levels.floating,
  },
  pressed: { opacity: 0.7 },
  bars: { width: sized(16), height: sized(16) },
  status: { flex: 1 },
  price: { fontWeight: '500' },
});
