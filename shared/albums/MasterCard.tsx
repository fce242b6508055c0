import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { GlassBlur } from '@/core/kit/glass/GlassBlur';
import { horizontalGradient, verticalGradient } from '@/core/kit/gradient';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { given } from '@/core/kit/given';
import { colors, corners, space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { PlayRing } from '@/shared/playback/tracks/PlayRing';
import { VipGlassChip } from '@/shared/playback/tracks/VipGlassChip';
import type { MasterAudioRecord } from './records';
import { Sinking, useSinking } from './Sinking';
import { texts } from './texts';

const sink = { depth: 2.2, scale: 0.9, spring: { tension: 176, friction: 12.5 } };

/** Offers the album's master tape: the whole album as one track. */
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
          <Text look="caption" ink="brass" style={styles.eyebrow}>
            {t.masterTape}
          </Text>
          <VipGlassChip />
        </View>
        <Text look="heading" numberOfLines={2}>
          {title}
        </Text>
        <Text look="note" ink="soft" numberOfLines={1}>
          {localized(master, 'credits', language)}
        </Text>
        <Text look="caption" ink="brass" numberOfLines={1}>
          {t.masterHint}
        </Text>
      </View>
      <Sinking isDown={isDown} sink={sink}>
        <PlayRing audioId={master.audio_id} size={48} color={colors.brass} />
      </Sinking>
    </Pressable>
  );
}

/** A faint drawing of a tape reel. */
const Reel = ({ style }: { style: object }) => (
  <View style={[styles.reel, style]}>
    <View style={styles.hub} />
  </View>
);

const reelSize = sized(116);

const paint = given({
  shade: '0 1px 2px rgba(120,88,28,0.08), 0 10px 26px rgba(120,88,28,0.11)',
  edge: 'rgba(170,132,58,0.32)',
  paper: ['rgba(255,252,244,0.96)', 'rgba(252,243,224,0.94)', 'rgba(247,232,200,0.94)'],
  brass: ['#e5c27a', '#b98d3c'],
  reel: 'rgba(170,132,58,0.08)',
});

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[16],
    paddingVertical: space[16],
    paddingHorizontal: space[24],
    borderRadius: corners.card,
    boxShadow: paint.shade,
  },
  down: { opacity: 0.88 },
  glass: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: corners.card,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: paint.edge,
    pointerEvents: 'none',
  },
  warmth: {
    ...StyleSheet.absoluteFill,
    ...horizontalGradient(paint.paper, [0, 0.55, 1]),
  },
  accent: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: sized(3.5),
    ...verticalGradient(paint.brass, [0, 1]),
  },
  reel: {
    position: 'absolute',
    width: reelSize,
    height: reelSize,
    borderRadius: reelSize / 2,
    borderWidth: sized(13),
    borderColor: paint.reel,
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
    borderColor: paint.reel,
  },
  body: { flex: 1, gap: space[4] },
  eyebrowLine: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  eyebrow: { fontWeight: '600' },
});
