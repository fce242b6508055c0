/*
 * A tab navigator that builds a tab's page on its first visit and then only hides it. The router
 * gives the routes and the focus; the component adds a list of visited keys, which decides what is
 * mounted. The bar comes from the caller and gets the names, the focused index and a way to change
 * it.
 */
import { createNavigatorFactory, type TypedNavigator } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTabRouter, type TabRouterProps, type TabTypeBag } from '@/core/kit/tabs/useTabRouter';

export interface TabsBarProps {
  /** Route names of the tabs, in order. */
  tabs: string[];
  /**
   * Counts from 0 within `tabs`, as does the index given to `onPress`.
   */
  focusedIndex: number;
  onPress: (index: number) => void;
}

type TabsProps = TabRouterProps<object> & {
  /** Drawn below the pages, or over their lower end when it positions itself there. */
  bar: (props: TabsBarProps) => ReactNode;
};

/** Tabs that are built when first shown and keep their pages afterwards. */
function TabsNavigator({ bar, ...router }: TabsProps) {
  const { state, descriptors, render, focus } = useTabRouter(router);
  const [visited, setVisited] = useState<readonly string[]>([]);
  const focusedKey = state.routes[state.index]!.key;
  // Set while drawing; the check stops it from repeating, as the key is in the list the next time.
  // Keys are only added.
  if (!visited.includes(focusedKey)) setVisited([...visited, focusedKey]);

  return render(
    <View style={styles.fill}>
      <View style={styles.fill}>
        {state.routes.map(({ key }) => {
          const isFocused = key === focusedKey;
          // With three tabs of which the first and third were opened, the second stays unbuilt.
          if (!isFocused && !visited.includes(key)) return null;
          // A visited tab stays mounted under `display: none`, so it keeps its state, and
          // `aria-hidden` keeps it from screen readers.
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
