import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useReducedMotion } from '@/core/device/reducedMotion';
import { appState } from '@/core/device/appState';
import { info } from '@/core/device/info';
import { Image } from '@/core/kit/Image';
import { useTopInset } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
import { useAppState } from '@/core/state';
import { fallOf, spritesOf, TURN_MS, type Fall, type Sprite } from './falling';

/** Lets the applied skin's sprites fall over the pages, while the app is in front. */
export default function FlowLayer() {
  const configs = useAppState((state) => state.app_theme_configs);
  const { width, height } = useWindowDimensions();
  const topInset = useTopInset();
  // Android may not count the status bar as a part of the window.
  const window = { width, height: info.os === 'android' ? height + topInset : height };
  const [isActive, setActive] = useState(appState.current() === 'active');
  useEffect(() => appState.listen((activity) => setActive(activity === 'active')), []);
  const wantsRest = useReducedMotion();
  if (!isActive || wantsRest) return null;

  return (
    <View aria-hidden style={styles.layer}>
      {spritesOf(configs, Math.min(width, partOfWidth(1))).map((sprite, index) => (
        <Falling key={index} sprite={sprite} window={window} />
      ))}
    </View>
  );
}

type FallingProps = { sprite: Sprite; window: { width: number; height: number } };

/**
 * One falling sprite, moved off the script thread. Its way changes only when the app comes back to
 * the foreground.
 */
function Falling({ sprite, window }: FallingProps) {
  const [falling] = useState(() => wayDown(fallOf(sprite, window)));
  const { source, width, height } = sprite;
  return (
    <Animated.View style={[{ position: 'absolute', width, height }, falling]}>
      <Animated.View style={turning}>
        <Image source={source} resizeMode="contain" style={{ width, height }} />
      </Animated.View>
    </Animated.View>
  );
}

const endless = { animationIterationCount: 'infinite', animationTimingFunction: 'linear' } as const;

const turning = {
  ...endless,
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '359deg' }] },
  },
  animationDuration: TURN_MS,
} as const;

const at = ({ x, y }: Fall['from']) => ({ transform: [{ translateX: x }, { translateY: y }] });

const wayDown = ({ from, to, waits, roundMs }: Fall) => ({
  ...endless,
  animationName: { '0%': at(from), [`${100 * waits}%`]: at(from), '100%': at(to) },
  animationDuration: roundMs,
});

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    overflow: 'hidden',
    pointerEvents: 'none',
    // Half clear, so that words beneath can still be read.
    opacity: 0.5,
  },
});
