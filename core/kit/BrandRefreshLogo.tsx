import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import refreshLogo from '@/assets/pictures/brand/refresh.svg';
import { info } from '@/core/device/info';

import { BRAND_PULL_SHOWN, BRAND_PULL_THRESHOLD } from './brandRefresh';
import { Image } from './Image';
import { Pulse } from './Motion';
import { between, toStyle } from './poses';
import { scale } from './scale';

const isIos = info.os === 'ios';

const PULL_START = { opacity: 0.14, scale: 0.72 };
const PULL_END = { opacity: 0.48, scale: 1 };
const PULSE_LOW = { opacity: 0.28, scale: 0.96 };
const PULSE_HIGH = { opacity: 0.52, scale: 1.05 };

type BrandRefreshLogoProps = {
  /** True while a refresh runs. */
  active: boolean;
  /** How far the list is pulled, in points. */
  progress?: number;
};

/** The round logo that grows while a list is pulled and pulses while it refreshes. */
export function BrandRefreshLogo({ active, progress = 0 }: BrandRefreshLogoProps) {
  const pulled = Math.min(Math.max(progress / BRAND_PULL_THRESHOLD, 0), 1);
  const logo = <Image source={refreshLogo} style={styles.logo} />;
  if (active) {
    return (
      <Pulse from={PULSE_LOW} to={PULSE_HIGH} ms={780} style={styles.circle}>
        {logo}
      </Pulse>
    );
  }
  if (pulled <= 0.06) return null;
  return (
    <View style={[styles.circle, toStyle(between(PULL_START, PULL_END, pulled))]}>{logo}</View>
  );
}

type BrandRefreshSlotProps = {
  top: number;
  refreshing: boolean;
  pullDistance: number;
  /** Shows or hides the strip whatever the other properties say. */
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The strip that carries the logo over a list; Android has its own sign of refreshing. */
export function BrandRefreshSlot({
  top,
  refreshing,
  pullDistance,
  visible = refreshing || pullDistance > BRAND_PULL_SHOWN,
  style,
}: BrandRefreshSlotProps) {
  if (!isIos || !visible) return null;
  return (
    <View style={[styles.slot, { top }, style]}>
      <BrandRefreshLogo active={refreshing} progress={pullDistance} />
    </View>
  );
}

const size = scale(isIos ? 44 : 42);

const styles = StyleSheet.create({
  circle: { width: size, height: size, borderRadius: size / 2, overflow: 'hidden' },
  logo: { width: size, height: size },
  slot: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
