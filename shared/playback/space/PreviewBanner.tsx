import { StyleSheet } from 'react-native';
import bars from '@/assets/pictures/player/bars-green.webp';
import { Image } from '@/core/kit/Image';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useTexts } from '@/core/state/language';
import { spaceTexts } from './texts';

/** Says that only a part can be heard, and leads to the whole. */
export function PreviewBanner({ onPress }: { onPress: () => void }) {
  const t = useTexts(spaceTexts);
  return (
    <FixedPressable
      onPress={onPress}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <Image source={bars} style={styles.bars} />
      <Text numberOfLines={1} style={styles.status}>
        {t.previewing}
      </Text>
      <Text numberOfLines={1} style={styles.price}>
        {t.price}
      </Text>
      <Text style={styles.arrow}>›</Text>
    </FixedPressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: sized(284),
    height: sized(40),
    marginTop: sized(10),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: sized(14),
    borderRadius: sized(20),
    backgroundColor: colors.paper,
    boxShadow: '0 1px 3px rgba(29,35,30,0.06), 0 3px 14px rgba(29,35,30,0.09)',
  },
  pressed: { opacity: 0.7 },
  bars: { width: sized(16), height: sized(16), marginRight: sized(6) },
  status: { flex: 1, fontSize: sized(13), color: colors.inkSoft },
  price: { fontSize: sized(13), color: colors.brass, fontWeight: '500' },
  arrow: { marginLeft: sized(6), fontSize: sized(17), lineHeight: sized(20), color: colors.brass },
});
