import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import type { ImageSource } from '@/core/kit/images';
import { marked } from '@/core/kit/marked';
import { Quiet } from '@/core/kit/page/Quiet';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space, type Ink } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';

interface PosterTileProps {
  cover: string;
  title: string;
  note?: string;
  /** A small picture on the upper right corner. */
  badge?: ImageSource;
  /** The poster's width divided by its height. */
  ratio?: number;
  ink?: Ink;
  isChosen?: boolean;
  onPress: () => void;
}

/** A poster with its title, as a tile of a grid. */
export const PosterTile = ({
  cover,
  title,
  note,
  badge,
  ratio = 3 / 4,
  ink = 'ink',
  isChosen,
  onPress,
}: PosterTileProps) => (
  <FixedPressable
    {...marked(isChosen)}
    onPress={onPress}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <View
      style={[
        styles.poster,
        ink === 'onNight' && styles.nightPoster,
        isChosen && styles.chosen,
        { aspectRatio: ratio },
      ]}
    >
      <ReloadableImage source={cover} style={styles.picture} />
    </View>
    {badge !== undefined && <Image source={badge} style={styles.badge} />}
    <Text look="note" ink={ink} numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {note !== undefined && (
      <Text
        look="caption"
        ink={ink === 'ink' ? 'faint' : 'onNightSoft'}
        numberOfLines={1}
        style={styles.note}
      >
        {note}
      </Text>
    )}
  </FixedPressable>
);

/** The shape of a poster while the list loads. */
export const QuietPoster = ({ ratio = 3 / 4 }: Pick<PosterTileProps, 'ratio'>) => (
  <Quiet
    picture={[styles.poster, { aspectRatio: ratio }]}
    words={styles.title}
    lines={1}
    isCentred
  />
);

const BADGE = 30;

const styles = StyleSheet.create({
  poster: levels.picture,
  nightPoster: { backgroundColor: colors.nightRaised },
  chosen: given({ boxShadow: `0 0 0 3px ${colors.leaf}` }),
  picture: { width: '100%', height: '100%', borderRadius: levels.picture.borderRadius },
  badge: {
    position: 'absolute',
    top: sized(-2),
    right: sized(-2),
    width: sized(BADGE),
    height: sized(BADGE),
  },
  title: { marginTop: space[8], textAlign: 'center', fontWeight: '600' },
  note: { textAlign: 'center' },
  pressed: { opacity: 0.75 },
});
