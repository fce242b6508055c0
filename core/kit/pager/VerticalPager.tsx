import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';
import { NEIGHBOURS, type VerticalPagerProps } from './VerticalPager.types';

/** Pages of the window's height that the user swipes up and down, as many as there may be. */
export function VerticalPager({
  count,
  index,
  onIndexChange,
  swipeEnabled = true,
  renderPage,
}: VerticalPagerProps) {
  const pager = useRef<PagerView>(null);
  const selected = useRef(index);

  useEffect(() => {
    if (selected.current === index) return;
    selected.current = index;
    pager.current?.setPageWithoutAnimation(index);
  }, [index]);

  return (
    <PagerView
      ref={pager}
      style={styles.pager}
      orientation="vertical"
      initialPage={index}
      offscreenPageLimit={NEIGHBOURS}
      scrollEnabled={swipeEnabled}
      overdrag={false}
      onPageSelected={({ nativeEvent }) => {
        selected.current = nativeEvent.position;
      }}
      onPageScrollStateChanged={({ nativeEvent }) => {
        if (nativeEvent.pageScrollState === 'idle' && selected.current !== index)
          onIndexChange(selected.current);
      }}
    >
      {Array.from({ length: count }, (_, page) => (
        <View key={page} style={styles.pager} aria-hidden={page !== index}>
          {Math.abs(page - index) <= NEIGHBOURS && renderPage(page)}
        </View>
      ))}
    </PagerView>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
