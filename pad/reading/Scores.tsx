import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Artwork } from '@/core/kit/Artwork';
import { ListPage } from '@/core/kit/page/ListPage';
import { Quiet } from '@/core/kit/page/Quiet';
import { Text } from '@/core/kit/Text';
import { levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { NewBadge } from '@/shared/reading/NewBadge';
import { useScores } from '@/shared/reading/useReadingRoom';

/** All scores, drawn as booklets. */
export default function Scores() {
  const { markOpened, ...scores } = useScores();
  const { width, height } = useWindowDimensions();
  const language = useLanguage();
  return (
    <ListPage
      load={scores}
      idOf={(score) => score.score_id}
      gap={16}
      cardWidth={(Math.min(width, height) - 100) * 0.19}
      quiet={<Quiet style={styles.score} picture={styles.cover} lines={1} isCentred />}
      renderItem={({ item }) => (
        <FixedPressable
          onPress={() => {
            markOpened(item);
            openContent('score', item);
          }}
          style={({ pressed }) => [styles.score, pressed && styles.pressed]}
        >
          <View style={styles.cover}>
            <Artwork source={item.cover} resizeMode="contain" style={styles.picture} />
          </View>
          <Text look="body" numberOfLines={2} style={styles.title}>
            {localized(item, 'title', language)}
          </Text>
          {item.is_new && <NewBadge size={27} />}
        </FixedPressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  score: { gap: space[8] },
  cover: { ...levels.picture, width: '100%', aspectRatio: 600 / 774 },
  // Pictures on iPads cut off their own shadow.
  picture: { width: '100%', height: '100%', borderRadius: levels.picture.borderRadius },
  title: { textAlign: 'center' },
  pressed: { opacity: 0.8 },
});
