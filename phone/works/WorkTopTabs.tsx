import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { info } from '@/core/device/info';
import { IconButton } from '@/core/kit/IconButton';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { partOfWidth, scale } from '@/core/kit/scale';
import { colors, levels, looks } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { InnerTabs } from '@/core/frame/InnerTabs';
import { useTexts } from '@/core/state/language';
import { SearchOverlay } from './SearchOverlay';
import { texts } from '@/shared/search/texts';

/** Tracks and albums, with a search that opens over them. */
export default function WorkTopTabs() {
  const words = useTexts(texts);
  const [isSearching, setSearching] = useState(false);
  const [text, setText] = useState('');

  function close() {
    setSearching(false);
    setText('');
  }

  function search(searched: string) {
    const searchText = searched.trim();
    Keyboard.dismiss();
    setSearching(false);
    if (!searchText) return;
    openRoute('WorkSearch', { searchText });
    setText('');
  }

  return (
    <SafeAreaWrapper edges={['top']} style={levels.ground}>
      <InnerTabs
        lazy
        hideTabBarBottomLine
        tabBarItemsStyle={styles.items}
        tabBarItemStyle={styles.item}
        tabBarLabelStyle={styles.label}
        tabBarActiveLabelStyle={styles.activeLabel}
        tabBarInactiveLabelStyle={styles.otherLabel}
        tabBarIndicatorStyle={styles.indicator}
        rightButton={() => (
          <IconButton
            icon="search"
            size={20}
            label={words.search}
            onPress={() => setSearching(true)}
            style={styles.search}
          />
        )}
      />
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
  items: { height, justifyContent: 'center', marginLeft: endWidth },
  // Limits the width, so that the tabs aren't far apart in wide windows.
  item: { height, maxWidth: partOfWidth(0.26) },
  label: looks.body,
  activeLabel: { color: colors.ink, fontWeight: '600' },
  otherLabel: { color: colors.inkFaint },
  indicator: { width: scale(20), height: 2.2 },
  search: { width: endWidth, height },
});
