import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { GlassBlur } from '@/core/kit/glass/GlassBlur';
import { horizontalGradient, verticalGradient } from '@/core/kit/gradient';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { PlayRing } from '@/shared/playback/tracks/PlayRing';
import { VipGlassChip } from '@/shared/playback/tracks/VipGlassChip';
import type { MasterAudioRecord } from './records';
import { Sinking, useSinking } from './Sinking';
import { texts } from './texts';

const sink = { depth: 2.2, scale: 0.9, spring: { tension: 176, friction: 12.5 } };

/** The whole album as one long take. */
export function MasterCard({ master, onPlay }: { master: MasterAudioRecord; onPlay: () => void }) {
  const language = useLanguage();
  const t = useTexts(texts);
  const { isDown, presses } = useSinking();
  const title = localized(master, 'filename_without_suffix', language);
  return (
    <Pressable
      role="button"
      aria-label={`${t.play} ${t.masterTape} ${title}`}
      onPress={onPlay}
      {...presses}
      style={[styles.card, isDown && styles.down]}
    >
      <View style={styles.glass}>
        {info.os === 'ios' && <GlassBlur kind="light" amount={14} overlay="transparent" />}
        <View style={styles.warmth} />
        <Reel style={styles.leftReel} />
        <Reel style={styles.rightReel} />
        <View style={styles.accent} />
      </View>
      <View style={styles.body}>
        <View style={styles.eyebrowLine}>
          <Text style={styles.eyebrow}>{t.masterTape}</Text>
          <VipGlassChip style={styles.chip} />
        </View>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.credits}>
          {localized(master, 'credits', language)}
        </Text>
        <Text numberOfLines={1} style={styles.hint}>
          {t.masterHint}
        </Text>
      </View>
      <Sinking isDown={isDown} sink={sink}>
        <PlayRing audioId={master.audio_id} size={48} color={colors.brass} />
      </Sinking>
    </Pressable>
  );
}

/** A tape reel, hardly there. */
const Reel = ({ style }: { style: object }) => (
  <View style={[styles.reel, style]}>
    <View style={styles.hub} />
  </View>
);

const isPhone = info.layout === 'phone';
const reelSize = sized(116);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(14),
    paddingVertical: sized(isPhone ? 16 : 20),
    paddingLeft: sized(isPhone ? 19 : 26),
    paddingRight: sized(isPhone ? 16 : 24),
    borderRadius: corners.card + 2,
    boxShadow: '0 1px 2px rgba(120,88,28,0.08), 0 10px 26px rgba(120,88,28,0.11)',
  },
  down: { opacity: 0.88 },
  glass: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: corners.card + 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(170,132,58,0.32)',
    pointerEvents: 'none',
  },
  warmth: {
    ...StyleSheet.absoluteFill,
    ...horizontalGradient(
      ['rgba(255,252,244,0.96)', 'rgba(252,243,224,0.94)', 'rgba(247,232,200,0.94)'],
      [0, 0.55, 1],
    ),
  },
  accent: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: sized(3.5),
    ...verticalGradient(['#e5c27a', '#b98d3c'], [0, 1]),
  },
  reel: {
    position: 'absolute',
    width: reelSize,
    height: reelSize,
    borderRadius: reelSize / 2,
    borderWidth: sized(13),
    borderColor: 'rgba(170,132,58,0.07)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  leftReel: { right: sized(86), top: sized(-34) },
  rightReel: { right: sized(-30), bottom: sized(-46) },
  hub: {
    width: sized(30),
    height: sized(30),
    borderRadius: sized(15),
    borderWidth: sized(5),
    borderColor: 'rgba(170,132,58,0.09)',
  },
  body: { flex: 1 },
  eyebrowLine: { flexDirection: 'row', alignItems: 'center' },
  eyebrow: {
    fontSize: sized(11.5),
    lineHeight: sized(16),
    fontWeight: '600',
    letterSpacing: sized(1),
    color: colors.brass,
  },
  chip: { marginLeft: sized(8) },
  title: {
    marginTop: sized(6),
    fontSize: sized(isPhone ? 16.5 : 19),
    lineHeight: sized(isPhone ? 23 : 26),
    fontWeight: '600',
    color: colors.ink,
  },
  credits: {
    marginTop: sized(2),
    fontSize: sized(12.5),
    lineHeight: sized(18),
    color: colors.inkSoft,
  },
  hint: { marginTop: sized(8), fontSize: sized(11.5), lineHeight: sized(16), color: colors.brass },
});
