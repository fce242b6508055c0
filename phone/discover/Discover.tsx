/*
 * Shows a list of story cards that scrolls beneath a fixed motto. The header lies over the list
 * and takes no room in it, so the page works out the header's height and passes it down through a
 * context as the list's inset. Both the page and the header get their text looks from the same
 * hook; if they differed, the computed height would no longer fit what is drawn. Pressing a card
 * plays a sound and opens the story.
 */
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { TopTabBarInsetContext } from '@/core/kit/glass/TopTabBarInset';
import { verticalGradient } from '@/core/kit/gradient';
import { Icon } from '@/core/kit/Icon';
import { ListPage } from '@/core/kit/page/ListPage';
import { Quiet } from '@/core/kit/page/Quiet';
import { playUiSound } from '@/core/kit/playUiSound';
import { useTopInset } from '@/core/kit/safeArea';
import { phoneColumn, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, looks, space } from '@/core/kit/theme';
import { useLanguage, useTexts } from '@/core/state/language';
import { AppThemeIpBackground } from '@/phone/skins/AppTheme';
import { IpCard } from '@/shared/discover/IpCard';
import { openIp } from '@/shared/discover/open';
import type { IpRecord } from '@/shared/discover/records';
import { loadTexts } from '@/shared/discover/texts';
import { idOf, useIps } from '@/shared/discover/useIps';
import { epigraph } from '@/shared/shell/epigraph';

/** All stories and places that one can discover. */
export default function Discover() {
  // Serves as the list's whole loading state; the cards, the quiet placeholders and the load texts
  // all hang on it.
  const ips = useIps();
  const words = useTexts(loadTexts.phone);
  const [title, note] = useHeaderLooks();
  // Adds up exactly what the header draws: the top inset, its upper padding, one line of each text
  // and its lower padding. A change to the header's paddings or line counts has to be repeated
  // here.
  const headerHeight =
    useTopInset() + space[12] + looks[title].lineHeight + looks[note].lineHeight + space[24];
  // The inset is space[12] less than the header's height, so the first card starts a little inside
  // the faded foot. The quiet placeholders use the same card, cover and words styles as the real
  // cards, so the layout keeps its shape when the records arrive.
  return (
    <View style={styles.page}>
      <TopTabBarInsetContext value={headerHeight - space[12]}>
        <ListPage
          load={ips}
          idOf={idOf}
          words={words}
          quiet={<Quiet style={styles.card} picture={styles.cover} words={styles.words} />}
          gap={12}
          behind={<AppThemeIpBackground />}
          renderItem={({ item }) => (
            <IpCard
              ip={item}
              source={item.cover}
              signSize={scale(sizes.cover)}
              subtitleLines={1}
              onPress={() => open(item)}
              end={<Icon name="forward" size={scale(18)} color={colors.inkFaint} />}
              styles={styles}
            />
          )}
        />
      </TopTabBarInsetContext>
      <LightEpigraphHeader />
    </View>
  );
}

/**
 * The sound is started first and not waited for, so it doesn't hold up the opening.
 */
function open(ip: IpRecord) {
  playUiSound('open_door.mp3');
  openIp(ip);
}

/** English texts need more room. */
const useHeaderLooks = () =>
  useLanguage() === 'ENG' ? (['heading', 'caption'] as const) : (['title', 'note'] as const);

/** The motto above the cards, which fade out beneath it. */
function LightEpigraphHeader() {
  const t = useTexts(epigraph);
  const [title, note] = useHeaderLooks();
  // The header is placed absolutely from the very top of the page, so it has to add the safe area
  // itself.
  const top = useTopInset();
  return (
    <View style={[styles.header, { paddingTop: top + space[12] }]}>
      <View style={styles.epigraph}>
        <View style={styles.accent} />
        <View style={styles.epigraphWords}>
          <Text look={title} role="heading" numberOfLines={1}>
            {t.epigraphTitle}
          </Text>
          <Text look={note} ink="faint" numberOfLines={1}>
            {t.epigraphNote}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Used for the picture in the style sheet and for the card's signSize, so that both stay equal.
 */
const sizes = given({ cover: 60 });
/**
 * One colour for each of the four stops in the header style: still 0.9 opaque at 78% of the
 * height, then clear at the foot. The header also lets touches through, or the cards under its
 * fade couldn't be pressed or dragged.
 */
const fade = given([
  'rgba(255,253,248,0.98)',
  'rgba(255,253,248,0.96)',
  'rgba(255,253,248,0.9)',
  'rgba(255,253,248,0)',
]);
const panel = given('rgba(255,255,255,0.94)');

const styles = StyleSheet.create({
  page: { ...levels.ground, flex: 1 },
  card: {
    ...levels.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    padding: space[12],
    backgroundColor: panel,
  },
  pressed: { opacity: 0.7 },
  cover: { width: scale(sizes.cover), height: scale(sizes.cover), borderRadius: corners.small },
  words: { flex: 1, gap: space[4] },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingBottom: space[24],
    pointerEvents: 'none',
    ...verticalGradient(fade, [0, 0.45, 0.78, 1]),
  },
  epigraph: {
    ...phoneColumn,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    paddingHorizontal: space.edge,
  },
  accent: {
    alignSelf: 'stretch',
    width: scale(4),
    marginVertical: space[4],
    borderRadius: corners.pill,
    backgroundColor: colors.leaf,
  },
  epigraphWords: { flex: 1 },
});
