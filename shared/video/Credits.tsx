import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { exactText, useLanguage } from '@/core/state/language';
import { openProfile } from '@/shared/profiles/openProfile';
import type { AuthorRecord } from './authors';

/** The people who made the video; each photo leads to their page. */
export function Credits({ authors }: { authors: readonly AuthorRecord[] }) {
  const language = useLanguage();
  return (
    <View style={styles.people}>
      {authors.map((author, index) => (
        <FixedPressable
          key={index}
          role="link"
          onPress={() => openProfile(author)}
          style={({ pressed }) => [styles.person, pressed && styles.pressed]}
        >
          <ReloadableImage source={author.photo} style={styles.photo} />
          <Text look="note" numberOfLines={1} style={styles.name}>
            {author.nickname}
          </Text>
          <Text look="caption" ink="faint" numberOfLines={2} style={styles.name}>
            {exactText(author, 'identity', language)}
          </Text>
        </FixedPressable>
      ))}
    </View>
  );
}

const sizes = given({ person: 66, photo: 44 });

const styles = StyleSheet.create({
  people: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: space[16],
    // Moved to the left, so that the first photo starts below the heading's first letter.
    marginHorizontal: -sized((sizes.person - sizes.photo) / 2),
  },
  person: { width: sized(sizes.person), alignItems: 'center', gap: space[4] },
  photo: {
    width: sized(sizes.photo),
    height: sized(sizes.photo),
    borderRadius: sized(sizes.photo) / 2,
    backgroundColor: colors.mist,
  },
  name: { textAlign: 'center', maxWidth: '100%' },
  pressed: { opacity: 0.7 },
});
