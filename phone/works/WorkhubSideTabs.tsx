import { StyleSheet } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { partOfWidth, scale } from '@/core/kit/scale';
import { createSideTabNavigator } from '@/core/kit/tabs/createSideTabNavigator';
import { Text } from '@/core/kit/Text';
import { colors, looks } from '@/core/kit/theme';
import { InnerPage, openRoute, useInnerPages } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useLanguage, useTexts, type Texts } from '@/core/state/language';
import { STAFF } from '@/core/state/records';
import { AppThemeWorkhubDecoration } from '@/phone/skins/AppTheme';

const Tabs = createSideTabNavigator();

const texts = { search: ['搜索', '搜索', 'Search'] } satisfies Texts;

/** The creation pages by kind. Staff also see those that wait for approval. */
export default function WorkhubSideTabs() {
  const { firstPage, pages } = useInnerPages();
  const isStaff = useAppState((state) => state.my_profile.identity === STAFF);
  const isEnglish = useLanguage() === 'ENG';
  const words = useTexts(texts);

  return (
    <SafeAreaWrapper edges={['bottom']}>
      <Pressable
        role="button"
        onPress={() => openRoute('WorkhubSearch')}
        style={({ pressed }) => [styles.search, pressed && styles.pressed]}
      >
        <Icon name="search" size={scale(16)} color={colors.inkFaint} />
        <Text look="body" ink="faint">
          {words.search}
        </Text>
      </Pressable>
      <Tabs.Navigator
        initialRouteName={firstPage}
        contentStyle={isEnglish && styles.englishContent}
        labelStyle={isEnglish && styles.englishLabel}
      >
        {pages
          .filter(({ name }) => isStaff || name !== 'Pending')
          .map(({ name, title }) => (
            <Tabs.Screen key={name} name={name} component={InnerPage} options={{ title }} />
          ))}
      </Tabs.Navigator>
      <AppThemeWorkhubDecoration />
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(7),
    height: scale(36),
    marginTop: scale(10),
    marginHorizontal: scale(16),
    paddingHorizontal: scale(13),
    borderRadius: scale(18),
    backgroundColor: colors.mist,
  },
  pressed: { opacity: 0.6 },
  englishContent: { flex: 7 },
  englishLabel: { ...looks.note, marginRight: partOfWidth(0.023) },
});
