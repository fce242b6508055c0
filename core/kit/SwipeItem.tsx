import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { given } from './given';
import { usePanGesture } from './moving/usePanGesture';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { colors, levels } from './theme';

/** How far an open row has moved to the left, in points. */
const OPEN = 50;
/** A touch becomes a swipe when it has moved further than this, and more sideways than not. */
const SWIPE = 5;

/** Settles without swinging. */
const spring = { mass: 1, stiffness: 260, damping: 30 };

/** Where a finger has brought a row that began at some offset. */
export function dragged(from: number, by: number) {
  'worklet';
  return Math.min(0, Math.max(-OPEN, from + by));
}

/** Whether a row that is let go there opens. */
function opensAt(offset: number) {
  'worklet';
  return offset < -OPEN / 2;
}

interface SwipeItemProps {
  children: ReactNode;
  isOpen: boolean;
  /** Called when the listener has opened or closed the row. */
  onChange: (isOpen: boolean) => void;
  /** Called when a finger begins and ends to swipe, so that nothing else follows it meanwhile. */
  onSwiping?: (isSwiping: boolean) => void;
  /** Label of the button beneath the row, and what screen readers add to it. */
  action: string;
  hint: string;
  onAction: () => void;
}

/** A row that is swiped to the left to uncover a button which destroys it. */
export function SwipeItem({
  children,
  isOpen,
  onChange,
  onSwiping,
  action,
  hint,
  onAction,
}: SwipeItemProps) {
  const offset = useSharedValue(0);
  /** The row's offset when the finger came down. */
  const start = useSharedValue(0);
  useEffect(() => {
    offset.set(withSpring(isOpen ? -OPEN : 0, spring));
  }, [isOpen, offset]);

  const swiping = (isSwiping: boolean) => onSwiping?.(isSwiping);
  const settle = (opens: boolean) => onChange(opens);

  const swipe = usePanGesture({
    touchAction: 'pan-y',
    // A closed row leaves swipes to the right to the pages that it lies in.
    activeOffsetX: isOpen ? [-SWIPE, SWIPE] : -SWIPE,
    failOffsetY: [-SWIPE, SWIPE],
    onActivate() {
      start.set(offset.get());
      scheduleOnRN(swiping, true);
    },
    onUpdate({ translationX }) {
      offset.set(dragged(start.get(), translationX));
    },
    onDeactivate() {
      const opens = opensAt(offset.get());
      offset.set(withSpring(opens ? -OPEN : 0, spring));
      scheduleOnRN(settle, opens);
      scheduleOnRN(swiping, false);
    },
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <Animated.View>
      <Pressable
        role="button"
        aria-label={`${action} ${hint}`}
        // Those who come here by keys or a screen reader see what they are about to press.
        onFocus={() => onChange(true)}
        onPress={onAction}
        // A screen reader on iOS would touch the middle of this button, which the closed row covers.
        onAccessibilityTap={onAction}
        style={styles.action}
      >
        <Text look="note" ink="white" style={styles.label}>
          {action}
        </Text>
      </Pressable>
      <GestureDetector gesture={swipe} userSelect="auto">
        <Animated.View style={[styles.row, moved]}>{children}</Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const radius = given(14);

const styles = StyleSheet.create({
  action: {
    position: 'absolute',
    // A little smaller than the row, or its colour would shine through at the corners.
    top: 1,
    bottom: 1,
    right: 1,
    width: given(64),
    justifyContent: 'center',
    paddingLeft: given(64) - OPEN,
    borderTopRightRadius: radius,
    borderBottomRightRadius: radius,
    backgroundColor: colors.seal,
  },
  label: { textAlign: 'center' },
  row: { ...levels.card, borderRadius: radius },
});
