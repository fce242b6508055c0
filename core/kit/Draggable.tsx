import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DraggablePressable } from './touchables';

/** How far a view is from where it is laid out. */
export interface Offset {
  x: number;
  y: number;
}

export interface DraggableHandle {
  /**
   * Moves there at an even speed. `onArrival` isn't called when a finger takes the view on the way.
   */
  glide(to: Offset, ms: number, onArrival?: () => void): void;
  /** Moves back to its place, fast at first and then gently; at once without `ms`. */
  goHome(ms?: number): void;
}

interface DraggableProps {
  ref?: Ref<DraggableHandle>;
  /** The view's name for screen readers, to whom it is a button. */
  label: string;
  /** Lets touches through to what lies beneath. */
  disabled?: boolean;
  onGrab?: () => void;
  /** Called at every movement of the finger. */
  onDrag?: (offset: Offset) => void;
  onRelease?: () => void;
  /** Called when the finger leaves without having moved the view. */
  onTap?: (offset: Offset) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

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
  /** Distance from the finger to the view's offset, set when the finger comes down. */
  const grip = useSharedValue<Offset>({ x: 0, y: 0 });

  const grab = () => onGrab?.();
  const drag = (to: Offset) => onDrag?.(to);
  const release = () => onRelease?.();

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

  const dragging = usePanGesture({
    minDistance: 6,
    onBegin({ absoluteX, absoluteY }) {
      grip.set({ x: x.get() - absoluteX, y: y.get() - absoluteY });
      x.set(x.get());
      y.set(y.get());
      scheduleOnRN(grab);
    },
    onUpdate({ absoluteX, absoluteY }) {
      const to = { x: grip.get().x + absoluteX, y: grip.get().y + absoluteY };
      x.set(to.x);
      y.set(to.y);
      scheduleOnRN(drag, to);
    },
    onFinalize() {
      scheduleOnRN(release);
    },
  });

  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));

  return (
    <GestureDetector gesture={dragging}>
      <Animated.View style={[style, { pointerEvents: disabled ? 'none' : 'auto' }, moved]}>
        <DraggablePressable
          aria-label={label}
          aria-hidden={disabled}
          tabIndex={disabled ? -1 : 0}
          onPress={() => !disabled && onTap?.({ x: x.get(), y: y.get() })}
        >
          {children}
        </DraggablePressable>
      </Animated.View>
    </GestureDetector>
  );
}
