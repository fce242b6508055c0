import { createNavigatorFactory, type TypedNavigator } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTabRouter, type TabRouterProps, type TabTypeBag } from '@/core/kit/tabs/useTabRouter';

export interface TabsBarProps {
  /** Route names of the tabs, in order. */
  tabs: string[];
  focusedIndex: number;
  onPress: (index: number) => void;
}

type TabsProps = TabRouterProps<object> & {
  /**
   * The tab bar. It stands below the pages, or over their lower end when it positions itself there.
   */
  bar: (props: TabsBarProps) => ReactNode;
};

/** Tabs that are built when first shown and keep their pages afterwards. */
function TabsNavigator({ bar, ...router }: TabsProps) {
  const { state, descriptors, render, focus, visited } = useTabRouter(router);

  return render(
    <View style={styles.fill}>
      <View style={styles.fill}>
        {state.routes.map(({ key }, index) => {
          const isFocused = index === state.index;
          if (!visited.includes(key)) return null;
          return (
            <View
              key={key}
              aria-hidden={!isFocused}
              style={[StyleSheet.absoluteFill, !isFocused && styles.hidden]}
            >
              {descriptors[key]?.render()}
            </View>
          );
        })}
      </View>
      {bar({
        tabs: state.routes.map((route) => route.name),
        focusedIndex: state.index,
        onPress: focus,
      })}
    </View>,
  );
}

export const createTabs: () => TypedNavigator<TabTypeBag<object, TabsProps>> =
  createNavigatorFactory(TabsNavigator);

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
