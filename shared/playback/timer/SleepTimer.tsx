import { useEffect, useRef, useState } from 'react';
import { PixelRatio, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { listen } from '@/core/events';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { useWheel } from '@/core/kit/wheel/useWheel';
import { wheelRows } from '@/core/kit/wheel/wheel';
import { WheelRows } from '@/core/kit/wheel/WheelRows';
import { useTexts, type Texts } from '@/core/state/language';
import { Moving } from '@/core/kit/moving';
import { draggable } from '@/core/kit/moving/draggable';
import { chooseTime, getCountDown, minutesShown } from './countdown';

const texts = {
  title: ['睡眠定时', '睡眠定時', 'Sleep timer'],
  hour: ['小时', '小時', 'hour'],
  minute: ['分钟', '分鐘', 'min'],
} satisfies Texts;

const HOURS = 10;
const MINUTES = 60;

interface TimerProps {
  style?: StyleProp<ViewStyle>;
}

/** The sleep timer with its hourglass, as the playlist shows it. */
export function Timer({ style }: TimerProps) {
  return (
    <View style={[styles.timer, style]}>
      <Icon name="timer" size={sized(18)} color={colors.inkSoft} />
      <Wheels />
    </View>
  );
}

/** The wheels alone, with larger digits. @public */
export function SimpleTimer({ style }: TimerProps) {
  return (
    <View style={[styles.simple, style]}>
      <Wheels isLarge />
    </View>
  );
}

/** Two wheels that set the sleep timer and then turn with the time that is left. */
function Wheels({ isLarge = false }: { isLarge?: boolean }) {
  const t = useTexts(texts);
  const [shown, setShown] = useState(() => minutesShown(getCountDown()));
  const [isColonLit, setColonLit] = useState(true);
  const isTouched = useRef(false);

  useEffect(() => {
    const stops = [
      listen('timerRun', ({ countDown }) => {
        setColonLit((wasLit) => !wasLit);
        if (!isTouched.current) setShown(minutesShown(countDown));
      }),
      listen('changedTimer', ({ time }) => time <= 0 && setColonLit(true)),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);

  const hour = Math.floor(shown / MINUTES);
  const minute = shown % MINUTES;
  const choose = (type: 'hour' | 'minute', newHour: number, newMinute: number) => {
    setShown(newHour * MINUTES + newMinute);
    chooseTime(type, newHour, newMinute);
  };
  const onTouch = (touched: boolean) => {
    isTouched.current = touched;
  };

  return (
    <View role="group" aria-label={t.title} style={styles.wheels}>
      <Wheel
        values={HOURS}
        isLarge={isLarge}
        digits={1}
        value={hour}
        unit={t.hour}
        onTouch={onTouch}
        onChoose={(value) => choose('hour', value, minute)}
      />
      <Text look="body" style={[styles.colon, !isColonLit && styles.dimColon]}>
        :
      </Text>
      <Wheel
        values={MINUTES}
        isLarge={isLarge}
        digits={2}
        value={minute}
        unit={t.minute}
        onTouch={onTouch}
        onChoose={(value) => choose('minute', hour, value)}
      />
    </View>
  );
}

interface WheelProps {
  values: number;
  digits: number;
  isLarge: boolean;
  value: number;
  unit: string;
  onTouch: (isTouched: boolean) => void;
  /** Called at every release, also when the value is the same as before. */
  onChoose: (value: number) => void;
}

function Wheel({ values, digits, isLarge, value, unit, onTouch, onChoose }: WheelProps) {
  const { column, handlers } = useWheel({
    label: unit,
    values,
    value,
    row: ROW,
    isRound: true,
    onTouch,
    onChoose,
  });
  return (
    <View {...handlers} style={styles.wheel}>
      <View style={styles.drum} aria-hidden>
        <Moving mover={column} style={styles.column}>
          <WheelRows
            rows={wheelRows(values, digits)}
            row={ROW}
            look={isLarge ? 'heading' : 'body'}
          />
        </Moving>
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
      </View>
      <Text look={isLarge ? 'body' : 'note'} ink="soft">
        {unit}
      </Text>
    </View>
  );
}

const DRUM = { width: sized(44), height: sized(36) };
const ROW = PixelRatio.roundToNearestPixel(sized(28));
const paint = given({
  dimColon: '#ccc',
  shade: ['#e2e2d9', '#ecebe4cc', '#f5f4ee00', '#f5f4ee00', '#ecebe4cc', '#e2e2d9'],
});

const styles = StyleSheet.create({
  timer: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  simple: { paddingVertical: sized(5), alignSelf: 'flex-start' },
  wheels: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  wheel: {
    minHeight: TOUCH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    borderRadius: corners.card,
    ...draggable,
  },
  drum: {
    ...DRUM,
    borderRadius: corners.card,
    backgroundColor: colors.mist,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  column: { top: (DRUM.height - ROW) / 2 },
  /** Darkens both edges, as if the wheel were round, and hides the rows beyond the chosen one. */
  shade: verticalGradient(paint.shade, [0, 0.2, 0.36, 0.64, 0.8, 1]),
  colon: { fontWeight: 'bold' },
  dimColon: { color: paint.dimColon },
});
