import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { colors } from '@/core/kit/theme';

/** A list of works below the floating bar, which has the way back. */
export function CategoryShell({ children }: { children: ReactNode }) {
  return <View style={[styles.page, { paddingTop: useTopTabBarInset() }]}>{children}</View>;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.paper } });
