import { useRef, useState, type ComponentType } from 'react';
import {
  TouchableOpacity as PlatformTouchableOpacity,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

import { Motion } from './Motion';
import { Pressable } from './Pressable';
import { pointOf, type Point } from './press';
import { isClick, isPress, THUMB_LIMIT } from './stillFinger';
import { usePress, type Switch } from './usePress';

export function TouchableOpacity(props: TouchableOpacityProps & Switch) {
  return <PlatformTouchableOpacity {...props} onPress={usePress(props)} />;
}

type PressHandlers = {
  onPress?: ((event: GestureResponderEvent) => void) | null;
  onPressIn?: ((event: GestureResponderEvent) => void) | null;
};

/** Lets a press through only if the finger stayed in place, so that scrolling opens nothing. */
function useStillPress({ onPress, onPressIn }: PressHandlers, limit?: number) {
  const start = useRef<Point | null>(null);
  return {
    onPressIn(event: GestureResponderEvent) {
      start.current = pointOf(event);
      onPressIn?.(event);
    },
    onPress(event: GestureResponderEvent) {
      const wasStill = isPress(start.current, pointOf(event), isClick(event), limit);
      start.current = null;
      if (wasStill) onPress?.(event);
    },
  };
}

/** Gives a touchable the rule above and tells screen readers that it is a button. */
export function fixed<Props extends PressHandlers>(
  Touchable: ComponentType<Props>,
  limit?: number,
) {
  return function FixedTouchable(props: Props) {
    return <Touchable accessibilityRole="button" {...props} {...useStillPress(props, limit)} />;
  };
}

export const FixedPressable = fixed(Pressable);
/** For things that can also be dragged, or lie in a scene that can be. */
export const DraggablePressable = fixed(Pressable, THUMB_LIMIT);
export const FixedTouchableOpacity = fixed(TouchableOpacity);

type AnimatedProps = Omit<PressableProps, 'style'> & Switch & { style?: StyleProp<ViewStyle> };

/** A touchable that shrinks a little under the finger. */
export function PressableWithAnimated({ style, onPressIn, onPressOut, ...props }: AnimatedProps) {
  const [isDown, setIsDown] = useState(false);
  return (
    <Motion to={{ scale: isDown ? 0.91 : 1 }} ms={100} style={style}>
      <Pressable
        accessibilityRole="button"
        {...props}
        onPressIn={(event) => {
          setIsDown(true);
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          setIsDown(false);
          onPressOut?.(event);
        }}
      />
    </Motion>
  );
}

export const FixedPressableWithAnimated = fixed(PressableWithAnimated);
