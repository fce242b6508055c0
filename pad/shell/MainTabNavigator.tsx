import { createNavigatorFactory, type TypedNavigator } from '@react-navigation/native';
import { lazy, Suspense, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/core/kit/images';
import { LiquidGlassTopTabBar } from '@/core/kit/glass/LiquidGlassTopTabBar';
import {
  getLiquidGlassTabBarHeight,
  LIQUID_GLASS_TAB_BAR_V_PADDING,
} from '@/core/kit/glass/tabBarRules';
import { TopTabBarInsetContext } from '@/core/kit/glass/TopTabBarInset';
import { Pager } from '@/core/kit/pager';
import { useTopInset } from '@/core/kit/safeArea';
import { useTabRouter, type TabRouterProps, type TabTypeBag } from '@/core/kit/tabs/useTabRouter';

export interface MainTabOptions {
  title?: string;
  tabBarIcon?: ImageSource;
  tabBarFocusIcon?: ImageSource;
  tabBarStyle?: ViewStyle;
}

interface MainTabProps extends TabRouterProps<MainTabOptions> {
  screenOptions?: MainTabOptions;
  /** Draws a section only from its first visit on. */
  lazy?: boolean;
  sideBarWidth?: number;
  tabBarLayout?: 'side' | 'top';
  tabBarLeftPart?: ReactNode;
  tabBarRightPart?: ReactNode;
  /** Takes the place of the titles. */
  tabBarCenterPart?: ReactNode;
  tabBarLeftPartWrapped?: boolean;
  tabBarBackgroundColor?: string;
  swipeEnabled?: boolean;
  onTabIndexChange?: (index: number, name: string) => void;
}

const SideTabLayout = lazy(() => import('./SideTabLayout'));

/** The tablet's sections: side by side under a floating bar, or behind a bar at the side. */
function MainTabNavigator({
  lazy: isLazy = true,
  sideBarWidth = 100,
  tabBarLayout = 'side',
  tabBarLeftPart,
  tabBarRightPart,
  tabBarCenterPart,
  tabBarLeftPartWrapped = true,
  tabBarBackgroundColor = 'transparent',
  swipeEnabled = true,
  onTabIndexChange,
  ...router
}: MainTabProps) {
  const { state, descriptors, render, focus } = useTabRouter<MainTabOptions>(router);
  const topInset = useTopInset();
  const { index, routes } = state;
  const name = routes[index]?.name ?? '';

  const [visited, setVisited] = useState<readonly number[]>([]);
  if (!visited.includes(index)) setVisited([...visited, index]);

  const tell = useEffectEvent(() => onTabIndexChange?.(index, name));
  useEffect(() => tell(), [index, name]);

  const tabs = routes.map(({ key, name: route }, position) => ({
    key,
    name: route,
    options: descriptors[key]?.options ?? {},
    page:
      !isLazy || position === index || visited.includes(position)
        ? descriptors[key]?.render()
        : undefined,
  }));
  const { tabBarStyle } = router.screenOptions ?? {};

  if (tabBarLayout === 'side') {
    return render(
      <Suspense>
        <SideTabLayout
          tabs={tabs}
          focusedIndex={index}
          onPress={focus}
          width={sideBarWidth}
          style={tabBarStyle}
        />
      </Suspense>,
    );
  }

  return render(
    <TopTabBarInsetContext value={getLiquidGlassTabBarHeight(topInset)}>
      <View style={styles.pages}>
        <Pager index={index} onIndexChange={focus} swipeEnabled={swipeEnabled}>
          {tabs.map(({ key, page }) => (
            <View key={key} style={styles.page}>
              {page}
            </View>
          ))}
        </Pager>
        <View style={styles.bar}>
          <LiquidGlassTopTabBar
            routes={routes}
            descriptors={descriptors}
            activeIndex={index}
            onTabPress={focus}
            leftPart={tabBarLeftPart}
            rightPart={tabBarRightPart}
            centerPart={tabBarCenterPart}
            wrapLeftInGlass={tabBarLeftPartWrapped}
            backgroundColor={tabBarBackgroundColor}
            paddingTop={topInset + LIQUID_GLASS_TAB_BAR_V_PADDING}
            hidden={tabBarStyle?.display === 'none'}
          />
        </View>
      </View>
    </TopTabBarInsetContext>,
  );
}

export const createMainTabNavigator: () => TypedNavigator<
  TabTypeBag<MainTabOptions, MainTabProps>
> = createNavigatorFactory(MainTabNavigator);

const styles = StyleSheet.create({
  pages: { flex: 1, backgroundColor: 'white' },
  page: { flex: 1, backgroundColor: 'white' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10, pointerEvents: 'box-none' },
});
