/*
 * Frames a set of tabs inside the top safe area, with the labels centred between an empty spacer
 * and a close button. Swiping between tabs starts out enabled; an event can switch it off and on
 * again, and its value goes through local state down to the tabs. The button closes the page
 * through the page's own navigation handle.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listen } from '@/core/events';
import { IconButton } from '@/core/kit/IconButton';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { colors, looks } from '@/core/kit/theme';
import { useOwnPage } from '@/core/navigation';
import { InnerTabs } from '@/core/frame/InnerTabs';
import { useTexts, type Texts } from '@/core/state/language';

const texts = { close: ['关闭', '關閉', 'Close'] } satisfies Texts;

/** The composition tool, and the pieces composed with it. */
export default function ZivraMuseTabs() {
  const words = useTexts(texts);
  const close = useOwnPage().close;
  // Off while the finger swipes a row, or the tabs would turn too.
  const [swipeEnabled, setSwipeEnabled] = useState(true);
  // The arrow hands back what listen returns, so React runs it as the cleanup on unmount; the
  // empty list means one subscription per mount.
  useEffect(
    () => listen('onSetZivraMuseTopTabs', (event) => setSwipeEnabled(event.swipeEnabled)),
    [],
  );

  return (
    <SafeAreaWrapper edges={['top']}>
      <InnerTabs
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
          <IconButton
            icon="close"
            size={20}
            label={words.close}
            onPress={close}
            style={styles.end}
          />
        )}
      />
    </SafeAreaWrapper>
  );
}

/**
 * The spacer and the close button share one width, which keeps the centred labels in the middle of
 * the bar.
 */
const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  items: { justifyContent: 'center' },
  item: { flex: 0, height: scale(44) },
  label: { ...looks.body, color: colors.inkSoft, marginHorizontal: scale(10) },
  activeLabel: { fontWeight: 'bold', color: colors.ink },
  indicator: { width: scale(24) },
  end: { width: scale(46), height: scale(44) },
});
