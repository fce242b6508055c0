import { useRef, useState, type ComponentType } from 'react';
import {
  Pressable,
  TouchableHighlight,
  TouchableOpacity,
  TouchableWithoutFeedback,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Motion } from './Motion';
import { isClick, isPress, pointOf, type Point } from './pressRule';

type PressHandlers = {
  onPress?: ((event: GestureResponderEvent) => void) | null;
  onPressIn?: ((event: GestureResponderEvent) => void) | null;
};

/** Lets a press through only if the finger stayed in place, so that scrolling opens nothing. */
function useStillPress({ onPress, onPressIn }: PressHandlers) {
  const start = useRef<Point | null>(null);
  return {
    onPressIn(event: GestureResponderEvent) {
      start.current = pointOf(event);
      onPressIn?.(event);
    },
    onPress(event: GestureResponderEvent) {
      const wasStill = isPress(start.current, pointOf(event), isClick(event));
      start.current = null;
      if (wasStill) onPress?.(event);
    },
  };
}

/** Gives a touchable the rule above and tells screen readers that it is a button. */
function fixed<Props extends PressHandlers>(Touchable: ComponentType<Props>) {
  return function FixedTouchable(props: Props) {
    return <Touchable accessibilityRole="button" {...props} {...useStillPress(props)} />;
  };
}

export const FixedPressable = fixed(Pressable);
export const FixedTouchableHighlight = fixed(TouchableHighlight);
export const FixedTouchableOpacity = fixed(TouchableOpacity);
export const FixedTouchableWithoutFeedback = fixed(TouchableWithoutFeedback);

type AnimatedProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** A touchable that shrinks a little under the finger. */
export function FixedPressableWithAnimated({ style, onPressOut, ...props }: AnimatedProps) {
  const [isDown, setIsDown] = useState(false);
  const press = useStillPress({
    onPress: props.onPress,
    onPressIn(event) {
      setIsDown(true);
      props.onPressIn?.(event);
    },
  });
  return (
    <Motion to={{ scale: isDown ? 0.91 : 1 }} ms={100} style={style}>
      <Pressable
        accessibilityRole="button"
        {...props}
        {...press}
        onPressOut={(event) => {
          setIsDown(false);
          onPressOut?.(event);
        }}
      />
    </Motion>
  );
}
