import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import type { ShortVideoRecord } from './records';

/** Title and description of an episode. */
export function EpisodeWords({ episode }: { episode: ShortVideoRecord | undefined }) {
  const language = useLanguage();
  const description = localized(episode, 'description', language);
  return (
    <View style={styles.words}>
      <PageTitle look="title">{localized(episode, 'title', language)}</PageTitle>
      {description !== '' && (
        <Text look="reading" ink="soft">
          {description}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ words: { gap: space[8] } });
