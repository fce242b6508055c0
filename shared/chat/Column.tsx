import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { useFrame } from '@/core/kit/page/frame';
import { ScrollView } from '@/core/kit/ScrollView';
import { space } from '@/core/kit/theme';

/** Greatest width of the conversation with the room at its sides. */
export const COLUMN = given(740);

/** So near to its end, a conversation follows what is said. */
const NEAR = 70;

/** Keeps the end of what was said in view, until the listener scrolls up. */
export function useFollowing(isEmpty: boolean) {
  const view = useRef<ScrollViewInstance>(null);
  const isFollowing = useRef(true);
  const offset = useRef(0);
  const toEnd = () => {
    if (isFollowing.current && !isEmpty) view.current?.scrollToEnd({ animated: false });
  };
  const scroller = {
    ref: view,
    scrollEventThrottle: 32,
    onLayout: toEnd,
    onContentSizeChange: toEnd,
    onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      const { y } = contentOffset;
      // What is said meanwhile also moves the end away; only scrolling up means to stay.
      if (contentSize.height - y - layoutMeasurement.height <= NEAR) isFollowing.current = true;
      else if (y < offset.current) isFollowing.current = false;
      offset.current = y;
    },
  } satisfies ScrollViewProps & { ref: unknown };
  return {
    scroller,
    follow() {
      isFollowing.current = true;
      toEnd();
    },
    /** Shows a long answer from its first line. */
    reveal(top: number) {
      if (!isFollowing.current) return;
      isFollowing.current = false;
      view.current?.scrollTo({ y: Math.max(0, top - space[8]), animated: false });
    },
  };
}

export type Following = ReturnType<typeof useFollowing>;

interface ColumnProps {
  following: Following;
  children: ReactNode;
  testID?: string;
}

/** What was said, one below the other. */
export const Column = ({ following, children, testID }: ColumnProps) => (
  <View style={styles.view}>
    <ScrollView
      {...following.scroller}
      testID={testID}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.view}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
    <Edge isTop />
    <Edge />
  </View>
);

/** Words fade away before they reach what stands above and below the conversation. */
function Edge({ isTop = false }) {
  const { ground } = useFrame();
  const colors = [ground, `${ground}00`];
  const fade = verticalGradient(isTop ? colors : colors.toReversed(), [0, 1]);
  return <View style={[styles.edge, isTop ? styles.top : styles.foot, fade]} />;
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  edge: { position: 'absolute', left: 0, right: 0, height: space[16], pointerEvents: 'none' },
  top: { top: 0 },
  foot: { bottom: 0 },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: COLUMN,
    alignSelf: 'center',
    paddingHorizontal: space.edge,
    paddingTop: space[16],
    paddingBottom: space[24],
    gap: space[24],
  },
});
