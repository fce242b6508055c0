import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { createPagerTopTabNavigator } from '@/core/kit/tabs/createPagerTopTabNavigator';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { InnerPage, useInnerPages } from '@/core/navigation/InnerPage';
import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';
import { useLanguage, useTexts, type Texts } from '@/core/state/language';
import { BAR_HEIGHT } from './Scene';

const Tabs = createPagerTopTabNavigator();

const texts = {
  language: ['中文（简）', '中文（繁）', 'English '],
  chooseLanguage: ['选择语言', '選擇語言', 'Choose language'],
  share: ['分享 App', '分享 App', 'Share the app'],
} satisfies Texts;

/** Menus of the bar's buttons; their code is loaded at the first press. */
const menus = {
  language: () => import('./LanguageMenu'),
  share: () => import('@/phone/sharing/AppShareMenu'),
};

/** The home picture and the Tolvane's page as tabs, with buttons for the language and sharing. */
export default function HomeTopTabs() {
  const { pages } = useInnerPages();
  const isEnglish = useLanguage() === 'ENG';
  return (
    <SafeAreaWrapper edges={['top']} style={styles.page}>
      <Tabs.Navigator
        lazy
        swipeEnabled
        tabBarFade
        hideTabBarBottomLine
        tabBarStyle={styles.bar}
        tabBarItemsStyle={isEnglish ? styles.wideItems : styles.items}
        tabBarItemStyle={isEnglish ? styles.wideItem : styles.item}
        tabBarLabelStyle={styles.label}
        tabBarActiveLabelStyle={styles.activeLabel}
        tabBarIndicatorStyle={styles.indicator}
        rightButton={() => <Actions />}
      >
        {pages.map(({ name, title }) => (
          <Tabs.Screen key={name} name={name} component={InnerPage} options={{ title }} />
        ))}
      </Tabs.Navigator>
    </SafeAreaWrapper>
  );
}

function Actions() {
  const [open, setOpen] = useState<keyof typeof menus>();
  const { component: Menu } = useLazy(open && menus[open]);
  const showsLanguage = useAppState((state) => state.home_page_show_language_setting);
  const language = useAppState((state) => state.current_language);
  const words = useTexts(texts);

  return (
    <View style={styles.actions}>
      {showsLanguage && (
        <Pressable
          role="button"
          aria-label={words.chooseLanguage}
          aria-expanded={open === 'language'}
          hitSlop={8}
          onPress={() => setOpen('language')}
          style={({ pressed }) => [styles.language, pressed && styles.pressed]}
        >
          <Text look="note" ink="soft">
            {language && words.language}
          </Text>
          <Icon name="down" size={scale(14)} color={colors.inkSoft} strokeWidth={2} />
        </Pressable>
      )}
      <Pressable
        role="button"
        aria-label={words.share}
        aria-expanded={open === 'share'}
        hitSlop={8}
        onPress={() => setOpen('share')}
        style={({ pressed }) => [styles.share, pressed && styles.pressed]}
      >
        <Icon name="share" size={scale(19)} color={colors.inkFaint} />
      </Pressable>
      {Menu && <Menu onClose={() => setOpen(undefined)} />}
    </View>
  );
}

const isIos = info.os === 'ios';
const activeSize = given({ fontSize: scale(isIos ? 17 : 16.2) });

const styles = StyleSheet.create({
  page: { backgroundColor: colors.paper },
  bar: { backgroundColor: colors.paper, height: BAR_HEIGHT },
  items: { flex: 1, marginLeft: scale(isIos ? 15.5 : 16.7) },
  wideItems: { flex: 1, marginLeft: scale(10) },
  item: { flex: 0, width: scale(isIos ? 53 : 50), height: scale(38) },
  wideItem: { flex: 0, height: scale(38), paddingHorizontal: scale(10) },
  label: { ...given({ fontSize: scale(isIos ? 15.6 : 14.8) }), color: colors.ink },
  activeLabel: { ...activeSize, fontWeight: '600' },
  indicator: { width: scale(16), height: 2.2, backgroundColor: colors.leaf },
  actions: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
  pressed: { opacity: 0.5 },
  language: { flexDirection: 'row', alignItems: 'center', height: scale(36), gap: scale(2) },
  share: {
    height: scale(36),
    justifyContent: 'center',
    paddingLeft: scale(12),
    paddingRight: scale(16),
  },
});
