import { StyleSheet, View } from 'react-native';
import { NightGlass } from '@/core/frame/NightGlass';
import { Image } from '@/core/kit/Image';
import { useBottomInset } from '@/core/kit/safeArea';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { tabLabels, type TabName } from './bottomTabItems';
import { tabStyles } from './bottomTabStyles';
import { nightTabIcons } from './nightTabIcons';

export interface NightTabsProps {
  tabs: readonly TabName[];
  litIndex: number;
}

/** Lies over the tab bar while a dark page shows. What is pressed is the bar below. */
export default function NightTabs({ tabs, litIndex }: NightTabsProps) {
  const labels = useTexts(tabLabels);
  return (
    <NightGlass>
      <View style={[tabStyles.items, styles.items, { marginBottom: useBottomInset() }]}>
        {tabs.map((tab, index) => {
          const isLit = index === litIndex;
          return (
            <View key={tab} style={tabStyles.item}>
              <View style={tabStyles.icon}>
                <Image source={nightTabIcons[tab][isLit ? 1 : 0]} style={tabStyles.picture} />
              </View>
              <Text numberOfLines={1} style={[tabStyles.label, isLit ? styles.lit : styles.label]}>
                {labels[tab]}
              </Text>
            </View>
          );
        })}
      </View>
    </NightGlass>
  );
}

const styles = StyleSheet.create({
  items: { alignSelf: 'center' },
  label: { color: colors.onNightSoft },
  lit: { color: colors.onNight },
});
