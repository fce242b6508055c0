import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import { CardArtwork } from './CardArtwork';
import { forOccasion, type CardDraft } from './draft';
import { OCCASIONS } from './occasions';
import { labels } from './texts';
import { THEMES } from './themes';

interface StepProps {
  draft: CardDraft;
  change: (to: (draft: CardDraft) => CardDraft) => void;
  /** Width of the editor's column. */
  width: number;
}

/** What the card is for, and how it looks. */
export function MoodStep({ draft, change, width }: StepProps) {
  const t = useTexts(labels);
  const language = useLanguage();
  const cell = Math.min((width - 3 * space[12]) / 4, 125);
  return (
    <>
      <Text look="heading" role="heading">
        {t.occasion}
      </Text>
      <View role="radiogroup" style={styles.chips}>
        {OCCASIONS.map((occasion) => {
          const isChosen = occasion.id === draft.occasionId;
          return (
            <Pressable
              key={occasion.id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => change((now) => forOccasion(now, occasion, language))}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Text look="note" ink={isChosen ? 'leaf' : 'soft'}>
                {textsFor({ name: occasion.names }, language).name}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <Text look="heading" role="heading">
        {t.appearance}
      </Text>
      <View role="radiogroup" style={styles.themes}>
        {THEMES.map(({ id, names }) => {
          const isChosen = id === draft.themeId;
          const { name } = textsFor({ name: names }, language);
          return (
            <Pressable
              key={id}
              role="radio"
              aria-label={name}
              aria-checked={isChosen}
              onPress={() => change((now) => ({ ...now, themeId: id }))}
              style={{ width: cell }}
            >
              <View style={[styles.frame, isChosen && styles.framed]}>
                <CardArtwork draft={{ ...draft, themeId: id }} width={cell - 8} isSmall />
              </View>
              <Text look="caption" numberOfLines={2} style={styles.name}>
                {name}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space[8] },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: space[16],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  chosen: { backgroundColor: colors.leafMist },
  themes: { flexDirection: 'row', justifyContent: 'space-between' },
  frame: { padding: 2, borderWidth: 2, borderColor: 'transparent', borderRadius: corners.small },
  framed: { borderColor: colors.leafInk },
  name: { marginTop: space[4], textAlign: 'center' },
});
