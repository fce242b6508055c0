import { StyleSheet } from 'react-native';
import { formatShortDate } from '@/core/kit/formatters';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { localized, useLanguage } from '@/core/state/language';
import type { MusicVideoRecord } from '../records';

/** Title and date of the video; a press opens the comments. */
export function Titles({ video, onPress }: { video: MusicVideoRecord; onPress: () => void }) {
  const language = useLanguage();
  return (
    <Pressable role="button" onPress={onPress} style={styles.titles}>
      <Text look="heading" ink="white" numberOfLines={2}>
        {localized(video, 'title', language)}
      </Text>
      <Text look="caption" ink="onNightSoft">
        {formatShortDate(video.creation_time)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ titles: { flex: 1 } });
