import { StyleSheet, View } from 'react-native';
import { Artwork } from '@/core/kit/Artwork';
import { Quiet } from '@/core/kit/page/Quiet';
import { Text } from '@/core/kit/Text';
import { levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage } from '@/core/state/language';
import { LockedTitle } from './LockedTitle';
import { NewBadge, type NewBadgeProps } from './NewBadge';
import type { ArticleCard } from './records';

interface ArticleTileProps {
  article: ArticleCard;
  isNew: boolean;
  /** The picture's height divided by its width. */
  ratio: number;
  badge: NewBadgeProps;
  titleLines: number;
  introductionLines: number;
  onPress: () => void;
}

/** An article with its picture, in the reading room and in books. */
export function ArticleTile({
  article,
  isNew,
  ratio,
  badge,
  titleLines,
  introductionLines,
  onPress,
}: ArticleTileProps) {
  const language = useLanguage();
  const introduction = localized(article, 'introduction', language);
  return (
    <FixedPressable
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Artwork source={article.cover} style={{ width: '100%', aspectRatio: ratio }} />
      <View style={styles.words}>
        <LockedTitle article={article} look="heading" numberOfLines={titleLines} />
        {introduction !== '' && (
          <Text look="note" ink="faint" numberOfLines={introductionLines}>
            {introduction}
          </Text>
        )}
      </View>
      {isNew && <NewBadge {...badge} />}
    </FixedPressable>
  );
}

/** The shape of an article while the list loads. */
export const QuietArticle = ({ ratio }: Pick<ArticleTileProps, 'ratio'>) => (
  <Quiet style={styles.card} picture={{ aspectRatio: ratio }} words={styles.words} />
);

const styles = StyleSheet.create({
  card: { ...levels.card, overflow: 'hidden' },
  words: { padding: space[16], paddingTop: space[12], gap: space[4] },
  pressed: { opacity: 0.88 },
});
