import { useId } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { described, marked } from '@/core/kit/marked';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useTexts, type Texts } from '@/core/state/language';
import { PlayRing, usePlaying } from './PlayRing';
import { VipGlassChip } from './VipGlassChip';

const texts = {
  play: ['播放', '播放', 'Play'],
  stop: ['停止载入', '停止載入', 'Stop loading'],
} satisfies Texts;

const isPhone = info.layout === 'phone';

interface TrackRowProps {
  audioId: number;
  title: string;
  credits: string;
  isVip?: boolean;
  /** True when the listener can't play the track. */
  isDim?: boolean;
  /** True for rows below another one, from which they keep a distance. */
  isNext?: boolean;
  /** Plays the track; left out where the listener can't do that from here. */
  onPlay?: () => void;
}

/**
 * A track in a page's list. On phones a press on the whole row plays it, on tablets one on its
 * button.
 */
export function TrackRow({ isNext, ...shown }: TrackRowProps) {
  const track = { ...shown, id: useId() };
  const place = [styles.row, isNext && styles.next];
  if (!isPhone) {
    return (
      <View style={place}>
        <PlayPress {...track}>
          <Ring {...track} />
        </PlayPress>
        <Words {...track} />
      </View>
    );
  }
  return (
    <PlayPress {...track} style={place}>
      <Ring {...track} />
      <Words {...track} />
    </PlayPress>
  );
}

type TrackProps = TrackRowProps & { id: string };

interface PlayPressProps extends TrackProps {
  style?: StyleProp<ViewStyle>;
  children: React.ReactNode;
}

/**
 * The play button. It is paler where the listener can't play the track, while the names stay
 * readable.
 */
const Ring = ({ audioId, isDim, onPlay }: TrackRowProps) => (
  <View style={(isDim || !onPlay) && styles.dim}>
    <PlayRing audioId={audioId} />
  </View>
);

function PlayPress({ id, audioId, title, credits, isVip, ...press }: PlayPressProps) {
  const { onPlay, style, children } = press;
  const t = useTexts(texts);
  const { isCurrent, isWaiting } = usePlaying(audioId);
  if (!onPlay) return <View style={style}>{children}</View>;
  return (
    <FixedPressable
      role="button"
      aria-label={`${isWaiting ? t.stop : t.play} ${title}`}
      {...marked(isCurrent)}
      {...described([credits, isVip && 'VIP'], [`${id}credits`, `${id}vip`])}
      onPress={onPlay}
      hitSlop={isPhone ? undefined : 8}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {children}
    </FixedPressable>
  );
}

function Words({ id, audioId, title, credits, isVip, isDim }: TrackProps) {
  const { isCurrent } = usePlaying(audioId);
  return (
    <View style={styles.words}>
      <View style={styles.titleLine}>
        <Text
          look="body"
          ink={isDim ? 'faint' : isCurrent ? 'leaf' : 'ink'}
          numberOfLines={1}
          style={[styles.title, isVip && styles.besideChip, isCurrent && styles.current]}
        >
          {title}
        </Text>
        {isVip && <VipGlassChip id={`${id}vip`} style={styles.chip} />}
      </View>
      <Text id={`${id}credits`} look="note" ink="faint" numberOfLines={1}>
        {credits}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space[16] },
  next: isPhone
    ? { marginTop: space[24] }
    : {
        marginTop: space[12],
        paddingTop: space[12],
        borderTopWidth: StyleSheet.hairlineWidth,
        borderColor: colors.line,
      },
  pressed: { opacity: 0.6 },
  dim: { opacity: 0.45 },
  words: { flex: 1, gap: space[4] / 2 },
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  besideChip: { maxWidth: '80%' },
  current: { fontWeight: '600' },
  chip: { marginLeft: space[4] },
});
