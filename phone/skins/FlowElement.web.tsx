import { useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Image } from '@/core/kit/Image';
import type { FlowElementProps } from './FlowElement';
import { TURN_MS } from './falling';

const wantsRest = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The browser's compositor moves it: both properties need no work of the page. */
export function FlowElement({ sprite: { source, width, height }, fall }: FlowElementProps) {
  const view = useRef<ViewInstance>(null);

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!element) return;
    const start = `${fall.from.x}px ${fall.from.y}px`;
    const animations = [
      element.animate(
        [
          { translate: start },
          { translate: start, offset: fall.waits },
          { translate: `${fall.to.x}px ${fall.to.y}px` },
        ],
        { duration: fall.roundMs, iterations: Infinity },
      ),
      element.animate({ rotate: ['0deg', '359deg'] }, { duration: TURN_MS, iterations: Infinity }),
    ];
    return () => animations.forEach((animation) => animation.cancel());
  }, [fall]);

  if (wantsRest()) return null;
  return (
    <View ref={view} style={{ position: 'absolute', width, height }}>
      <Image source={source} resizeMode="contain" style={{ width, height }} />
    </View>
  );
}
