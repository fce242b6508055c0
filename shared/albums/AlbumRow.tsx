import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import newBadge from '@/assets/pictures/badges/new.svg';
import { info } from '@/core/device/info';
import { Artwork } from '@/core/kit/Artwork';
import { Image } from '@/core/kit/Image';
import { partOfWidth, scale } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, radii } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import type { AlbumRecord } from './records';
import { albumTitle } from './rules';
import { listTexts } from './texts';

interface AlbumRowProps {
  album: AlbumRecord;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An album in a list: its cover with the rights to it, its names and who made it. */
export function AlbumRow({ album, onPress, style }: AlbumRowProps) {
  const language = useLanguage();
  const { isNew } = useTexts(listTexts);
  const year = exactText(album, 'release_date', 'CHS').slice(0, 4);
  const rightsOf = language === 'ENG' ? localized : exactText;
  return (
    <FixedPressable
      onPress={onPress}
      style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
    >
      <View style={styles.left}>
        <View style={styles.sleeve}>
          <Artwork source={album.album_image_url} style={styles.cover} />
          {album.is_new && <Image source={newBadge} label={isNew} style={styles.badge} />}
        </View>
        <Text numberOfLines={1} style={styles.rights}>
          © {rightsOf(album, 'copyright_information', language)}
        </Text>
      </View>
      <View style={styles.words}>
        <Text style={styles.title}>
          {albumTitle(album, language)}
          {year && <Text style={styles.year}>（{year}）</Text>}
        </Text>
        <Text style={styles.otherTitle}>
          {language === 'ENG' ? album.chinese_title : album.english_title}
        </Text>
        <Text style={styles.contributors}>{exactText(album, 'contributors', language)}</Text>
      </View>
    </FixedPressable>
  );
}

const isPhone = info.layout === 'phone';
const coverSize = isPhone ? scale(138) : 173;
const badgeSize = isPhone ? partOfWidth(0.065) : 28;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: sized(isPhone ? 18 : 26) },
  pressed: { opacity: 0.72 },
  left: { width: coverSize },
  sleeve: {
    backgroundColor: colors.mist,
    borderRadius: radii.small + 2,
    boxShadow: '0 1px 2px rgba(29,35,30,0.12), 0 8px 20px rgba(29,35,30,0.13)',
  },
  cover: { width: coverSize, height: coverSize, borderRadius: radii.small + 2 },
  badge: { position: 'absolute', top: 0, right: 0, width: badgeSize, height: badgeSize },
  rights: {
    marginTop: sized(10),
    fontSize: sized(isPhone ? 10.5 : 12),
    lineHeight: sized(16),
    color: colors.inkFaint,
  },
  words: { flex: 1, maxWidth: isPhone ? scale(195) : undefined, paddingTop: sized(6) },
  title: {
    fontSize: sized(isPhone ? 17 : 20),
    lineHeight: sized(isPhone ? 24 : 28),
    fontWeight: 'bold',
    color: colors.ink,
  },
  year: { fontSize: sized(isPhone ? 12.5 : 14.5), fontWeight: 'normal', color: colors.inkFaint },
  otherTitle: {
    marginTop: sized(4),
    fontSize: sized(isPhone ? 13 : 15),
    lineHeight: sized(isPhone ? 19 : 22),
    color: colors.inkSoft,
  },
  contributors: {
    marginTop: sized(isPhone ? 10 : 14),
    fontSize: sized(isPhone ? 12 : 13.5),
    lineHeight: sized(isPhone ? 18 : 21),
    color: colors.inkFaint,
  },
});
