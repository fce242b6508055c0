import { createNavigatorFactory, type TypedNavigator } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pager, usePagerPosition } from '../pager';
import { TopTabBar, type TopTabBarStyles, type TopTabOptions } from './TopTabBar';
import { TopTabBarFadeContext } from './topTabBarFade';
import { useTabRouter, type TabRouterProps, type TabTypeBag } from './useTabRouter';

type PagerTopTabNavigatorProps = TabRouterProps<TopTabOptions> &
  TopTabBarStyles & {
    tabBarShown?: boolean;
    /** Lays the bar over the pages; see `useTopTabBarFade`. */
    tabBarFade?: boolean;
    /** Draws a page only from its first visit on. */
    lazy?: boolean;
    swipeEnabled?: boolean;
  };

/** Tabs above pages that the user swipes through. Pages stay as they were left. */
function TabNavigator({
  initialRouteName,
  backBehavior,
  children,
  screenOptions,
  screenListeners,
  tabBarShown = true,
  tabBarFade = false,
  lazy = false,
  swipeEnabled = true,
  ...bar
}: PagerTopTabNavigatorProps) {
  const { state, descriptors, render, focus, visited } = useTabRouter({
    initialRouteName,
    backBehavior,
    children,
    screenOptions,
    screenListeners,
  });
  const position = usePagerPosition(state.index);
  const [barHeight, setBarHeight] = useState(() => expectedHeight(bar));

  return render(
    <View style={styles.navigator}>
      {tabBarShown && (
        <TopTabBar
          {...bar}
          routes={state.routes}
          focusedIndex={state.index}
          optionsOf={(key) => descriptors[key]?.options ?? {}}
          position={position}
          onTabPress={focus}
          fades={tabBarFade}
          onHeightChange={setBarHeight}
        />
      )}
      <TopTabBarFadeContext value={{ enabled: tabBarShown && tabBarFade, height: barHeight }}>
        <Pager
          index={state.index}
          onIndexChange={focus}
          position={position}
          swipeEnabled={swipeEnabled}
        >
          {state.routes.map(({ key }) => (
            <View key={key} style={styles.page}>
              {(!lazy || visited.includes(key)) && descriptors[key]?.render()}
            </View>
          ))}
        </Pager>
      </TopTabBarFadeContext>
    </View>,
  );
}

/** The bar's height until it has been measured, so that pages needn't move. */
function expectedHeight({ tabBarStyle, tabBarItemsStyle, tabBarItemStyle }: TopTabBarStyles) {
  const heights = [tabBarStyle, tabBarItemsStyle, tabBarItemStyle].map(
    (style) => StyleSheet.flatten(style)?.height,
  );
  return heights.find((height) => typeof height === 'number') ?? 34;
}

export const createPagerTopTabNavigator: () => TypedNavigator<
  TabTypeBag<TopTabOptions, PagerTopTabNavigatorProps>
> = createNavigatorFactory(TabNavigator);

const styles = StyleSheet.create({ navigator: { flex: 1 }, page: { flex: 1 } });
