import { StyleSheet, View } from 'react-native';
import { Text } from '@/core/kit/Text';
import { colors, type } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { useLanguage, useTexts } from '@/core/state/language';
import { PillButton } from '@/pad/shell/PillButton';
import { showCode } from '@/shared/sharing/share';
import { Context } from '@/shared/albums/Context';
import { playAlbum } from '@/shared/albums/play';
import type { AlbumRecord } from '@/shared/albums/records';
import { albumTitle, getAlbumAudios } from '@/shared/albums/rules';
import { Sleeve } from '@/shared/albums/Sleeve';
import { texts } from '@/shared/albums/texts';
import { star } from '@/shared/favorites/star';

interface HeroProps {
  album: AlbumRecord;
  width: number;
  isFavorite: boolean;
  onFavorite: () => void;
}

/** The album's cover and names, and what can be done with all of it. */
export function Hero({ album, width, isFavorite, onFavorite }: HeroProps) {
  const { id, albumType } = usePageParams('Album');
  const t = useTexts(texts);
  const subtitle = [album.english_title, album.release_year].filter(Boolean).join(' · ');
  const title = albumTitle(album, useLanguage());
  return (
    <>
      <View style={styles.hero}>
        <Sleeve album={album} size={Math.min(width * 0.48, 280)} reach={[16, 44]} corners={10} />
        <View style={styles.words}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {subtitle !== '' && <Text style={styles.subtitle}>{subtitle}</Text>}
          <View style={styles.buttons}>
            {getAlbumAudios(album).length > 0 && (
              <PillButton
                icon="play"
                text={t.playAll}
                isMain
                onPress={() => void playAlbum(album)}
              />
            )}
            <PillButton
              icon={{ path: star }}
              iconFill={isFavorite ? '#e0a53a' : undefined}
              text={isFavorite ? t.favorited : t.favorite}
              isPressed={isFavorite}
              onPress={onFavorite}
            />
            <PillButton
              icon="share"
              text={t.share}
              onPress={() =>
                showCode('album', { album_id: id, album_type: albumType ?? album.album_type })
              }
            />
          </View>
        </View>
      </View>
      {Boolean(album.introduction || album.introduction_cht) && (
        <View style={styles.introduction}>
          <Context
            text_chs={album.introduction}
            text_cht={album.introduction_cht}
            maxLength={142}
            style={styles.introductionText}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center', gap: 64 },
  words: { flex: 1 },
  title: { ...type.display, fontSize: 30, lineHeight: 40, fontWeight: 'bold', color: colors.ink },
  subtitle: { marginTop: 8, fontSize: 15, lineHeight: 22, color: colors.inkFaint },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 28 },
  introduction: { marginTop: 36 },
  introductionText: { fontSize: 16, lineHeight: 28, color: colors.inkSoft },
});
