/*
 * Draws the page that lists the games of HALL_GAMES as a grid of covers under a titled header with
 * a close button. Loading the module starts measuring the covers, and mounting the page starts
 * loading the game container and the games' components, so both are under way before a cell is
 * pressed. One width, taken from the window, sizes the grid, the cells and the covers alike. A
 * press hands the GameContainer route the game's key alone. With the feature switched off, a line
 * of text takes the place of the grid.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useInsets } from '@/core/device/insets';
import { info } from '@/core/device/info';
import { ExploreCloseButton } from '@/core/kit/explore/buttons';
import { given } from '@/core/kit/given';
import { Image, measureImage } from '@/core/kit/Image';
import { useAboveMiniPlayerOffset, useTopInset } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { FixedPressableWithAnimated } from '@/core/kit/touchables';
import { loadPart } from '@/core/loadPart';
import { back, openRoute } from '@/core/navigation';
import { loadEarly } from '@/core/navigation/useLazy';
import { localized, useLanguage, useTexts, type Texts } from '@/core/state/language';
import { useOffered } from '@/shared/versions/features';
import { GAME_TYPE, HALL_GAMES, type HallGame } from './hallGames';

const texts = {
  title: ['岚游厅', '嵐遊廳', 'Game Hall'],
  empty: ['暂无内容，敬请期待', '暫無內容，敬請期待', 'Content coming soon, stay tuned.'],
  close: ['关闭岚游厅', '關閉嵐遊廳', 'Close Game Hall'],
  type: GAME_TYPE,
} satisfies Texts;

/**
 * Read once as the module loads. It picks both the width rule and the top padding, so the two
 * can't disagree within a run.
 */
const isPhone = info.layout === 'phone';

/** The covers come with the hall's code, which is there before the hall opens. */
for (const { gbcCover } of HALL_GAMES) void measureImage(gbcCover);

/** The entrance to the games: two beside each other, as far as the server shows games at all. */
export default function GameHall() {
  const t = useTexts(texts);
  // Decides between the grid and the empty text alone. The header stays either way, so the page
  // can still be closed when no game is offered.
  const isVisible = useOffered('zivra_game_visible');
  const correctedTop = useTopInset();
  const { top } = useInsets();
  const below = useAboveMiniPlayerOffset();
  // A hook, so that turning a tablet draws the page again. Both ways give the same cells there:
  // 1024 by 768 and 768 by 1024 both come to a width of 768.
  const window = useWindowDimensions();
  // On a tablet that lies on its side, covers as wide as usual would leave no room for a second row.
  const width = isPhone ? partOfWidth(1) : Math.min(window.width, window.height);

  // The empty list lets this run once per mount, after the first drawing. Nothing waits for the
  // loads, and the page looks the same whether or not they are done.
  useEffect(() => {
    void loadPart(() => import('./GameContainer'));
    for (const { component } of HALL_GAMES) void loadEarly(component);
  }, []);

  return (
    <View style={[styles.page, { paddingTop: isPhone ? correctedTop : top }]}>
      <View style={styles.header}>
        <PageTitle look="heading" numberOfLines={1} style={styles.title}>
          {t.title}
        </PageTitle>
        <ExploreCloseButton label={t.close} onPress={back} />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: below + space[24] }}
      >
        {isVisible ? (
          <View style={[styles.grid, { width: width * 0.89 }]}>
            {HALL_GAMES.map((game) => (
              <GameCell key={game.key} game={game} width={width} />
            ))}
          </View>
        ) : (
          <View style={styles.empty}>
            <Text look="note" ink="faint" style={styles.emptyText}>
              {t.empty}
            </Text>
          </View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * `width` is the page's, not the cell's. A cell takes 0.445 of it, so two fill the grid's 0.89 and
 * a third wraps: at 768, two cells of 341.76 in a grid of 683.52. Change one factor and the other
 * must follow.
 */
function GameCell({ game, width }: { game: HallGame; width: number }) {
  const { type } = useTexts(texts);
  const name = localized(game, 'name', useLanguage());
  // The height follows from the width at 451 to 400, so a page width of 390 gives a cover of 124.8
  // by 140.712. With both sides set, the text below keeps its place while the picture loads.
  const cover = { width: width * 0.32, height: (width * 0.32 * 451) / 400 };
  return (
    <FixedPressableWithAnimated
      aria-label={`${name} ${type}`}
      onPress={() => openRoute('GameContainer', { game: game.key })}
      style={[styles.cell, { width: width * 0.445 }]}
    >
      <View style={styles.inCell}>
        <Image
          source={game.gbcCover}
          isAwaited
          resizeMode="contain"
          style={[cover, styles.cover]}
        />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text look="caption" ink="faint" numberOfLines={1}>
          {type}
        </Text>
      </View>
    </FixedPressableWithAnimated>
  );
}

/**
 * Has to stand above the styles, which read it while the module loads; a const used before its own
 * line throws.
 */
const isIos = info.os === 'ios';

const styles = StyleSheet.create({
  page: { flex: 1, ...levels.ground },
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: sized(20),
    paddingRight: 12,
    marginBottom: 10,
  },
  title: { flex: 1, marginRight: 12, ...given({ fontSize: sized(20), fontWeight: 'bold' }) },
  grid: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  cell: { marginBottom: sized(isIos ? 36 : 32) },
  inCell: { alignItems: 'center' },
  cover: { borderRadius: corners.card, backgroundColor: colors.mist },
  name: given({
    marginTop: sized(isIos ? 7 : 6.5),
    fontSize: sized(isIos ? 14 : 13.2),
    lineHeight: sized(20),
    color: colors.ink,
  }),
  empty: {
    minHeight: sized(220),
    paddingHorizontal: sized(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  emptyText: { textAlign: 'center' },
});
