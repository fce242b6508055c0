import { useEffect, useRef, useState } from 'react';
import { RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native';
import PagerView from 'react-native-pager-view';
import { info } from '@/core/device/info';
import { RefreshSpinner } from '../RefreshSpinner';
import { useTopInset } from '../safeArea';
import { sized } from '../sized';
import { usePages } from './usePages';
import { NEIGHBOURS, REFRESHES_AT, type VerticalPagerProps } from './VerticalPager.types';

const isIos = info.os === 'ios';

/** Pages as high as the window that the user swipes up and down; there may be very many. */
export function VerticalPager({
  count,
  index,
  onIndexChange,
  swipeEnabled = true,
  load,
  renderPage,
}: VerticalPagerProps) {
  const isMoving = useRef(false);
  // The pager tells its page and its rest in either order.
  const { pager, page, handlers } = usePages({
    index,
    onTurn: (next) => !isMoving.current && onIndexChange(next),
  });
  // An iPhone's pager starts anew with each page that is added, and would lose the finger's swipe.
  const [drawn, setDrawn] = useState(count);
  useEffect(() => {
    if (!isMoving.current) setDrawn(count);
  }, [count]);
  const rest = () => {
    isMoving.current = false;
    setDrawn(count);
    if (page.current !== index) onIndexChange(page.current);
  };

  /** How far an iPhone's first page is pulled down, in points. */
  const pull = useRef(0);
  const [pulled, setPulled] = useState(0);
  const { height } = useWindowDimensions();
  const top = useTopInset();
  const { refresh, isRefreshing = false } = load ?? {};
  const isPullable = refresh !== undefined && swipeEnabled && index === 0;

  const pages = (
    <PagerView
      ref={pager}
      style={styles.pager}
      orientation="vertical"
      initialPage={index}
      offscreenPageLimit={NEIGHBOURS}
      scrollEnabled={swipeEnabled}
      overdrag={isPullable}
      {...handlers}
      onPageScroll={({ nativeEvent: { position, offset } }) => {
        pull.current = Math.max(0, -(position + offset) * height);
        setPulled(pull.current);
      }}
      onPageScrollStateChanged={(event) => {
        handlers.onPageScrollStateChanged(event);
        const { pageScrollState } = event.nativeEvent;
        if (pageScrollState === 'idle') rest();
        else isMoving.current = true;
        const isReleased = pageScrollState === 'settling' && pull.current >= REFRESHES_AT;
        if (isReleased && !isRefreshing) void refresh?.();
      }}
    >
      {Array.from({ length: Math.min(drawn, count) }, (_, place) => (
        <View key={place} style={styles.pager} aria-hidden={place !== index}>
          {Math.abs(place - index) <= NEIGHBOURS && renderPage(place)}
        </View>
      ))}
    </PagerView>
  );
  if (!isIos) {
    return (
      <RefreshControl
        style={styles.pager}
        enabled={isPullable}
        refreshing={isRefreshing}
        onRefresh={() => void refresh?.()}
        progressViewOffset={top}
      >
        {pages}
      </RefreshControl>
    );
  }
  return (
    <>
      {pages}
      {refresh && <RefreshSpinner pulled={pulled} refreshing={isRefreshing} top={top} />}
      {swipeEnabled && <View collapsable={false} style={styles.edge} />}
    </>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  // A swipe from the left edge leads back, and neither turns nor presses anything. What stands at
  // the page's head and foot can still be pressed.
  edge: { position: 'absolute', top: sized(100), bottom: sized(100), left: 0, width: sized(30) },
});
