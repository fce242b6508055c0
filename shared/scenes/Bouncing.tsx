import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useReducedMotion } from '@/core/device/reducedMotion';
import { TOUCH } from '@/core/kit/theme';
import { DraggablePressable } from '@/core/kit/touchables';
import type { Jump } from './pieces';
import { unseen } from './unseen';

const usualJump: Jump = [
  [0.9, 1.05],
  [1.1, 0.9],
  [1, 1],
];
const STEP_MS = 100;

const pressed = { scale: 0.96, ms: 80 };
const release = { stiffness: 260, damping: 18, mass: 1 };

interface BouncingProps {
  label: string;
  /** Gives way to the finger, but doesn't jump. */
  isCalm?: boolean;
  jump?: Jump;
  onPress: () => void;
  /** Place and size in points. */
  place: Record<'left' | 'top' | 'width' | 'height', number>;
  isHidden?: boolean;
  children?: ReactNode;
}

/** Gives way under the finger, and jumps for joy at a tap. A scroll that ends on it does nothing. */
export function Bouncing({
  label,
  isCalm = false,
  jump = usualJump,
  onPress,
  place,
  isHidden = false,
  children,
}: BouncingProps) {
  const across = useSharedValue(1);
  const down = useSharedValue(1);
  const standsStill = useReducedMotion();
  const wasTapped = useRef(false);
  const shape = useAnimatedStyle(() => ({
    transform: [{ scaleX: across.get() }, { scaleY: down.get() }],
  }));

  const both = (move: (axis: 0 | 1) => number) => {
    if (standsStill) return;
    across.set(move(0));
    down.set(move(1));
  };
  const { left, top, width, height } = place;
  // Makes small things as easy to touch as all others.
  const beside = Math.max(0, (TOUCH - width) / 2);
  const above = Math.max(0, (TOUCH - height) / 2);
  const area = { left: left - beside, top: top - above };
  return (
    <Animated.View aria-hidden={isHidden} style={[styles.area, area, isHidden && unseen, shape]}>
      <DraggablePressable
        aria-label={label}
        style={{ paddingHorizontal: beside, paddingVertical: above }}
        onPressIn={() => {
          wasTapped.current = false;
          both(() => withTiming(pressed.scale, { duration: pressed.ms }));
        }}
        onPressOut={() => {
          if (!wasTapped.current) both(() => withSpring(1, release));
        }}
        onPress={() => {
          wasTapped.current = !isCalm;
          if (!isCalm)
            both((axis) =>
              withSequence(...jump.map((to) => withTiming(to[axis], { duration: STEP_MS }))),
            );
          onPress();
        }}
      >
        <View style={{ width, height }}>{children}</View>
      </DraggablePressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ area: { position: 'absolute' } });
