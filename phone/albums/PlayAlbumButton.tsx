import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { GlassBlur } from '@/core/kit/glass/GlassBlur';
import { verticalGradient } from '@/core/kit/gradient';
import { Icon } from '@/core/kit/Icon';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { Sinking, useSinking } from '@/shared/albums/Sinking';
import { texts } from '@/shared/albums/texts';

const sink = { depth: 1.6, scale: 0.972, spring: { tension: 165, friction: 13 } };

/** A pill of frosted glass that gives way under the finger. */
export function PlayAlbumButton({ onPress }: { onPress: () => void }) {
  const { playAlbum } = useTexts(texts);
  const { isDown, presses } = useSinking();
  return (
    <Sinking isDown={isDown} sink={sink}>
      <Pressable role="button" onPress={onPress} {...presses} style={styles.pill}>
        <View style={styles.glass}>
          {info.os === 'ios' && <GlassBlur kind="light" amount={11} overlay="transparent" />}
          <View style={styles.fill} />
        </View>
        <Icon name="play" size={scale(13)} color={colors.leafInk} filled />
        <Text style={styles.text}>{playAlbum}</Text>
      </Pressable>
    </Sinking>
  );
}

const height = scale(38);

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(7),
    height,
    paddingLeft: scale(15),
    paddingRight: scale(18),
    borderRadius: height / 2,
    boxShadow: '0 1px 2px rgba(29,35,30,0.07), 0 5px 14px rgba(60,116,41,0.13)',
  },
  glass: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: height / 2,
    borderWidth: 1,
    borderColor: 'rgba(133,191,106,0.42)',
  },
  fill: {
    ...StyleSheet.absoluteFill,
    ...verticalGradient(
      ['rgba(255,255,255,0.95)', 'rgba(240,248,235,0.85)', 'rgba(228,241,220,0.85)'],
      [0, 0.55, 1],
    ),
  },
  text: { fontSize: scale(14), fontWeight: '600', color: colors.leafInk },
});
