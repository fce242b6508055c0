import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { useFrame } from '@/core/kit/page/frame';
import { ScrollView } from '@/core/kit/ScrollView';
import { space } from '@/core/kit/theme';
import type { ScrollAlong } from './useScrollAlong';

/** In windows narrower than this, everything is a little smaller. */
export const NARROW = given(360);

/** Greatest width of the conversation with the room at its sides. */
export const COLUMN = given(740);

interface ColumnProps {
  following: ScrollAlong;
  children: ReactNode;
  testID?: string;
}

/** What was said, one below the other. */
export const Column = ({ following, children, testID }: ColumnProps) => (
  <View style={styles.view}>
    <ScrollView
      {...following.scroller}
      testID={testID}
      // Who reads further up stays there when the oldest words go; browsers see to it themselves.
      maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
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
