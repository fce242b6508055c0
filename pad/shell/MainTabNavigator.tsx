import { createNavigatorFactory, type TypedNavigator } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { LiquidGlassTopTabBar } from '@/core/kit/glass/LiquidGlassTopTabBar';
import {
  getLiquidGlassTabBarHeight,
  LIQUID_GLASS_TAB_BAR_V_PADDING,
} from '@/core/kit/glass/tabBarRules';
import { TopTabBarInsetContext } from '@/core/kit/glass/TopTabBarInset';
import type { ImageSource } from '@/core/kit/images';
import { Motion } from '@/core/kit/Motion';
import { Pager } from '@/core/kit/pager';
import { useTopInset } from '@/core/kit/safeArea';
import { useTabRouter, type TabRouterProps, type TabTypeBag } from '@/core/kit/tabs/useTabRouter';
import { levels } from '@/core/kit/theme';
import { useLazy } from '@/core/navigation/useLazy';
import { NightBarContext } from './useBarLook';

export interface MainTabOptions {
  title?: string;
  tabBarIcon?: ImageSource;
  tabBarFocusIcon?: ImageSource;
  tabBarStyle?: ViewStyle;
}

interface MainTabProps extends TabRouterProps<MainTabOptions> {
  screenOptions?: MainTabOptions;
  /** Draws a section only when it is first visited. */
  lazy?: boolean;
  sideBarWidth?: number;
  tabBarLayout?: 'side' | 'top';
  tabBarLeftPart?: ReactNode;
  tabBarRightPart?: ReactNode;
  /** Something to show in the middle in place of the titles. */
  tabBarCenterPart?: ReactNode;
  tabBarLeftPartWrapped?: boolean;
  tabBarBackgroundColor?: string;
  swipeEnabled?: boolean;
  onTabIndexChange?: (index: number, name: string) => void;
}

const FADE_MS = 180;

const loadSideLayout = () => import('./SideTabLayout');

/** The tablet's sections: side by side under a floating bar, or behind a bar at the side. */
function MainTabNavigator({
  lazy = true,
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
  const { state, descriptors, render, focus, visited } = useTabRouter<MainTabOptions>(router);
  const topInset = useTopInset();
  const isNight = use(NightBarContext);
  const { component: SideTabLayout } = useLazy(
    tabBarLayout === 'side' ? loadSideLayout : undefined,
  );
  const { index, routes } = state;
  const name = routes[index]?.name ?? '';

  const tell = useEffectEvent(() => onTabIndexChange?.(index, name));
  useEffect(() => tell(), [index, name]);

  const tabs = routes.map(({ key, name: route }) => ({
    key,
    name: route,
    options: descriptors[key]?.options ?? {},
    page: !lazy || visited.includes(key) ? descriptors[key]?.render() : undefined,
  }));
  const { tabBarStyle } = router.screenOptions ?? {};
  const isBarHidden = tabBarStyle?.display === 'none';
  const isBarGone = useLater(isBarHidden, FADE_MS);

  if (tabBarLayout === 'side') {
    return render(
      SideTabLayout && (
        <SideTabLayout
          tabs={tabs}
          focusedIndex={index}
          onPress={focus}
          width={sideBarWidth}
          style={tabBarStyle}
        />
      ),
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
        <Motion
          to={{ opacity: isBarHidden ? 0 : 1 }}
          ms={FADE_MS}
          aria-hidden={isBarHidden}
          style={[styles.bar, isBarHidden && styles.untouchable]}
        >
          <LiquidGlassTopTabBar
            routes={routes}
            descriptors={descriptors}
            activeIndex={index}
            isNight={isNight}
            onTabPress={focus}
            leftPart={tabBarLeftPart}
            rightPart={tabBarRightPart}
            centerPart={tabBarCenterPart}
            wrapLeftInGlass={tabBarLeftPartWrapped}
            backgroundColor={tabBarBackgroundColor}
            paddingTop={topInset + LIQUID_GLASS_TAB_BAR_V_PADDING}
            hidden={isBarGone}
          />
        </Motion>
      </View>
    </TopTabBarInsetContext>,
  );
}

/** Follows `isSet`: it becomes true some time later, and false at once. */
function useLater(isSet: boolean, ms: number) {
  const [isLate, setIsLate] = useState(isSet);
  if (!isSet && isLate) setIsLate(false);
  useEffect(() => {
    if (!isSet) return;
    const timer = setTimeout(() => setIsLate(true), ms);
    return () => clearTimeout(timer);
  }, [isSet, ms]);
  return isLate;
}

export const createMainTabNavigator: () => TypedNavigator<
  TabTypeBag<MainTabOptions, MainTabProps>
> = createNavigatorFactory(MainTabNavigator);

const styles = StyleSheet.create({
  pages: { flex: 1, ...levels.ground },
  page: { flex: 1, ...levels.ground },
  untouchable: { pointerEvents: 'none' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10, pointerEvents: 'box-none' },
});
