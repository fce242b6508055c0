import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appState } from '@/core/device/appState';
import { useAppState } from '@/core/state';
import { fallOf, spritesOf, type Sprite } from './falling';
import { FlowElement } from './FlowElement';

/** Lets the applied skin's sprites fall over the pages, for as long as somebody can see them. */
export default function FlowLayer() {
  const configs = useAppState((state) => state.app_theme_configs);
  const window = useWindowDimensions();
  const [isActive, setActive] = useState(appState.current() === 'active');
  useEffect(() => appState.listen((activity) => setActive(activity === 'active')), []);
  if (!isActive) return null;

  return (
    <View aria-hidden style={styles.layer}>
      {spritesOf(configs, window.width).map((sprite, index) => (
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
  layer: { ...StyleSheet.absoluteFill, zIndex: 10, overflow: 'hidden', pointerEvents: 'none' },
});
