import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { fillNumber } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { glow } from '@/core/kit/glow';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { useShownPosition, type Seek } from './useSeek';
import type { Video } from './useVideo';

/** Writes seconds as minutes, without hours: 6000 are "100:00". */
export function minutesText(seconds: number) {
  const whole = Math.max(0, Math.floor(seconds || 0));
  return [Math.floor(whole / 60), whole % 60].map(fillNumber).join(':');
}

interface UprightTimesProps {
  video: Video;
  seek: Seek;
  /** Larger, for the middle of the picture while a finger seeks. */
  isLarge?: boolean;
}

/** Position and length of the video. */
export function UprightTimes({ video, seek, isLarge = false }: UprightTimesProps) {
  const position = useShownPosition(video, seek);
  const text = [styles.text, isLarge && styles.large];
  return (
    <View aria-hidden style={styles.times}>
      <Text style={[text, isLarge ? styles.field : styles.start]}>{minutesText(position)}</Text>
      <Text style={text}>/</Text>
      <Text style={[text, isLarge ? styles.field : styles.end]}>{minutesText(seek.total)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', pointerEvents: 'none' },
  text: given({
    fontSize: sized(12),
    color: 'white',
    fontVariant: ['tabular-nums'],
    ...glow('rgba(0,0,0,0.5)', 4),
  }),
  large: given({ fontSize: sized(24), fontWeight: '600' }),
  // Grows for a time of a hundred minutes.
  field: given({
    minWidth: sized(info.layout === 'phone' ? 80 : 72),
    paddingHorizontal: sized(4),
    textAlign: 'center',
  }),
  start: { paddingRight: sized(6) },
  end: { paddingLeft: sized(6) },
});
