import { StyleSheet, View, type ViewStyle } from 'react-native';
import { adjustable } from '@/core/kit/adjustable';
import { formatDuration } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';
import { useShownPosition, type Seek } from './useSeek';
import type { Video } from './useVideo';

interface SeekBarProps {
  video: Video;
  seek: Seek;
  /** Marked places in seconds, such as the ends of a preview. */
  marks?: readonly number[];
  /** Height of the line while a finger is on it. */
  draggedHeight?: number;
}

const percent = (part: number) =>
  `${Math.round(Math.min(1, Math.max(0, part)) * 1e4) / 100}%` as const;

/** A video's progress as a line, on which a finger can seek. */
export function SeekBar({ video, seek, marks = [], draggedHeight = 6 }: SeekBarProps) {
  const texts = useTexts(playerTexts);
  const position = useShownPosition(video, seek);
  const { total, isDragging, handlers, step } = seek;
  const played = percent(total > 0 ? position / total : 0);
  const height = sized(isDragging ? draggedHeight : 2);
  const point = sized(isDragging ? 12 : 8);
  return (
    <View
      {...handlers}
      {...adjustable({
        label: texts.place,
        max: Math.round(total),
        now: Math.round(position),
        text: formatDuration(position),
        onStep: step,
      })}
      style={styles.area}
    >
      <View style={[styles.line, { height, borderRadius: height }]}>
        <View style={[styles.played, { width: played }]} />
        {total > 0 &&
          marks.map((mark) => (
            <View key={mark} style={[styles.mark, { left: percent(mark / total) }]} />
          ))}
        <View
          style={[
            styles.point,
            { left: played, width: point, height: point, margin: -point / 2, borderRadius: point },
          ]}
        />
      </View>
    </View>
  );
}

/** Position and length, beside the progress bar. */
export function SeekTimes({ video, seek }: { video: Video; seek: Seek }) {
  const position = useShownPosition(video, seek);
  const withHours = seek.total >= 3600;
  const field = [styles.time, withHours && styles.longTime];
  return (
    <View aria-hidden style={styles.times}>
      <Text style={field}>{formatDuration(position, withHours)}</Text>
      <Text style={styles.slash}>/</Text>
      <Text style={field}>{formatDuration(seek.total, withHours)}</Text>
    </View>
  );
}

const time = given({ fontSize: sized(12), color: 'white' });

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    // Keeps the page from scrolling while a finger seeks.
    touchAction: 'none',
    cursor: 'pointer',
    outlineOffset: -2,
  } as ViewStyle,
  line: given({ backgroundColor: 'rgba(255,255,255,0.35)', pointerEvents: 'none' }),
  played: given({ height: '100%', backgroundColor: 'white', borderRadius: 3 }),
  mark: given({
    position: 'absolute',
    top: '50%',
    width: sized(3),
    height: sized(6),
    marginTop: sized(-3),
    backgroundColor: '#f1db9b',
    borderRadius: 1,
  }),
  point: given({ position: 'absolute', top: '50%', backgroundColor: 'white' }),
  times: { flexDirection: 'row', alignItems: 'center', marginLeft: sized(8) },
  time: { ...time, width: sized(36), textAlign: 'center', fontVariant: ['tabular-nums'] },
  longTime: { width: sized(55) },
  slash: time,
});
