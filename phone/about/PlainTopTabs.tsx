import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { IconButton } from '@/core/kit/IconButton';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { colors, looks } from '@/core/kit/theme';
import { useOwnPage, useInnerPages } from '@/core/navigation';
import { InnerTabs } from '@/core/frame/InnerTabs';
import { useLanguage, useTexts, type Texts } from '@/core/state/language';

const texts = { back: ['返回', '返回', 'Back'] } satisfies Texts;

/** Pages of text under a bar of tabs, with the back button at the bar's left end. */
export function PlainTopTabs() {
  const { pages } = useInnerPages();
  const words = useTexts(texts);
  const close = useOwnPage().close;
  // English titles need the whole width of the bar.
  const isLong = useLanguage() === 'ENG';
  return (
    <SafeAreaWrapper edges={['top']}>
      <InnerTabs
        hideTabBarBottomLine
        tabBarItemsStyle={styles.items}
        tabBarItemStyle={[
          styles.item,
          { paddingHorizontal: scale(isLong ? 6 : pages.length > 2 ? 5 : 14) },
        ]}
        tabBarLabelStyle={isLong ? looks.note : looks.body}
        tabBarActiveLabelStyle={styles.activeLabel}
        tabBarInactiveLabelStyle={styles.otherLabel}
        tabBarIndicatorStyle={styles.indicator}
        leftButton={() => (
          <IconButton icon="back" label={words.back} onPress={close} style={styles.end} />
        )}
        rightButton={() => <View style={styles.end} />}
      />
    </SafeAreaWrapper>
  );
}

const isIos = info.os === 'ios';
const height = scale(isIos ? 38 : 37);

const styles = StyleSheet.create({
  items: { height, justifyContent: 'center' },
  item: { flex: 0, height },
  activeLabel: { color: colors.ink, fontWeight: '600' },
  otherLabel: { color: colors.inkFaint },
  indicator: { width: isIos ? 27 : 26, height: 2.2 },
  end: { width: scale(46), height },
});
