import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useTexts, type Texts } from '@/core/state/language';
import { PlayRing, usePlaying } from './PlayRing';
import { VipGlassChip } from './VipGlassChip';

const texts = { play: ['播放', '播放', 'Play'] } satisfies Texts;

const isPhone = info.layout === 'phone';

interface TrackRowProps {
  audioId: number;
  title: string;
  credits: string;
  isVip?: boolean;
  /** Says that the listener can't play it. */
  isDim?: boolean;
  /** Keeps its distance from the row above. */
  isNext?: boolean;
  onPlay: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A track in a page's list. On a phone all of it plays the track, on a tablet its button does. */
export function TrackRow({ style, isNext, ...track }: TrackRowProps) {
  const place = [styles.row, isNext && styles.next, style];
  if (!isPhone) {
    return (
      <View style={place}>
        <PlayPress {...track}>
          <PlayRing audioId={track.audioId} />
        </PlayPress>
        <Words {...track} />
      </View>
    );
  }
  return (
    <PlayPress {...track} style={place}>
      <PlayRing audioId={track.audioId} />
      <Words {...track} />
    </PlayPress>
  );
}

interface PlayPressProps extends TrackRowProps {
  children: React.ReactNode;
}

function PlayPress({ title, onPlay, isDim, style, children }: PlayPressProps) {
  const { play } = useTexts(texts);
  return (
    <FixedPressable
      role="button"
      aria-label={`${play} ${title}`}
      onPress={onPlay}
      hitSlop={isPhone ? undefined : 8}
      style={({ pressed }) => [style, isDim && styles.dim, pressed && styles.pressed]}
    >
      {children}
    </FixedPressable>
  );
}

function Words({ audioId, title, credits, isVip, isDim }: TrackRowProps) {
  const { isCurrent } = usePlaying(audioId);
  return (
    <View style={styles.words}>
      <View style={styles.titleLine}>
        <Text
          numberOfLines={1}
          style={[
            styles.title,
            isVip && styles.besideChip,
            isCurrent && styles.current,
            isDim && styles.dimText,
          ]}
        >
          {title}
        </Text>
        {isVip && <VipGlassChip style={styles.chip} />}
      </View>
      <Text numberOfLines={1} style={[styles.credits, isDim && styles.dimText]}>
        {credits}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sized(isPhone ? 14 : 18) },
  next: isPhone
    ? { marginTop: sized(25) }
    : {
        marginTop: 14,
        paddingTop: 14,
        borderTopWidth: StyleSheet.hairlineWidth,
        borderColor: colors.line,
      },
  pressed: { opacity: 0.6 },
  dim: { opacity: 0.45 },
  words: { flex: 1, gap: sized(2) },
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  title: {
    flexShrink: 1,
    fontSize: sized(isPhone ? 15 : 16.5),
    lineHeight: sized(isPhone ? 21 : 23),
    color: colors.ink,
  },
  besideChip: { maxWidth: '80%' },
  current: { color: colors.leafInk, fontWeight: '600' },
  dimText: { color: colors.inkFaint },
  chip: { marginLeft: sized(5) },
  credits: {
    fontSize: sized(isPhone ? 12 : 13.5),
    lineHeight: sized(isPhone ? 17 : 19),
    color: colors.inkFaint,
  },
});
