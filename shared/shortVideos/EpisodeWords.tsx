import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import type { ShortVideoCompRecord, ShortVideoRecord } from './records';
import { playerTexts } from './texts';

interface EpisodeWordsProps {
  episode: ShortVideoRecord | undefined;
  /** An album to name below the description. */
  album?: ShortVideoCompRecord['album'];
}

/** Title and description of an episode. */
export function EpisodeWords({ episode, album }: EpisodeWordsProps) {
  const t = useTexts(playerTexts);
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
      {album && (
        <Text look="reading" ink="soft">
          {t.album}
          <Text role="link" ink="leaf" onPress={() => openContent('album', album)}>
            {albumTitle(album, language)}
          </Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ words: { gap: space[8] } });
