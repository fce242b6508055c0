import { useRef } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

/** So near to its end, a conversation follows what is said. */
const NEAR = 70;

/** Keeps the end of what was said in view, until the listener scrolls up. */
export function useScrollAlong(isEmpty: boolean) {
  const view = useRef<ScrollViewInstance>(null);
  const isFollowing = useRef(true);
  /** Last scroll position; NaN once the conversation has changed, as that moves the view too. */
  const offset = useRef(NaN);
  /** The scroll position at which a finger took hold, or NaN if the view wasn't following then. */
  const heldAt = useRef(NaN);
  const awaitsAnswer = useRef(false);
  const toEnd = () => {
    if (isFollowing.current && !isEmpty) view.current?.scrollToEnd({ animated: false });
  };
  const scroller = {
    ref: view,
    scrollEventThrottle: 16,
    onLayout: toEnd,
    onContentSizeChange() {
      offset.current = NaN;
      toEnd();
    },
    // The view stays where it is for as long as a finger holds it.
    onScrollBeginDrag: ({ nativeEvent }) => {
      heldAt.current = isFollowing.current ? nativeEvent.contentOffset.y : NaN;
      isFollowing.current = false;
    },
    // When somebody pulls beyond the end on Android, nothing scrolls, so `onScroll` never comes.
    onScrollEndDrag: ({ nativeEvent }) => {
      if (nativeEvent.contentOffset.y !== heldAt.current) return;
      isFollowing.current = true;
      toEnd();
    },
    onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      const { y } = contentOffset;
      const left = contentSize.height - y - layoutMeasurement.height;
      // What is said meanwhile also moves the end away. Only scrolling up means to stay, however
      // little it is.
      if (left <= 1) isFollowing.current = true;
      else if (y < offset.current) isFollowing.current = false;
      else if (y > offset.current && left <= NEAR) isFollowing.current = true;
      offset.current = y;
    },
  } satisfies ScrollViewProps & { ref: unknown };
  return {
    scroller,
    /** Goes to the end, for the listener has said something. */
    follow() {
      isFollowing.current = true;
      awaitsAnswer.current = true;
      toEnd();
    },
    /** Shows the answer to it from its first line, as it may be long; later it stays where it is. */
    reveal(top: number) {
      if (!isFollowing.current || !awaitsAnswer.current) return;
      isFollowing.current = false;
      awaitsAnswer.current = false;
      view.current?.scrollTo({ y: Math.max(0, top), animated: false });
    },
  };
}

export type ScrollAlong = ReturnType<typeof useScrollAlong>;
