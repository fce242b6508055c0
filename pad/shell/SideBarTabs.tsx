import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { back, openRoute } from '@/core/navigation';
import { useRouteTable } from '@/core/navigation/open';
import { sectionHistory } from '@/core/navigation/sectionHistory';
import { TabStack } from '@/core/frame/TableStack';
import { useTabs } from '@/core/frame/useTabs';
import { HidesTopBarContext } from '@/core/navigation/topBar';
import { useLazy } from '@/core/navigation/useLazy';
import { useRootState } from '@/core/navigation/useRootState';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { createMainTabNavigator } from './MainTabNavigator';
import { sectionTitles } from './texts';
import { hidesTopBar, resolveMainTopBarState, type MainTopBar } from './topBar';
import {
  MainTopBarBackPart,
  MainTopBarDiscoverEpigraph,
  MainTopBarRightPart,
  MainTopBarSearchPart,
  MainTopBarSettingsPart,
} from './topBarParts';
import { useBarDisplay } from './useBarDisplay';
import { NightBarContext, useBarLook } from './useBarLook';

const Tabs = createMainTabNavigator();

const loadLanguages = () => import('./MainTopBarLanguageDropdown');
const loadAboutUsTabs = () => import('@/pad/about/AboutUsMainTopTabs');

const sections = Object.keys(sectionTitles) as (keyof typeof sectionTitles)[];

/** The tablet's five sections under their floating bar. */
export function SideBarTabs() {
  const titles = useTexts(sectionTitles);
  const table = useRouteTable();
  const bar = resolveMainTopBarState(table, useRootState());
  const look = useBarLook(bar.hideTopTabBar);
  const { isAbove, router } = useTabs(sectionHistory);
  const isBarShown = useBarDisplay();
  const [isChoosing, setIsChoosing] = useState(false);
  const { component: Languages } = useLazy(isChoosing ? loadLanguages : undefined);
  const { component: AboutUsTabs } = useLazy(
    bar.showAboutUsCenterTabs ? loadAboutUsTabs : undefined,
  );
  const canChoose = useAppState((state) => state.home_page_show_language_setting);

  return (
    <NightBarContext value={look.isNight}>
      {isChoosing && Languages && <Languages onClose={() => setIsChoosing(false)} />}
      <Tabs.Navigator
        initialRouteName="Home"
        {...router}
        tabBarLayout="top"
        swipeEnabled={!isAbove}
        screenOptions={{
          tabBarStyle: { display: isBarShown && !bar.hideTopTabBar ? 'flex' : 'none' },
        }}
        tabBarBackgroundColor={look.color}
        tabBarLeftPart={leftPart(bar)}
        tabBarLeftPartWrapped={!bar.showDiscoverEpigraph}
        tabBarCenterPart={bar.showAboutUsCenterTabs && AboutUsTabs && <AboutUsTabs />}
        tabBarRightPart={
          canChoose && <MainTopBarRightPart onPress={() => setIsChoosing((wasOpen) => !wasOpen)} />
        }
      >
        {sections.map((name) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={Section}
            options={{ title: titles[name] }}
          />
        ))}
      </Tabs.Navigator>
    </NightBarContext>
  );
}

function Section() {
  const { name } = useRoute();
  const table = useRouteTable();
  return (
    <HidesTopBarContext value={(pages) => hidesTopBar(table, name, pages)}>
      <TabStack />
    </HidesTopBarContext>
  );
}

function leftPart(bar: MainTopBar) {
  if (bar.showBack) return <MainTopBarBackPart onPress={back} />;
  if (bar.showSettings) return <MainTopBarSettingsPart onPress={() => openRoute('Settings')} />;
  if (bar.showWorksSearch) return <MainTopBarSearchPart onPress={() => openRoute('WorkSearch')} />;
  return bar.showDiscoverEpigraph && <Epigraph />;
}

const Epigraph = () => (
  <MainTopBarDiscoverEpigraph language={useAppState((state) => state.current_language)} />
);
