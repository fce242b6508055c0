import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appState } from '@/core/device/appState';
import { info } from '@/core/device/info';
import { useTopInset } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
import { useAppState } from '@/core/state';
import { fallOf, spritesOf, type Sprite } from './falling';
import { FlowElement } from './FlowElement';

/** Lets the applied skin's sprites fall over the pages, for as long as somebody can see them. */
export default function FlowLayer() {
  const configs = useAppState((state) => state.app_theme_configs);
  const { width, height } = useWindowDimensions();
  const topInset = useTopInset();
  // Android may leave the status bar out of the window.
  const window = { width, height: info.os === 'android' ? height + topInset : height };
  const [isActive, setActive] = useState(appState.current() === 'active');
  useEffect(() => appState.listen((activity) => setActive(activity === 'active')), []);
  if (!isActive) return null;

  return (
    <View aria-hidden style={styles.layer}>
      {spritesOf(configs, Math.min(width, partOfWidth(1))).map((sprite, index) => (
        <Falling key={index} sprite={sprite} window={window} />
      ))}
    </View>
  );
}

type FallingProps = { sprite: Sprite; window: { width: number; height: number } };

/** Keeps its way until the app comes back to the foreground. */
function Falling({ sprite, window }: FallingProps) {
  const [fall] = useState(() => fallOf(sprite, window));
  return <FlowElement sprite={sprite} fall={fall} />;
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    overflow: 'hidden',
    pointerEvents: 'none',
    // Words that something falls over can be read on.
    opacity: 0.5,
  },
});
