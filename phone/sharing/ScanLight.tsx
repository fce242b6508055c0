import { useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import light from '@/assets/pictures/scan-light.svg';
import { Image } from '@/core/kit/Image';
import { partOfWidth } from '@/core/kit/scale';

/**
 * Duration of one way down, in ms. The light appears at its beginning and disappears at its end.
 */
const ROUND_MS = 3000;
const FADE = 100 / 6;

/** A light that moves down over the camera's picture again and again. */
export function ScanLight() {
  const window = useWindowDimensions();
  const width = 0.9 * Math.min(window.width, partOfWidth(1));
  const at = (percent: number, opacity: number) => ({
    opacity,
    transform: [{ translateY: (window.height * 0.6 * percent) / 100 }],
  });
  return (
    <Animated.View
      style={{
        position: 'absolute',
        alignSelf: 'center',
        top: window.height * 0.2,
        pointerEvents: 'none',
        animationName: {
          '0%': at(0, 0),
          [`${FADE}%`]: at(FADE, 1),
          [`${100 - FADE}%`]: at(100 - FADE, 1),
          '100%': at(100, 0),
        },
        animationDuration: ROUND_MS,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
      }}
    >
      {/* Keeps the picture's proportions. */}
      <Image source={light} resizeMode="stretch" style={{ width, height: (width * 120) / 1149 }} />
    </Animated.View>
  );
}
