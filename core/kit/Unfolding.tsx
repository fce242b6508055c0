import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { space } from './theme';

const timing = { duration: 500 };

interface UnfoldingProps {
  isOpen: boolean;
  /** Draws the content: the whole of it, or only the beginning. */
  children: (isWhole: boolean) => ReactNode;
}

/** Long content of which only the beginning shows until it is unfolded in its place. */
export function Unfolding({ isOpen, children }: UnfoldingProps) {
  const [isFolded, setFolded] = useState(true);
  const foldedHeight = useRef(0);
  const height = useSharedValue<number | undefined>(undefined);
  const frame = useAnimatedStyle(() => ({ height: height.get() }));

  function follow({ nativeEvent }: LayoutChangeEvent) {
    const to = nativeEvent.layout.height;
    // A page that is covered by another one has no height.
    if (to === 0) return;
    if (isOpen) {
      setFolded(false);
      height.set(withTiming(to, timing));
    } else if (isFolded) {
      foldedHeight.current = to;
      height.set(to);
    }
  }

  const fold = useEffectEvent(() => {
    if (isFolded) return;
    height.set(
      withTiming(foldedHeight.current, timing, (hasArrived) => {
        if (hasArrived) scheduleOnRN(setFolded, true);
      }),
    );
  });
  useEffect(() => {
    if (!isOpen) fold();
  }, [isOpen]);

  return (
    <Animated.View style={[styles.frame, frame]}>
      <View onLayout={follow} style={styles.content}>
        {children(isOpen || !isFolded)}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Wider than its content, so that shadows at the sides aren't cut off.
  frame: { overflow: 'hidden', marginHorizontal: -space[16], paddingHorizontal: space[16] },
  content: { flexShrink: 0 },
});
