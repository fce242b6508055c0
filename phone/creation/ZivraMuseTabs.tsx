import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listen } from '@/core/events';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { createPagerTopTabNavigator } from '@/core/kit/tabs/createPagerTopTabNavigator';
import { InnerPage, useClosePage, useInnerPages } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import { BarButton } from '../BarButton';

const Tabs = createPagerTopTabNavigator();

const texts = { close: ['关闭', '關閉', 'Close'] } satisfies Texts;

/** The composition tool and what it composed. */
export default function ZivraMuseTabs() {
  const { pages } = useInnerPages();
  const words = useTexts(texts);
  const close = useClosePage();
  // A row that is being swiped needs the finger for itself.
  const [swipeEnabled, setSwipeEnabled] = useState(true);
  useEffect(
    () => listen('onSetZivraMuseTopTabs', (event) => setSwipeEnabled(event.swipeEnabled)),
    [],
  );

  return (
    <SafeAreaWrapper edges={['top']}>
      <Tabs.Navigator
        swipeEnabled={swipeEnabled}
        hideTabBarBottomLine
        tabBarStyle={styles.bar}
        tabBarItemsStyle={styles.items}
        tabBarItemStyle={styles.item}
        tabBarLabelStyle={styles.label}
        tabBarActiveLabelStyle={styles.activeLabel}
        tabBarIndicatorStyle={styles.indicator}
        leftButton={() => <View style={styles.end} />}
        rightButton={() => (
          <BarButton
            icon="close"
            size={20}
            label={words.close}
            onPress={close}
            style={styles.end}
          />
        )}
      >
        {pages.map(({ name, title }) => (
          <Tabs.Screen key={name} name={name} component={InnerPage} options={{ title }} />
        ))}
      </Tabs.Navigator>
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  items: { justifyContent: 'center' },
  item: { flex: 0, height: scale(44) },
  label: { fontSize: scale(15), color: '#555', marginHorizontal: scale(10) },
  activeLabel: { fontSize: scale(14.5), fontWeight: 'bold', color: 'black' },
  indicator: { width: scale(24) },
  end: { width: scale(46), height: scale(44) },
});
