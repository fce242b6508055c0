import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { listen } from '@/core/events';
import { LiquidGlassFill } from '@/core/kit/glass/LiquidGlassFill';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset } from '@/core/kit/safeArea';
import { BOTTOM_TAB_HEIGHT } from '@/core/kit/scale';
import { useTabPress } from '@/core/kit/tabs/useTabPress';
import { Text } from '@/core/kit/Text';
import { createTabs, type TabsBarProps } from '@/core/frame/createTabs';
import { getRouteTable } from '@/core/navigation/open';
import { sectionHistory } from '@/core/navigation/sectionHistory';
import { TabStack } from '@/core/frame/TableStack';
import { useTabs } from '@/core/frame/useTabs';
import { useLazy } from '@/core/navigation/useLazy';
import { useTexts } from '@/core/state/language';
import { firstPicture } from '@/shared/startup/firstPicture';
import { tabIcons, tabLabels, type TabName } from './bottomTabItems';
import { tabStyles } from './bottomTabStyles';
import type { NightTabsProps } from './NightTabs';

const Tabs = createTabs();

/** Loads the mini player after the first page, so that the page needn't wait for it. */
const loadMiniPlayer = async () => {
  await firstPicture;
  return import('@/phone/playback/BottomBar');
};

const loadNight = async () => {
  await firstPicture;
  return import('./NightTabs');
};

/** The five stacks of the app, with the mini player above their bar. */
export default function BottomTabs() {
  const [isBarShown, setBarShown] = useState(true);
  const { router } = useTabs(tabHistory);
  const { component: MiniPlayer } = useLazy<{ isShown: boolean }>(loadMiniPlayer);
  useEffect(() => listen('BottomBarDisplay', ({ display }) => setBarShown(display)), []);

  return (
    <View style={styles.fill}>
      <Tabs.Navigator {...router} bar={(props) => (isBarShown ? <Bar {...props} /> : null)}>
        {Object.keys(getRouteTable().tabs).map((tab) => (
          <Tabs.Screen key={tab} name={tab} component={TabStack} />
        ))}
      </Tabs.Navigator>
      {MiniPlayer && <MiniPlayer isShown={isBarShown} />}
    </View>
  );
}

function Bar({ tabs, focusedIndex, onPress }: TabsBarProps) {
  const bottomInset = useBottomInset();
  const labels = useTexts(tabLabels);
  const { litIndex, pressesOf } = useTabPress(focusedIndex, onPress);
  const { component: Night } = useLazy<NightTabsProps>(loadNight);
  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        { height: BOTTOM_TAB_HEIGHT + bottomInset, paddingBottom: bottomInset },
        isOverPages && styles.overPages,
      ]}
    >
      <LiquidGlassFill variant="bar" />
      <View style={tabStyles.items}>
        {(tabs as TabName[]).map((tab, index) => (
          <Item
            key={tab}
            tab={tab}
            label={labels[tab]}
            isFocused={index === litIndex}
            presses={pressesOf(index)}
          />
        ))}
      </View>
      {Night && <Night tabs={tabs as TabName[]} litIndex={litIndex} />}
    </View>
  );
}

interface ItemProps {
  tab: TabName;
  label: string;
  isFocused: boolean;
  presses: ReturnType<ReturnType<typeof useTabPress>['pressesOf']>;
}

function Item({ tab, label, isFocused, presses }: ItemProps) {
  const [plain, lit] = tabIcons[tab];
  return (
    <Pressable role="tab" aria-selected={isFocused} {...presses} style={tabStyles.item}>
      {({ pressed }) => (
        <>
          <Motion to={{ scale: pressed ? 0.9 : 1 }} ms={140} style={tabStyles.icon}>
            <Motion to={{ opacity: isFocused ? 0 : 1 }} ms={180} style={StyleSheet.absoluteFill}>
              <Image source={plain} style={tabStyles.picture} />
            </Motion>
            <Motion
              to={{ opacity: isFocused ? 1 : 0, scale: isFocused ? 1 : 0.82 }}
              ms={180}
              style={StyleSheet.absoluteFill}
            >
              <Image source={lit} style={tabStyles.picture} />
            </Motion>
          </Motion>
          <Text numberOfLines={1} style={[tabStyles.label, isFocused && tabStyles.focusedLabel]}>
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}

/** On devices the back button leads from any tab to the first one; browsers retrace every step. */
const tabHistory = sectionHistory === 'none' ? 'firstRoute' : sectionHistory;

/** On iOS the pages go on behind the glass bar; on Android they end above it. */
const isOverPages = info.os === 'ios';

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { alignItems: 'center' },
  overPages: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
