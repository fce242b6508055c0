import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';
import { info } from '@/core/device/info';
import type { PageLoad } from '../page/load';
import { useRefresh } from '../page/useRefresh';
import { useTopInset } from '../safeArea';
import { ScrollView } from '../ScrollView';
import { sized } from '../sized';
import { NEIGHBOURS, type VerticalPagerProps } from './VerticalPager.types';

/** Pages as high as the window that the user swipes up and down; there may be very many. */
export function VerticalPager({
  count,
  index,
  onIndexChange,
  swipeEnabled = true,
  load,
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
    <>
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
            {Math.abs(page - index) <= NEIGHBOURS &&
              (page === 0 && load ? (
                <Pulled load={load}>{renderPage(0)}</Pulled>
              ) : (
                renderPage(page)
              ))}
          </View>
        ))}
      </PagerView>
      {info.os === 'ios' && swipeEnabled && <View collapsable={false} style={styles.edge} />}
    </>
  );
}

function Pulled({ load, children }: { load: PageLoad; children: ReactNode }) {
  const { scrollProps, mark } = useRefresh(load, useTopInset());
  return (
    <View style={styles.pager}>
      <ScrollView {...scrollProps} contentContainerStyle={styles.pager}>
        {children}
      </ScrollView>
      {mark}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  // A swipe from the left edge leads back, and neither turns nor presses anything. What stands at
  // the page's head and foot can still be pressed.
  edge: { position: 'absolute', top: sized(100), bottom: sized(100), left: 0, width: sized(30) },
});
