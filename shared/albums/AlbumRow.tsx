import { StyleSheet, View } from 'react-native';
import newBadge from '@/assets/pictures/badges/new.svg';
import { info } from '@/core/device/info';
import { Artwork } from '@/core/kit/Artwork';
import { Image } from '@/core/kit/Image';
import { Quiet } from '@/core/kit/page/Quiet';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { corners, levels, looks, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { AlbumRecord } from './records';
import { albumTitle } from './albumTitle';
import { listTexts } from './texts';

/** The shape of an album while the list loads. */
export const QuietAlbum = () => (
  <Quiet style={styles.quietRow} picture={styles.cover} words={styles.words} lines={3} />
);

interface AlbumRowProps {
  album: AlbumRecord;
  onPress: () => void;
}

/** An album in a list: its cover with the rights to it, its names and who made it. */
export function AlbumRow({ album, onPress }: AlbumRowProps) {
  const language = useLanguage();
  const { isNew } = useTexts(listTexts);
  const rights = localized(album, 'copyright_information', language);
  const year = (album.release_date ?? '').slice(0, 4);
  return (
    <FixedPressable
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[levels.picture, styles.aboveRights]}>
        <Artwork source={album.album_image_url} style={styles.cover} />
        {album.is_new && <Image source={newBadge} label={isNew} style={styles.badge} />}
      </View>
      <View style={styles.words}>
        <Text look="heading">
          {albumTitle(album, language)}
          {year && (
            <Text look="note" ink="faint">
              （{year}）
            </Text>
          )}
        </Text>
        <Text look="note" ink="soft">
          {language === 'ENG' ? album.english_title && album.chinese_title : album.english_title}
        </Text>
        <Text look="note" ink="faint" style={styles.contributors}>
          {localized(album, 'contributors', language)}
        </Text>
      </View>
      {/* Stands below the cover, but is read last. */}
      <Text look="caption" ink="faint" numberOfLines={1} style={styles.rights}>
        {rights && `© ${rights}`}
      </Text>
    </FixedPressable>
  );
}

const cover = sized(info.layout === 'phone' ? 138 : 173);
const badge = sized(28);
const rightsHeight = space[8] + looks.caption.lineHeight;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space[16] },
  quietRow: {
    flexDirection: 'row',
    gap: space[16],
    minHeight: cover + rightsHeight,
  },
  pressed: { opacity: 0.7 },
  cover: { width: cover, height: cover, borderRadius: corners.small },
  badge: { position: 'absolute', top: 0, right: 0, width: badge, height: badge },
  aboveRights: { alignSelf: 'flex-start', marginBottom: rightsHeight },
  rights: { position: 'absolute', top: cover + space[8], left: 0, width: cover },
  words: { flex: 1, gap: space[4], paddingTop: space[4] },
  contributors: { marginTop: space[4] },
});
