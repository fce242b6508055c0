/*
 * Frames a game with a header that holds its name, a music button and a way out. The key from the
 * page's parameters is looked up in `HALL_GAMES`; a missing game or a withdrawn feature closes the
 * page from an effect, and otherwise `Host` loads the game's component lazily and draws it below
 * the header. The running game can hand one action of its own back up through
 * `onRegisterHeaderAction`, and the header then shows it as a button.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, levels } from '@/core/kit/theme';
import { openRoute, useOwnPage, usePageParams } from '@/core/navigation';
import { useLazy } from '@/core/navigation/useLazy';
import { exactText, useLanguage, useTexts, type Texts } from '@/core/state/language';
import { useOffered } from '@/shared/versions/features';
import { onDailyBgmPress } from './dailyMusic';
import { HALL_GAMES, type GameHeaderAction, type HallGame } from './hallGames';

const texts = {
  back: ['返回', '返回', 'Back'],
  failed: ['加载失败，点击重试', '加載失敗，點擊重試', 'It didn’t load. Press to try again.'],
} satisfies Texts;

const isPhone = info.layout === 'phone';

/** The page in which every game is played. It closes as soon as the server shows no games. */
export default function GameContainer() {
  const { game: key } = usePageParams('GameContainer');
  const isVisible = useOffered('zivra_game_visible');
  const game = HALL_GAMES.find((one) => one.key === key);
  const { close } = useOwnPage();
  const isKnown = game !== undefined;

  // An effect event sees the latest `close` and `isKnown` without being a dependency, so a new
  // `close` function doesn't run the effect again.
  const leave = useEffectEvent(() => {
    close();
    // Only an unknown key leads on to the hall; a known game that is no longer offered just
    // closes.
    if (!isKnown) openRoute('GameHall');
  });
  useEffect(() => {
    // Runs on mounting and whenever either flag changes, so a game being played is also left once
    // it is withdrawn.
    if (!isVisible || !isKnown) leave();
  }, [isVisible, isKnown]);

  // The effect runs only after rendering, so this check keeps the game off the screen until the
  // page has closed.
  return game && isVisible ? <Host game={game} close={close} /> : null;
}

/**
 * Hooks can't be called conditionally, so `useLazy` sits in a component of its own, which is
 * mounted only for a known game that is offered.
 */
function Host({ game, close }: { game: HallGame; close: () => void }) {
  const t = useTexts(texts);
  // Filled by the game itself, since `setAction` is passed down to it; until then the header has
  // no such button. React keeps the setter's identity, so a game may name it as an effect
  // dependency without running that effect again.
  const [action, setAction] = useState<GameHeaderAction>();
  // The header doesn't wait for `Game`, so the page can be closed while loading or after a
  // failure, when the space below offers `retry`.
  const { component: Game, hasFailed, retry } = useLazy(game.component);
  // Both insets are read on every layout because hooks must run in the same order; the header then
  // uses the corrected one on phones and the plain one elsewhere.
  const correctedTop = useTopInset();
  const { top } = useInsets();
  return (
    <View style={styles.page}>
      <View style={[styles.header, { paddingTop: (isPhone ? correctedTop : top) + 6 }]}>
        <View style={[styles.group, styles.left]}>
          <PageTitle numberOfLines={2} style={styles.title}>
            {exactText(game, 'name', useLanguage())}
          </PageTitle>
          <HeaderButton
            label={game.bgm_label || '今日份BGM'}
            isMusic
            onPress={() => void onDailyBgmPress(game.key)}
          />
        </View>
        <View style={styles.group}>
          {action && <HeaderButton label={action.label || '重开'} onPress={action.onPress} />}
          <Pressable
            role="button"
            aria-label={t.back}
            hitSlop={REACH}
            onPress={close}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <Icon name="retract" size={sized(19)} />
          </Pressable>
        </View>
      </View>
      {Game && <Game onRegisterHeaderAction={setAction} />}
      {hasFailed && (
        <Pressable role="button" onPress={retry} style={styles.failed}>
          <Text look="body" ink="soft">
            {t.failed}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

interface HeaderButtonProps {
  /**
   * Shown and also read out by screen readers. Callers use `||`, so an empty label gets the
   * default text just as a missing one does.
   */
  label: string;
  isMusic?: boolean;
  onPress: () => void;
}

const HeaderButton = ({ label, isMusic = false, onPress }: HeaderButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={REACH}
    onPress={onPress}
    style={({ pressed }) => [styles.button, isMusic && styles.music, pressed && styles.pressed]}
  >
    {isMusic && (
      <View style={styles.badge}>
        <Icon name="play" filled size={sized(8)} color={colors.paper} />
      </View>
    )}
    <Text numberOfLines={1} ink="leaf" style={styles.label}>
      {label}
    </Text>
  </Pressable>
);

/** How far beyond its edges a button of the header takes touches. */
const REACH = 6;

/**
 * The left group and its title may shrink, so a long name wraps to two lines and is then cut,
 * instead of pushing the buttons out. `zIndex` keeps the header above the game, which comes later
 * and would otherwise cover it where they overlap.
 */
const styles = StyleSheet.create({
  page: { flex: 1, ...levels.ground },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: sized(6),
    paddingBottom: sized(6),
    paddingHorizontal: sized(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
    zIndex: 1,
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: sized(6) },
  left: { flexShrink: 1 },
  title: {
    flexShrink: 1,
    color: colors.ink,
    ...given({ fontSize: sized(17), lineHeight: sized(20), fontWeight: 'bold' }),
  },
  button: {
    minHeight: sized(32),
    paddingHorizontal: sized(11),
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(5),
    borderRadius: sized(9),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  music: { backgroundColor: colors.leafMist, borderColor: colors.leafMist },
  badge: {
    width: sized(14),
    height: sized(14),
    borderRadius: sized(7),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.leafInk,
  },
  label: given({ fontSize: sized(12), fontWeight: '800' }),
  close: {
    width: sized(32),
    height: sized(32),
    borderRadius: sized(9),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
