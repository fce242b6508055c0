import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';
import film from '@/assets/pictures/lifeSpace/film.svg';
import game from '@/assets/pictures/lifeSpace/game.svg';
import radio from '@/assets/pictures/lifeSpace/radio.svg';
import series from '@/assets/pictures/lifeSpace/series.svg';
import tolvane from '@/assets/pictures/home/tolvane.svg';
import { given } from '@/core/kit/given';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Image } from '@/core/kit/Image';
import { Page } from '@/core/kit/page/Page';
import { useAboveMiniPlayerOffset } from '@/core/kit/safeArea';
import { PlainText } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { useLoadedAhead } from '@/core/navigation/loadAhead';
import { useAppState } from '@/core/state';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  radio: ['岚栖有声', '嵐棲有聲'],
  radioNote: ['广播剧 / 有声内容', '廣播劇 / 有聲內容'],
  radioTag: ['有声', '有聲'],
  films: ['岚看影片', '岚看影片'],
  filmsNote: ['影视 / 系列内容', '影視 / 系列內容'],
  culture: ['岚览中华', '嵐覽中華'],
  cultureNote: ['中华主题短片', '中華主題短片'],
  filmTag: ['影片', '影片'],
  anime: ['岚看动漫', '岚看動漫'],
  animeNote: ['动画 / 连载短片', '動畫 / 連載短片'],
  animeTag: ['动漫', '動漫'],
  games: ['岚玩游戏', '岚玩遊戲'],
  gamesNote: ['互动 / 小游戏', '互動 / 小遊戲'],
  gamesTag: ['游戏', '遊戲'],
} satisfies Texts;

/** Four things to do in the evening. Those that aren't open yet are dimmed. */
export default function LifeSpace() {
  const t = useTexts(texts);
  const hasFilms = useAppState((state) => state.zivra_movie_visible);
  const hasAnime = useAppState((state) => state.zivra_anime_visible);
  const hasGames = useAppState((state) => state.zivra_game_visible);
  useLoadedAhead(['GameHall', 'AudioDramas', 'ZivraMovie', 'ZivraViewChina', 'ZivraAnime']);
  return (
    <>
      <Page width="all" style={styles.grid}>
        <EntryCard
          look="radio"
          title={t.radio}
          note={t.radioNote}
          tag={t.radioTag}
          onPress={() => openRoute('AudioDramas')}
        />
        <EntryCard
          look="movie"
          title={hasFilms ? t.films : t.culture}
          note={hasFilms ? t.filmsNote : t.cultureNote}
          tag={t.filmTag}
          onPress={() => openRoute(hasFilms ? 'ZivraMovie' : 'ZivraViewChina')}
        />
        <EntryCard
          look="anime"
          title={t.anime}
          note={t.animeNote}
          tag={t.animeTag}
          isEnabled={hasAnime}
          onPress={() => openRoute('ZivraAnime')}
        />
        <EntryCard
          look="game"
          title={t.games}
          note={t.gamesNote}
          tag={t.gamesTag}
          isEnabled={hasGames}
          onPress={() => openRoute('GameHall')}
        />
      </Page>
      <Between />
    </>
  );
}

/**
 * The Tolvane, which fills the room between the cards when the window is in landscape, and stays
 * while they scroll.
 */
function Between() {
  const paddingTop = useTopTabBarInset();
  const paddingBottom = useAboveMiniPlayerOffset();
  const size = useWindowDimensions().width - 2 * (2 * sizes.side + cardWidth);
  if (size < sizes.tolvane) return null;
  return (
    <View style={[styles.between, { paddingTop, paddingBottom }]}>
      <Image source={tolvane} resizeMode="contain" style={{ width: size, height: size }} />
    </View>
  );
}

interface EntryCardProps {
  look: keyof typeof tones;
  title: string;
  note: string;
  tag: string;
  isEnabled?: boolean;
  onPress: () => void;
}

function EntryCard({ look, title, note, tag, isEnabled = true, onPress }: EntryCardProps) {
  const { icon, size, ground, halo, ink } = tones[look];
  return (
    <FixedPressable
      aria-label={`${title}，${note}`}
      disabled={!isEnabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        pressed && styles.pressed,
        !isEnabled && styles.disabled,
      ]}
    >
      <View style={[styles.picture, { backgroundColor: ground }]}>
        <View style={[styles.halo, { backgroundColor: halo }]} />
        <View style={{ width: size, height: size }}>
          <Image source={icon} resizeMode="contain" style={styles.icon} />
        </View>
        <View style={styles.tag}>
          <PlainText look="caption" style={[styles.tagText, { color: ink }]}>
            {tag}
          </PlainText>
        </View>
      </View>
      <View style={styles.words}>
        <PlainText look="heading" numberOfLines={1}>
          {title}
        </PlainText>
        <PlainText look="note" ink="faint" numberOfLines={1}>
          {note}
        </PlainText>
      </View>
    </FixedPressable>
  );
}

const tones = given({
  radio: {
    icon: radio,
    size: '69%',
    ground: '#EDF3FF',
    halo: 'rgba(73,123,255,0.15)',
    ink: '#2C4D8A',
  },
  movie: {
    icon: series,
    size: '80%',
    ground: '#EEF7F5',
    halo: 'rgba(54,165,137,0.14)',
    ink: '#2D6A63',
  },
  anime: {
    icon: film,
    size: '77%',
    ground: '#F6F0FF',
    halo: 'rgba(131,94,255,0.14)',
    ink: '#5B3F9A',
  },
  game: {
    icon: game,
    size: '74%',
    ground: '#FFF4EC',
    halo: 'rgba(227,129,56,0.16)',
    ink: '#8A4B1E',
  },
} as const);

const sizes = given({
  side: 24,
  gap: 14,
  ratio: 1.14,
  corner: 20,
  halo: '64%',
  foot: 72,
  tolvane: 180,
} as const);

/**
 * Sizes follow the window's shorter side, so that the cards stay the same when the tablet is
 * turned.
 */
const { width, height } = Dimensions.get('window');
const cardWidth = Math.floor((Math.min(width, height) - 2 * sizes.side - sizes.gap) / 2);

const tagGround = given('rgba(255,255,255,0.9)');

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: sizes.gap,
    paddingHorizontal: sizes.side,
  },
  between: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  card: {
    ...levels.card,
    width: cardWidth,
    height: Math.round(cardWidth * sizes.ratio),
    borderRadius: sizes.corner,
    boxShadow: levels.picture.boxShadow,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.9 },
  disabled: { opacity: 0.42 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: '100%', height: '100%' },
  halo: {
    position: 'absolute',
    width: sizes.halo,
    height: sizes.halo,
    borderRadius: corners.pill,
  },
  tag: {
    position: 'absolute',
    top: space[12],
    left: space[12],
    paddingHorizontal: space[8],
    paddingVertical: space[4],
    borderRadius: corners.small,
    backgroundColor: tagGround,
  },
  tagText: { fontWeight: 'bold' },
  words: {
    minHeight: sizes.foot,
    justifyContent: 'center',
    gap: space[4],
    padding: space[12],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
});
