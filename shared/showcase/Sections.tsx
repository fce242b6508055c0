import { StyleSheet, View } from 'react-native';
import film from '@/assets/pictures/discover/film.svg';
import game from '@/assets/pictures/discover/game.svg';
import radio from '@/assets/pictures/discover/radio.svg';
import series from '@/assets/pictures/discover/series.svg';
import { info } from '@/core/device/info';
import { Image } from '@/core/kit/Image';
import { Section } from '@/core/kit/Section';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { AlbumRecord } from '@/shared/albums/records';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import type { ScoreCard } from '@/shared/reading/records';
import { nameOf } from '@/shared/skins/rules';
import { CardSection, PictureCard } from './CardSection';
import { idOfSkin, type SkinExample } from './records';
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

/** The skins that members can wear; phones only. */
export function VipForAppThemes({ appThemes }: { appThemes: readonly SkinExample[] }) {
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const { skin: size } = useSizes();
  if (!size) return null;
  return (
    <CardSection title={t.skins} none={t.noSkins} cardWidth={size.width}>
      {appThemes.map((skin) => (
        <PictureCard
          key={idOfSkin(skin)}
          {...size}
          source={skin.cover}
          title={nameOf(skin, language)}
          lines={1}
        />
      ))}
    </CardSection>
  );
}

interface VipForAlbumsProps {
  albums: readonly AlbumRecord[];
  /** Type of the albums, for the heading; without it they are simply the albums for members. */
  albumType?: number;
}

export function VipForAlbums({ albums, albumType }: VipForAlbumsProps) {
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const { album: size } = useSizes();
  const label = albumType === undefined ? t.albums : albumType === 0 ? t.soundtracks : t.originals;
  return (
    <CardSection title={label} none={t.noAlbums} cardWidth={size.width} hasMore={isPhone}>
      {albums.map((album) => (
        <PictureCard
          key={album.album_id}
          {...size}
          source={album.album_image_url}
          title={albumTitle(album, language)}
          lines={2}
          onPress={() => openContent('album', album)}
        />
      ))}
    </CardSection>
  );
}

export function VipForScores({ scores }: { scores: readonly ScoreCard[] }) {
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const { score: size } = useSizes();
  return (
    <CardSection title={t.scores} none={t.noScores} cardWidth={size.width} hasMore={isPhone}>
      {scores.map((score) => (
        <PictureCard
          key={score.score_id}
          {...size}
          source={score.cover}
          title={localized(score, 'title', language)}
          lines={2}
          onPress={() => openContent('score', score, true)}
        />
      ))}
    </CardSection>
  );
}

const styles = StyleSheet.create({
  discover: { flexDirection: 'row', justifyContent: 'center' },
});
