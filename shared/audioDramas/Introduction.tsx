import { StyleSheet, View } from 'react-native';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { FmDial } from './FmDial';
import type { AudioDramaCard } from './records';
import { joinAuthors } from './rules';
import { compilationTexts } from './texts';

interface IntroductionProps {
  compilation: AudioDramaCard;
  /** Where it stands: at the head of the drama's own page, or in a list. */
  place: 'page' | 'row';
}

/** An audio drama in short: its frequency, who made it, and what it is about. */
export function Introduction({ compilation, place }: IntroductionProps) {
  const t = useTexts(compilationTexts);
  const language = useLanguage();
  const isPage = place === 'page';
  const status = [t.updating, t.finished][compilation.status ?? -1];
  return (
    <View style={styles.introduction}>
      <FmDial fmValue={compilation.fm_value} place={place} />
      <View style={styles.words}>
        <Text
          look={isPage ? 'title' : 'heading'}
          role={isPage ? 'heading' : undefined}
          numberOfLines={isPage ? undefined : 2}
          style={styles.title}
        >
          {localized(compilation, 'title', language)}
        </Text>
        <Text look="note" ink="faint" numberOfLines={isPage ? undefined : 2}>
          {t.producer}
          {joinAuthors(compilation, language)}
        </Text>
        <Text look="note" ink="soft" numberOfLines={3}>
          {localized(compilation, 'introduction', language)}
        </Text>
        {isPage && status && (
          <View style={styles.status}>
            <Text look="caption" ink="leaf">
              {status}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  introduction: { flexDirection: 'row', alignItems: 'center', gap: space[16] },
  words: { flex: 1, gap: space[4] },
  title: { fontWeight: 'bold' },
  status: {
    alignSelf: 'flex-start',
    marginTop: space[4],
    paddingHorizontal: space[8],
    paddingVertical: space[4] / 2,
    borderRadius: corners.pill,
    backgroundColor: colors.leafMist,
  },
});
