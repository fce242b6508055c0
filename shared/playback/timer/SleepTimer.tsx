import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { listen } from '@/core/events';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useWheel } from '@/core/kit/wheel/useWheel';
import { wheelRows } from '@/core/kit/wheel/wheel';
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

/** The wheels alone, with larger digits. */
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
    <View role="group" aria-label={t.title} style={styles.strip}>
      <Wheel
        values={HOURS}
        isLarge={isLarge}
        digits={1}
        value={hour}
        unit={t.hour}
        onTouch={onTouch}
        onChoose={(value) => choose('hour', value, minute)}
      />
      <Text style={[styles.colon, !isColonLit && styles.dimColon]}>:</Text>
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

const ROW = sized(18);

function Wheel({ values, digits, isLarge, value, unit, onTouch, onChoose }: WheelProps) {
  const { column, isHeld, handlers } = useWheel({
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
          {wheelRows(values, digits).map((text, row) => (
            <Text
              key={row}
              style={[
                styles.row,
                isLarge && styles.largeRow,
                digits === 1 && styles.hourRow,
                !isHeld && isFaint(row, values, value) && styles.faintRow,
              ]}
            >
              {text}
            </Text>
          ))}
        </Moving>
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
      </View>
      <Text style={[styles.unit, isLarge && styles.largeUnit]}>{unit}</Text>
    </View>
  );
}

/** Whether a row is dimmed: on phones the repeated ones, on tablets all but the chosen one. */
const isFaint = (row: number, values: number, value: number) =>
  info.layout === 'phone' ? row === 0 || row === values + 1 : row !== value + 1;

const paint = given({
  strip: '#fefefe',
  digits: 'black',
  faintDigits: '#aaa',
  dimColon: '#ccc',
  shade: [0.2, 0.07, 0, 0, 0.07, 0.2].map((opacity) => `rgba(29,35,30,${opacity})`),
});
const sizes = given({
  digits: { fontSize: sized(17), lineHeight: ROW },
  largeDigits: { fontSize: sized(18) },
  unit: { fontSize: sized(14) },
  largeUnit: { fontSize: sized(14.5) },
  colon: { fontSize: sized(16) },
});

const styles = StyleSheet.create({
  timer: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  simple: { paddingVertical: sized(5), alignSelf: 'flex-start' },
  strip: {
    height: sized(28),
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: space[8],
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: colors.line,
    backgroundColor: paint.strip,
    overflow: 'hidden',
  },
  wheel: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    ...draggable,
  },
  drum: { width: sized(30), height: '100%', overflow: 'hidden', pointerEvents: 'none' },
  column: { top: sized(6) },
  /** Darkens the rows above and below the chosen one, as if the wheel were round. */
  shade: verticalGradient(paint.shade, [0, 0.2, 0.36, 0.68, 0.84, 1]),
  row: {
    height: ROW,
    ...sizes.digits,
    color: paint.digits,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  largeRow: sizes.largeDigits,
  hourRow: { textAlign: 'right', paddingRight: space[8] },
  faintRow: { color: paint.faintDigits },
  unit: { marginLeft: space[8], color: colors.inkSoft, ...sizes.unit },
  largeUnit: sizes.largeUnit,
  colon: { marginHorizontal: space[8], color: paint.digits, fontWeight: 'bold', ...sizes.colon },
  dimColon: { color: paint.dimColon },
});
