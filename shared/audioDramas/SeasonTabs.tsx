import { StyleSheet } from 'react-native';
import { GestureScrollView } from '@/core/kit/GestureScrollView';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import type { AudioDramaRecord } from './records';

interface SeasonTabsProps {
  seasons: readonly AudioDramaRecord[];
  selected: number;
  onSelect: (index: number) => void;
}

/**
 * Tabs on the upper edge of a season's card, which lies open under the selected one. They stay
 * readable however many there are: those that have no room can be scrolled to.
 */
export function SeasonTabs({ seasons, selected, onSelect }: SeasonTabsProps) {
  const language = useLanguage();
  return (
    <GestureScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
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
              {localized(season, 'season_title', language) || index + 1}
            </Text>
          </Pressable>
        );
      })}
    </GestureScrollView>
  );
}

const line = StyleSheet.hairlineWidth;
/** Room for the selected tab's shadow. */
const SHADOW = space[12];
const sizes = given({ corners: 8 });

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginTop: -SHADOW, marginBottom: -line, zIndex: 1 },
  // Keeps the last tab clear of the card's round corner.
  tabs: { paddingTop: SHADOW, paddingRight: corners.card },
  tab: {
    maxWidth: sized(200),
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
