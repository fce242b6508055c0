import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import light from '@/assets/pictures/scan-light.svg';
import { Image } from '@/core/kit/Image';
import { lightMs, lightPath } from './scanLightPath';

/** The browser's own animation moves it. */
export function ScanLight() {
  const { top, reach, size } = lightPath(useWindowDimensions());
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    const at = (offset: number, opacity: number) => ({
      offset,
      opacity,
      transform: `translateY(${reach * offset}px)`,
    });
    const element = view.current as unknown as HTMLElement;
    const animation = element.animate([at(0, 0), at(1 / 6, 1), at(5 / 6, 1), at(1, 0)], {
      duration: lightMs,
      iterations: Infinity,
    });
    return () => animation.cancel();
  }, [reach]);
  return (
    <View ref={view} style={[styles.light, { top }]}>
      <Image source={light} resizeMode="stretch" style={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  light: { position: 'absolute', alignSelf: 'center', opacity: 0, pointerEvents: 'none' },
});
