import { StyleSheet, View } from 'react-native';
import film from '@/assets/pictures/discover/film.svg';
import game from '@/assets/pictures/discover/game.svg';
import radio from '@/assets/pictures/discover/radio.svg';
import series from '@/assets/pictures/discover/series.svg';
import { info } from '@/core/device/info';
import { Image } from '@/core/kit/Image';
import { Section } from '@/core/kit/Section';
import { openRoute } from '@/core/navigation';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import type { AlbumRecord } from '@/shared/albums/records';
import { albumTitle } from '@/shared/albums/rules';
import type { ScoreCard } from '@/shared/reading/records';
import type { AppThemeRecord } from '@/shared/skins/records';
import { nameOf } from '@/shared/skins/rules';
import { Grid, PictureCard } from './Grid';
import { More } from './More';
import { useSizes } from './sizes';
import { showcaseTexts } from './texts';

const isPhone = info.layout === 'phone';

export function VipForDiscover() {
  const t = useTexts(showcaseTexts);
  const { size, gap } = useSizes().discover;
  return (
    <Section title={t.discover}>
      <View style={[styles.discover, { gap }]}>
        {[radio, game, film, series].map((picture) => (
          <Image
            key={picture}
            source={picture}
            resizeMode="contain"
            style={{ width: size, height: size }}
          />
        ))}
      </View>
    </Section>
  );
}

/** Phones alone can wear skins. */
export function VipForAppThemes({ appThemes }: { appThemes: readonly AppThemeRecord[] }) {
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const { skin: size } = useSizes();
  if (!size) return null;
  return (
    <Section title={t.skins}>
      <Grid cardWidth={size.width}>
        {appThemes.map((skin) => (
          <PictureCard
            key={skin.app_theme_product_id}
            {...size}
            source={skin.cover}
            title={nameOf(skin, language)}
            lines={1}
          />
        ))}
      </Grid>
    </Section>
  );
}

const openAlbum = ({ album_id: id, album_type: albumType }: AlbumRecord) =>
  openRoute('Album', isPhone ? { id } : { id, albumType, immersiveTopBar: true });

export function VipForAlbums({ albums }: { albums: readonly AlbumRecord[] }) {
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const { album: size } = useSizes();
  return (
    <Section title={t.albums}>
      <Grid cardWidth={size.width}>
        {albums.map((album) => (
          <PictureCard
            key={album.album_id}
            {...size}
            source={album.album_image_url}
            title={albumTitle(album, language)}
            lines={2}
            onPress={() => openAlbum(album)}
          />
        ))}
      </Grid>
      {isPhone && <More />}
    </Section>
  );
}

export function VipForScores({ scores }: { scores: readonly ScoreCard[] }) {
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const titleOf = language === 'CHT' ? exactText : localized;
  const { score: size } = useSizes();
  return (
    <Section title={t.scores}>
      <Grid cardWidth={size.width}>
        {scores.map((score) => (
          <PictureCard
            key={score.score_id}
            {...size}
            source={score.cover}
            title={titleOf(score, 'title', language)}
            lines={2}
            onPress={() => openRoute('Score', { id: score.score_id })}
          />
        ))}
      </Grid>
      {isPhone && <More />}
    </Section>
  );
}

const styles = StyleSheet.create({
  discover: { flexDirection: 'row', justifyContent: 'center' },
});
