import { Children } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView, { type PagerViewOnPageScrollEvent } from 'react-native-pager-view';
import Animated, {
  useAnimatedStyle,
  useEvent,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

import { placeBetween } from './place';
import type { PagerFollowerProps, PagerProps } from './types';
import { usePages } from './usePages';

export type PagerPosition = SharedValue<number>;

const AnimatedPagerView = Animated.createAnimatedComponent(PagerView);

/** Where the pages are while they move, for a `PagerFollower`. */
export function usePagerPosition(index: number): PagerPosition {
  return useSharedValue(index);
}

/** Pages side by side that the user swipes through. */
export function Pager({
  index,
  onIndexChange,
  position,
  swipeEnabled = true,
  children,
}: PagerProps<PagerPosition>) {
  const { pager, handlers } = usePages({ index, onTurn: onIndexChange, glides: true });

  const onPageScroll = useEvent<PagerViewOnPageScrollEvent>(
    (event) => {
      'worklet';
      position?.set(event.position + event.offset);
    },
    ['onPageScroll'],
  );

  return (
    <AnimatedPagerView
      ref={pager}
      style={styles.pager}
      initialPage={index}
      scrollEnabled={swipeEnabled}
      overdrag
      onPageScroll={onPageScroll}
      {...handlers}
    >
      {Children.map(children, (page, pageIndex) => (
        <View style={styles.page} aria-hidden={pageIndex !== index}>
          {page}
        </View>
      ))}
    </AnimatedPagerView>
  );
}

/** A mark that moves and stretches with the pages from one tab to the next. */
export function PagerFollower({
  position,
  places,
  style,
  children,
}: PagerFollowerProps<PagerPosition>) {
  const following = useAnimatedStyle(() => {
    const { x, width } = placeBetween(places, position.get());
    return { width, transform: [{ translateX: x }] };
  }, [places]);
  return <Animated.View style={[style, following]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ pager: { flex: 1 }, page: { flex: 1 } });
