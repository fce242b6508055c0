import { Pressable, StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import type { AudioDramaRecord } from './records';

interface SeasonTabsProps {
  seasons: readonly AudioDramaRecord[];
  selected: number;
  onSelect: (index: number) => void;
}

/** Tabs on the upper edge of a season's card, which lies open under the selected one. */
export function SeasonTabs({ seasons, selected, onSelect }: SeasonTabsProps) {
  const language = useLanguage();
  return (
    <View role="tablist" style={styles.tabs}>
      {seasons.map((season, index) => {
        const isSelected = index === selected;
        return (
          <Pressable
            key={season.audio_drama_id}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(index)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <Text
              look="body"
              ink={isSelected ? 'ink' : 'faint'}
              numberOfLines={1}
              style={isSelected && styles.selectedText}
            >
              {localized(season, 'season_title', language)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const line = StyleSheet.hairlineWidth;
const sizes = given({ corners: 8 });

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', marginBottom: -line, zIndex: 1 },
  tab: {
    flexShrink: 1,
    minHeight: sized(TOUCH),
    justifyContent: 'center',
    paddingHorizontal: space[16],
    borderTopLeftRadius: sized(sizes.corners),
    borderTopRightRadius: sized(sizes.corners),
    borderWidth: line,
    borderBottomWidth: 0,
    borderColor: 'transparent',
  },
  selected: {
    backgroundColor: colors.paper,
    borderColor: colors.line,
    boxShadow: given('0 -3px 8px rgba(29,35,30,0.05)'),
  },
  selectedText: { fontWeight: 'bold' },
});
