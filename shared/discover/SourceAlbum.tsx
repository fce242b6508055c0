import { StyleSheet, View } from 'react-native';
import { Artwork } from '@/core/kit/Artwork';
import { given } from '@/core/kit/given';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { corners, space } from '@/core/kit/theme';
import { useLanguage, useTexts } from '@/core/state/language';
import type { IpDetailRecord } from './records';
import { getAlbumCover, getAlbumTitle } from './rules';
import { texts } from './texts';

/** The album from which a story grew, with a button that plays it. */
export function SourceAlbum({ album }: { album: NonNullable<IpDetailRecord['album']> }) {
  const t = useTexts(texts);
  return (
    <View style={styles.album}>
      <Artwork source={getAlbumCover(album)} style={styles.cover} />
      <View style={styles.words}>
        <Text look="caption" ink="faint">
          {t.sourceAlbum}
        </Text>
        <Text look="heading" numberOfLines={1}>
          {getAlbumTitle(album, useLanguage())}
        </Text>
      </View>
    </View>
  );
}

const sizes = given({ cover: 50 });

const styles = StyleSheet.create({
  album: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space[12] },
  cover: { width: sized(sizes.cover), height: sized(sizes.cover), borderRadius: corners.small },
  words: { flex: 1, gap: space[4] },
});
