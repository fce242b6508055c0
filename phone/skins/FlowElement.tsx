import { useState } from 'react';
import Animated from 'react-native-reanimated';
import { Image } from '@/core/kit/Image';
import { TURN_MS, type Fall, type Sprite } from './falling';

export interface FlowElementProps {
  sprite: Sprite;
  fall: Fall;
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

/** One sprite on its way down, moved by the platform's animation thread alone. */
export function FlowElement({ sprite: { source, width, height }, fall }: FlowElementProps) {
  const [falling] = useState(() => {
    const at = ({ x, y }: Fall['from']) => ({
      transform: [{ translateX: x }, { translateY: y }],
    });
    return {
      ...endless,
      animationName: {
        '0%': at(fall.from),
        [`${100 * fall.waits}%`]: at(fall.from),
        '100%': at(fall.to),
      },
      animationDuration: fall.roundMs,
    };
  });
  return (
    <Animated.View style={[{ position: 'absolute', width, height }, falling]}>
      <Animated.View style={turning}>
        <Image source={source} resizeMode="contain" style={{ width, height }} />
      </Animated.View>
    </Animated.View>
  );
}
