import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { network } from '@/core/device/network';
import { fillNumber } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { Path, Svg } from '@/core/kit/svg';
import { PlainText } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { networkTexts } from './texts';

/** Height that fullscreen pages leave free at their top, whether the bar shows or not. */
export const customStatusBarHeight = 24;

/** Darkens a light picture behind the bar and the buttons below it, and ends a little below them. */
export const headShade: ViewStyle = {
  ...StyleSheet.absoluteFill,
  bottom: -space[24],
  pointerEvents: 'none',
  ...verticalGradient(given(['rgba(0,0,0,0.7)', 'rgba(0,0,0,0.5)', 'rgba(0,0,0,0)']), [0, 0.6, 1]),
};

const MINUTE = 60_000;

const readClock = () => {
  const now = new Date();
  return [now.getHours(), now.getMinutes()].map(fillNumber).join(':');
};

function useClock() {
  const [clock, setClock] = useState(readClock);
  useEffect(() => {
    const timer = setInterval(() => setClock(readClock()), MINUTE);
    return () => clearInterval(timer);
  }, []);
  return clock;
}

/** Charge of the battery in percent; undefined when the device doesn't tell. */
function useBattery() {
  const [level, setLevel] = useState<number>();
  useEffect(() => {
    let isGone = false;
    const read = async () => {
      const part = await info.batteryLevel();
      if (!isGone) setLevel(part >= 0 ? Math.round(part * 100) : undefined);
    };
    void read();
    const timer = setInterval(() => void read(), MINUTE);
    return () => {
      isGone = true;
      clearInterval(timer);
    };
  }, []);
  return level;
}

function useNetworkType() {
  const [type, setType] = useState('unknown');
  useEffect(() => {
    let isGone = false;
    const stop = network.listen(setType);
    void network.type().then((now) => !isGone && setType(now));
    return () => {
      isGone = true;
      stop();
    };
  }, []);
  return type;
}

interface CustomStatusBarProps {
  backgroundColor?: string;
  color?: string;
}

/**
 * Stands in for the system's bar while a video has the whole screen: network, time and battery.
 * Whatever holds it keeps clear of the window's rounded sides.
 */
export function CustomStatusBar({ backgroundColor, color = colors.paper }: CustomStatusBarProps) {
  const labels = useTexts(networkTexts);
  const type = useNetworkType();
  const clock = useClock();
  const battery = useBattery();
  const text = [styles.text, { color }];

  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <PlainText style={[text, styles.column]}>
        {type in labels ? labels[type as keyof typeof labels] : labels.unknown}
      </PlainText>
      <PlainText style={[text, styles.column, styles.clock]}>{clock}</PlainText>
      <View style={[styles.column, styles.battery]}>
        {battery !== undefined && (
          <>
            <PlainText style={text}>{battery}%</PlainText>
            <View aria-hidden style={styles.icon}>
              <Svg width={20} height={20} viewBox="0 0 20 20">
                <Path
                  d="M2 5h15v10H2zM18.5 8.5v3"
                  stroke={colors.paper}
                  strokeWidth={1}
                  fill="none"
                />
              </Svg>
            </View>
            <View aria-hidden style={styles.fill}>
              <View style={[styles.filled, { width: `${battery}%` }]} />
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: info.layout === 'phone' ? 0 : 16,
    right: 16,
    height: customStatusBarHeight,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  column: { flex: 1 },
  text: given({
    fontSize: 12.5,
    textShadowColor: 'rgba(0,0,0,0.25)',
    textShadowOffset: { width: 1, height: 1 },
    textShadowRadius: 3,
  }),
  clock: { textAlign: 'center' },
  battery: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  icon: { width: 20, height: 20, marginLeft: 5, opacity: 0.6 },
  fill: { position: 'absolute', right: 2.5, width: 16, height: 8, borderRadius: 1 },
  filled: given({ height: '100%', backgroundColor: 'white', borderRadius: 1 }),
});
