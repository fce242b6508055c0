import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Icon } from '@/core/kit/Icon';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { SectionLabel } from '@/core/kit/SectionLabel';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, radii, shadows } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { getState } from '@/core/state';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import type { AlbumRecord } from './records';
import { mayOpenScore } from './rules';
import { texts } from './texts';

type Item<List extends keyof AlbumRecord> =
  NonNullable<AlbumRecord[List]> extends (infer One)[] ? One : never;

/** Where each kind of related content leads. */
export interface RelatedActions {
  videoComp: (comp: Item<'video_comps'>) => void;
  product: (product: Item<'products'>) => void;
  theme: (theme: Item<'themes'>) => void;
  musicVideo: (video: Item<'music_videos'>) => void;
  article: (article: Item<'articles'>) => void;
  score: (score: Item<'scores'>) => void;
}

export interface RelatedSizes {
  comp: { width: number; height: number; lines: number };
  product: { width: number; picture: number };
  score: { width: number; pictureWidth: number; pictureHeight: number };
}

interface RelatedProps {
  album: AlbumRecord;
  sizes: RelatedSizes;
  open: RelatedActions;
  /** A press on a score that only members may open. */
  onLockedScore: () => void;
  /** Themes come in one script; the tablet turns them into the reader's. */
  convertTheme?: (title: string) => string;
  /** Drawn over the cover of a free score. */
  freeBadge?: ReactNode;
}

/** What belongs to an album beside its music. */
export function Related({
  album: { video_comps, products, themes, music_videos, articles, scores },
  sizes,
  open,
  onLockedScore,
  convertTheme = (title) => title,
  freeBadge,
}: RelatedProps) {
  const language = useLanguage();
  const t = useTexts(texts);
  /** Only English falls back on the simplified title. */
  const titleOf = (item: object) =>
    (language === 'ENG' ? localized : exactText)(item, 'title', language);
  return (
    <>
      <Section label={t.videoComps} items={video_comps}>
        {(items) => (
          <ScrollView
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
                onPress={() => open.videoComp(comp)}
              >
                <View style={styles.screen}>
                  <ReloadableImage
                    source={comp.cover}
                    style={[{ width: sizes.comp.width, height: sizes.comp.height }, styles.round]}
                  />
                  <View style={styles.playSign}>
                    <Icon name="play" size={sized(15)} color="white" filled />
                  </View>
                </View>
              </Tile>
            ))}
          </ScrollView>
        )}
      </Section>
      <Section label={t.products} items={products}>
        {(items) => (
          <View style={styles.grid}>
            {items.map((product) => (
              <Tile
                key={product.product_id}
                title={localized(product, 'product_name', language)}
                width={sizes.product.width}
                isCentred={isPhone}
                onPress={() => open.product(product)}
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
      </Section>
      <Section label={t.themes} items={themes}>
        {(items) =>
          items.map((theme) => (
            <Line
              key={theme.theme_id}
              text={convertTheme(theme.title)}
              onPress={() => open.theme(theme)}
            />
          ))
        }
      </Section>
      <Section label={t.musicVideos} items={music_videos}>
        {(items) =>
          items.map((video) => (
            <Line
              key={video.music_video_id}
              text={titleOf(video)}
              onPress={() => open.musicVideo(video)}
            />
          ))
        }
      </Section>
      <Section label={t.articles} items={articles}>
        {(items) =>
          items.map((article) => (
            <Line
              key={article.article_id}
              text={`《${titleOf(article)}》`}
              onPress={() => open.article(article)}
            />
          ))
        }
      </Section>
      <Section label={t.scores} items={scores}>
        {(items) => (
          <View style={styles.grid}>
            {items.map((score) => (
              <Tile
                key={score.score_id}
                title={titleOf(score)}
                width={sizes.score.width}
                isCentred={isPhone}
                onPress={() =>
                  mayOpenScore(score.unlock_mode, getState().my_profile.is_vip)
                    ? open.score(score)
                    : onLockedScore()
                }
              >
                <View style={styles.sheet}>
                  <ReloadableImage
                    source={score.cover}
                    style={[
                      { width: sizes.score.pictureWidth, height: sizes.score.pictureHeight },
                      styles.sheetCorners,
                    ]}
                  />
                  {score.unlock_mode === 0 && freeBadge}
                </View>
              </Tile>
            ))}
          </View>
        )}
      </Section>
    </>
  );
}

interface SectionProps<One> {
  label: string;
  items: One[] | undefined;
  children: (items: One[]) => ReactNode;
}

const Section = <One,>({ label, items, children }: SectionProps<One>) =>
  Array.isArray(items) &&
  items.length > 0 && (
    <View style={styles.section}>
      <SectionLabel text={label} style={styles.label} />
      {children(items)}
    </View>
  );

interface TileProps {
  title: string;
  width: number;
  lines?: number;
  isCentred?: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Tile = ({ title, width, lines = 2, isCentred, onPress, children }: TileProps) => (
  <FixedPressable
    aria-label={title}
    onPress={onPress}
    style={({ pressed }) => [{ width }, isCentred && styles.centred, pressed && styles.pressed]}
  >
    {children}
    <Text numberOfLines={lines} style={[styles.tileTitle, isCentred && styles.centredText]}>
      {title}
    </Text>
  </FixedPressable>
);

const Line = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <FixedPressable
    onPress={onPress}
    style={({ pressed }) => [styles.line, pressed && styles.pressed]}
  >
    <Text numberOfLines={1} style={styles.lineText}>
      {text}
    </Text>
    <Icon name="forward" size={sized(16)} color={colors.inkFaint} />
  </FixedPressable>
);

const square = (size: number) => ({ width: size, height: size });
const isPhone = info.layout === 'phone';
const gap = sized(10);

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', marginTop: sized(isPhone ? 40 : 48) },
  label: { marginBottom: sized(isPhone ? 20 : 18) },
  pressed: { opacity: 0.65 },

  /** Room for the cards' shadows, which a strip would cut off. */
  strip: { marginHorizontal: -gap, marginVertical: -gap },
  stripContent: {
    flexGrow: 1,
    justifyContent: isPhone ? 'center' : 'flex-start',
    gap,
    padding: gap,
  },
  screen: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.small + 2,
    boxShadow: shadows.card,
  },
  round: { borderRadius: radii.small + 2 },
  playSign: {
    position: 'absolute',
    width: sized(34),
    height: sized(34),
    borderRadius: sized(17),
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: sized(2),
    backgroundColor: 'rgba(21,28,24,0.46)',
    borderWidth: sized(1),
    borderColor: 'rgba(255,255,255,0.7)',
  },

  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: isPhone ? 'center' : 'flex-start',
    columnGap: isPhone ? gap : sized(18),
    rowGap: sized(20),
  },
  centred: { alignItems: 'center' },
  tileTitle: {
    marginTop: sized(8),
    fontSize: sized(isPhone ? 12.5 : 14),
    lineHeight: sized(isPhone ? 18 : 20),
    color: colors.ink,
  },
  centredText: { textAlign: 'center' },
  sheet: { boxShadow: shadows.card, borderRadius: sized(3) },
  sheetCorners: { borderRadius: sized(3) },

  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(8),
    minHeight: sized(46),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  lineText: {
    flex: 1,
    fontSize: sized(isPhone ? 14 : 15.5),
    lineHeight: sized(isPhone ? 20 : 22),
    color: colors.ink,
  },
});
