import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureScrollView } from '@/core/kit/GestureScrollView';
import { Icon } from '@/core/kit/Icon';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Row, Rows } from '@/core/kit/Rows';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { getState } from '@/core/state';
import { localized, useLanguage, useTexts, type Titled } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import type { AlbumRecord } from './records';
import { mayOpenScore } from './rules';
import { texts } from './texts';

export interface RelatedSizes {
  comp: { width: number; height: number; lines: number };
  product: { width: number; picture: number };
  score: { width: number; pictureWidth: number; pictureHeight: number };
}

interface RelatedProps {
  album: AlbumRecord;
  sizes: RelatedSizes;
  /** Called for a press on a score that only members may open. */
  onLockedScore: () => void;
  /** Converts themes, which come in one script, to the reader's; tablets only. */
  convertTheme?: (title: string) => string;
  /** Drawn over the cover of a free score. */
  freeBadge?: ReactNode;
}

/** The content that belongs to an album beside its music. */
export function Related({
  album: { video_comps, products, themes, music_videos, articles, scores },
  sizes,
  onLockedScore,
  convertTheme = (title) => title,
  freeBadge,
}: RelatedProps) {
  const language = useLanguage();
  const t = useTexts(texts);
  const titleOf = (item: Titled) => localized(item, 'title', language);
  return (
    <>
      <Kind label={t.videoComps} items={video_comps}>
        {(items) => (
          <GestureScrollView
            horizontal
            bounces={false}
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.stripContent}
          >
            {items.map((comp) => (
              <Tile
                key={comp.short_video_comp_id}
                title={localized(comp, 'title', language)}
                lines={sizes.comp.lines}
                width={sizes.comp.width}
                onPress={() => openContent('series', comp)}
              >
                <View style={styles.screen}>
                  <ReloadableImage
                    source={comp.cover}
                    style={[{ width: sizes.comp.width, height: sizes.comp.height }, styles.round]}
                  />
                  <View style={styles.playSign}>
                    <Icon name="play" size={sized(15)} color={colors.paper} filled />
                  </View>
                </View>
              </Tile>
            ))}
          </GestureScrollView>
        )}
      </Kind>
      <Kind label={t.products} items={products}>
        {(items) => (
          <View style={styles.grid}>
            {items.map((product) => (
              <Tile
                key={product.product_id}
                title={localized(product, 'product_name', language)}
                width={sizes.product.width}
                onPress={() => openContent('product', product)}
              >
                <ReloadableImage
                  source={product.cover_for_album || product.cover_for_store}
                  resizeMode="contain"
                  style={[square(sizes.product.picture), styles.round]}
                />
              </Tile>
            ))}
          </View>
        )}
      </Kind>
      <Kind label={t.themes} items={themes}>
        {(items) => (
          <Rows>
            {items.map((theme) => (
              <Row
                key={theme.theme_id}
                label={convertTheme(theme.title)}
                onPress={() => openContent('theme', theme)}
              />
            ))}
          </Rows>
        )}
      </Kind>
      <Kind label={t.musicVideos} items={music_videos}>
        {(items) => (
          <Rows>
            {items.map((video) => (
              <Row
                key={video.music_video_id}
                label={titleOf(video)}
                onPress={() => openContent('fullScreenMusicVideo', video)}
              />
            ))}
          </Rows>
        )}
      </Kind>
      <Kind label={t.articles} items={articles}>
        {(items) => (
          <Rows>
            {items.map((article) => (
              <Row
                key={article.article_id}
                label={`《${titleOf(article)}》`}
                onPress={() => openContent('article', article)}
              />
            ))}
          </Rows>
        )}
      </Kind>
      <Kind label={t.scores} items={scores}>
        {(items) => (
          <View style={styles.grid}>
            {items.map((score) => (
              <Tile
                key={score.score_id}
                title={titleOf(score)}
                width={sizes.score.width}
                onPress={() =>
                  mayOpenScore(score.unlock_mode, getState().my_profile.is_vip)
                    ? openContent('score', score)
                    : onLockedScore()
                }
              >
                <View style={styles.score}>
                  <ReloadableImage
                    source={score.cover}
                    style={[
                      { width: sizes.score.pictureWidth, height: sizes.score.pictureHeight },
                      styles.round,
                    ]}
                  />
                  {score.unlock_mode === 0 && freeBadge}
                </View>
              </Tile>
            ))}
          </View>
        )}
      </Kind>
    </>
  );
}

interface KindProps<One> {
  label: string;
  items: One[] | undefined;
  children: (items: One[]) => ReactNode;
}

const Kind = <One,>({ label, items, children }: KindProps<One>) =>
  Array.isArray(items) && items.length > 0 && <Section title={label}>{children(items)}</Section>;

interface TileProps {
  title: string;
  width: number;
  lines?: number;
  onPress: () => void;
  children: ReactNode;
}

const Tile = ({ title, width, lines = 2, onPress, children }: TileProps) => (
  <FixedPressable
    aria-label={title}
    onPress={onPress}
    style={({ pressed }) => [{ width }, pressed && styles.pressed]}
  >
    {children}
    <Text look="note" numberOfLines={lines} style={styles.tileTitle}>
      {title}
    </Text>
  </FixedPressable>
);

const square = (size: number) => ({ width: size, height: size });

/** Room for the pictures' shadows, which the scrolling strip would cut off. */
const shade = space[16];

const styles = StyleSheet.create({
  pressed: { opacity: 0.65 },

  strip: { marginHorizontal: -shade, marginVertical: -shade },
  stripContent: { gap: space[12], padding: shade },
  score: { ...levels.picture, alignSelf: 'flex-start' },
  screen: { ...levels.picture, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: corners.small },
  playSign: {
    position: 'absolute',
    width: sized(34),
    height: sized(34),
    borderRadius: corners.pill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: sized(2),
    backgroundColor: colors.veil,
    borderWidth: 1,
    borderColor: colors.onNightSoft,
  },

  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space[16], rowGap: space[24] },
  tileTitle: { marginTop: space[8] },
});
