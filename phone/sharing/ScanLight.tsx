import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import light from '@/assets/pictures/scan-light.svg';
import { Image } from '@/core/kit/Image';
import { lightMs, lightPath } from './scanLightPath';

/** A light that goes down over the camera's picture again and again. */
export function ScanLight() {
  const { top, reach, size } = lightPath(useWindowDimensions());
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = Animated.timing(progress, {
      toValue: 1,
      duration: lightMs,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [progress]);
  const opacity = progress.interpolate({
    inputRange: [0, 1 / 6, 5 / 6, 1],
    outputRange: [0, 1, 1, 0],
  });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, reach] });
  return (
    <Animated.View
      style={{
        position: 'absolute',
        alignSelf: 'center',
        top,
        opacity,
        transform: [{ translateY }],
        pointerEvents: 'none',
      }}
    >
      <Image source={light} resizeMode="stretch" style={size} />
    </Animated.View>
  );
}
