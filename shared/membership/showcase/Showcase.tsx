import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import film from '@/assets/pictures/discover/film.svg';
import game from '@/assets/pictures/discover/game.svg';
import radio from '@/assets/pictures/discover/radio.svg';
import series from '@/assets/pictures/discover/series.svg';
import { info } from '@/core/device/info';
import { Image } from '@/core/kit/Image';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Section } from '@/core/kit/Section';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/rules';
import { nameOf } from '@/shared/skins/rules';
import type { VipPlanRecord } from '../plans/records';
import { Grid, PictureCard } from './Grid';
import { MemberAudios } from './MemberAudios';
import { showcaseTexts } from './texts';
import type { Showcase as Content } from './useShowcase';

const isPhone = info.layout === 'phone';

function useSizes() {
  const { width, height } = useWindowDimensions();
  if (isPhone) {
    const skin = (partOfWidth(0.88) - scale(20)) / 3;
    return {
      discover: { size: partOfWidth(0.18), gap: partOfWidth(0.03) },
      skin: { width: skin - scale(1), height: (skin * 4) / 3 },
      album: { width: partOfWidth(0.28), height: partOfWidth(0.28) },
      score: { width: partOfWidth(0.265), height: partOfWidth(0.342) },
    };
  }
  const side = Math.min(width, height) - 100;
  const unit = side / 720;
  return {
    discover: { size: side * 0.145, gap: side * 0.024 },
    skin: undefined,
    album: { width: 137 * unit, height: 137 * unit },
    score: { width: 137 * unit, height: 176.73 * unit },
  };
}

/** Goes on beyond what is shown. */
const More = () => (
  <Text look="body" ink="faint" aria-hidden style={styles.more}>
    ......
  </Text>
);

interface ShowcaseProps {
  content: Content;
  plan: VipPlanRecord | undefined;
}

/** What the chosen membership brings, with real music and pictures. */
export function Showcase({ content, plan }: ShowcaseProps) {
  const { audios, skins, albums, scores, isEmpty } = content;
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const sizes = useSizes();
  const isFull = plan?.product_key === 'VIP';
  const part = (title: string, children: ReactNode) => <Section title={title}>{children}</Section>;

  return (
    <View style={styles.parts}>
      <View style={styles.top}>
        <Text look="title" role="heading">
          {t.benefits}
        </Text>
        {plan && (
          <Text look="body" ink="soft">
            {localized(plan, 'description', language)}
          </Text>
        )}
      </View>
      {audios.length > 0 &&
        part(
          t.audios,
          <View>
            <MemberAudios audios={audios} />
            <More />
          </View>,
        )}
      {isFull &&
        part(
          t.discover,
          <View style={[styles.discover, { gap: sizes.discover.gap }]}>
            {[radio, game, film, series].map((picture) => (
              <Image
                key={picture}
                source={picture}
                resizeMode="contain"
                style={{ width: sizes.discover.size, height: sizes.discover.size }}
              />
            ))}
          </View>,
        )}
      {isFull &&
        sizes.skin &&
        skins.length > 0 &&
        part(
          t.skins,
          <Grid cardWidth={sizes.skin.width}>
            {skins.map((skin) => (
              <PictureCard
                key={skin.app_theme_product_id}
                {...sizes.skin}
                source={skin.cover}
                title={nameOf(skin, language)}
                lines={1}
              />
            ))}
          </Grid>,
        )}
      {albums.length > 0 &&
        part(
          t.albums,
          <>
            <Grid cardWidth={sizes.album.width}>
              {albums.map((album) => {
                const { album_id: id, album_type: albumType, album_image_url } = album;
                return (
                  <PictureCard
                    key={id}
                    {...sizes.album}
                    source={album_image_url}
                    title={albumTitle(album, language)}
                    lines={2}
                    onPress={() =>
                      openRoute(
                        'Album',
                        isPhone ? { id } : { id, albumType, immersiveTopBar: true },
                      )
                    }
                  />
                );
              })}
            </Grid>
            {isPhone && <More />}
          </>,
        )}
      {isFull &&
        scores.length > 0 &&
        part(
          t.scores,
          <>
            <Grid cardWidth={sizes.score.width}>
              {scores.map((score) => (
                <PictureCard
                  key={score.score_id}
                  {...sizes.score}
                  source={score.cover}
                  title={(language === 'CHT' ? exactText : localized)(score, 'title', language)}
                  lines={2}
                  onPress={() => openRoute('Score', { id: score.score_id })}
                />
              ))}
            </Grid>
            {isPhone && <More />}
          </>,
        )}
      {isEmpty && (
        <Text look="body" ink="faint" style={styles.more}>
          {t.planned}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: space[40] },
  top: { gap: space[12] },
  discover: { flexDirection: 'row', justifyContent: 'center' },
  more: { textAlign: 'center' },
});
