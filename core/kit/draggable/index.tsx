import { useImperativeHandle } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { TAP_SLOP, type DraggableProps, type Offset } from './types';

export type * from './types';

/** A view that follows the finger, and can go by itself. It stays where it was left. */
export function Draggable({
  ref,
  label,
  disabled = false,
  onGrab,
  onDrag,
  onRelease,
  onTap,
  style,
  children,
}: DraggableProps) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue<Offset>({ x: 0, y: 0 });

  const grab = () => onGrab?.();
  const drag = (to: Offset) => onDrag?.(to);
  const release = () => onRelease?.();
  const tap = () => onTap?.({ x: x.get(), y: y.get() });

  useImperativeHandle(ref, () => ({
    glide(to, duration, onArrival) {
      const timing = { duration, easing: Easing.linear };
      x.set(withTiming(to.x, timing));
      y.set(
        withTiming(to.y, timing, (hasArrived) => {
          if (hasArrived && onArrival) scheduleOnRN(onArrival);
        }),
      );
    },
    goHome(duration = 0) {
      const timing = { duration, easing: Easing.out(Easing.quad) };
      x.set(withTiming(0, timing));
      y.set(withTiming(0, timing));
    },
  }));

  const dragging = Gesture.Pan()
    .minDistance(TAP_SLOP)
    .onBegin(() => {
      start.set({ x: x.get(), y: y.get() });
      x.set(x.get());
      y.set(y.get());
      scheduleOnRN(grab);
    })
    .onUpdate(({ translationX, translationY }) => {
      const from = start.get();
      const to = { x: from.x + translationX, y: from.y + translationY };
      x.set(to.x);
      y.set(to.y);
      scheduleOnRN(drag, to);
    })
    .onFinalize(() => scheduleOnRN(release));
  const tapping = Gesture.Tap()
    .maxDuration(60_000)
    .maxDistance(TAP_SLOP)
    .onEnd(() => scheduleOnRN(tap));

  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(dragging, tapping)}>
      <Animated.View
        accessible={!disabled}
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={tap}
        style={[style, { pointerEvents: disabled ? 'none' : 'auto' }, moved]}
      >
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
