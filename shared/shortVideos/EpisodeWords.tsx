import { StyleSheet, View } from 'react-native';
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
      <Text look="title" role="heading">
        {localized(episode, 'title', language)}
      </Text>
      {description !== '' && (
        <Text look="reading" ink="soft">
          {description}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ words: { gap: space[8] } });
