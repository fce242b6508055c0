import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAboveMiniPlayerOffset, useBottomInset } from '../safeArea';
import { sized } from '../sized';
import { colors, space } from '../theme';
import { FootRoomContext } from './frame';

export const FOOT_BAR_HEIGHT = sized(60);

/** Makes room for a `FootBar` below the content of a `Page` or `ListPage`. */
export const WithFootBar = ({ bar, children }: { bar: ReactNode; children: ReactNode }) => (
  <View style={styles.page}>
    <FootRoomContext value={FOOT_BAR_HEIGHT}>{children}</FootRoomContext>
    {bar}
  </View>
);

interface FootBarProps {
  children: ReactNode;
  /** For pages over which the player's bar doesn't lie. */
  isAtEdge?: boolean;
}

/**
 * A bar at the foot of a page that scrolls beneath it, such as one with the sum and the way to pay.
 */
export function FootBar({ children, isAtEdge = false }: FootBarProps) {
  const abovePlayer = useAboveMiniPlayerOffset();
  const inset = useBottomInset();
  return (
    <View style={[styles.bar, isAtEdge ? { paddingBottom: inset } : { bottom: abovePlayer }]}>
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: colors.paper,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  column: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    width: '100%',
    maxWidth: 680 + 2 * space.edge,
    minHeight: FOOT_BAR_HEIGHT,
    alignSelf: 'center',
    paddingHorizontal: space.edge,
  },
});
