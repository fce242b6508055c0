import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { info } from '@/core/device/info';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { createPagerTopTabNavigator } from '@/core/kit/tabs/createPagerTopTabNavigator';
import { InnerPage, openRoute, useInnerPages } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { BarButton } from '../BarButton';
import { SearchOverlay } from './SearchOverlay';
import { texts } from './texts';

const Tabs = createPagerTopTabNavigator();

/** Tracks and albums, with a search that opens over them. */
export default function WorkTopTabs() {
  const { pages } = useInnerPages();
  const words = useTexts(texts);
  const [isSearching, setSearching] = useState(false);
  const [text, setText] = useState('');

  function close() {
    setSearching(false);
    setText('');
  }

  function search() {
    const searchText = text.trim();
    setSearching(false);
    if (!searchText) return;
    openRoute('WorkSearch', { searchText });
    setText('');
  }

  return (
    <SafeAreaWrapper edges={['top']}>
      <Tabs.Navigator
        lazy
        hideTabBarBottomLine
        tabBarItemsStyle={styles.items}
        tabBarItemStyle={styles.item}
        tabBarLabelStyle={styles.label}
        tabBarActiveLabelStyle={styles.activeLabel}
        tabBarInactiveLabelStyle={styles.otherLabel}
        tabBarIndicatorStyle={styles.indicator}
        rightButton={() => (
          <BarButton
            icon="search"
            size={20}
            label={words.search}
            onPress={() => setSearching(true)}
            style={styles.search}
          />
        )}
      >
        {pages.map(({ name, title }) => (
          <Tabs.Screen key={name} name={name} component={InnerPage} options={{ title }} />
        ))}
      </Tabs.Navigator>
      <SearchOverlay
        visible={isSearching}
        text={text}
        onChangeText={setText}
        onSearch={search}
        onClose={close}
      />
    </SafeAreaWrapper>
  );
}

const isIos = info.os === 'ios';
const height = scale(isIos ? 38 : 37);
const endWidth = scale(46);

const styles = StyleSheet.create({
  items: { height, marginLeft: endWidth },
  item: { height },
  label: { fontSize: scale(isIos ? 14.2 : 13.5) },
  activeLabel: { color: 'black', fontWeight: '600' },
  otherLabel: { color: 'rgba(0,0,0,0.38)' },
  indicator: { width: scale(20), height: 2.2 },
  search: { width: endWidth, height },
});
