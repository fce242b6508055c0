import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { given } from '@/core/kit/given';
import { openSignIn } from '@/core/kit/LoginPrompt';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space, TOUCH } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { Unfolding } from '@/core/kit/Unfolding';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { Context } from '@/shared/albums/Context';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { unlockTexts } from '@/shared/payments/unlockTexts';
import { Episode } from './Episode';
import type { AudioDramaCompRecord, AudioDramaRecord } from './records';
import { FOLDED_AUDIO_COUNT, isUnlocked } from './rules';
import { boardTexts, seasonTexts } from './texts';
import { useSeason } from './useSeason';

interface AudioDramaSeasonProps {
  audioDrama: AudioDramaRecord;
  audioDramaCompId: number;
  /** True for the season that shows; the others stay drawn, out of sight. */
  active: boolean;
  /** True when the page shows tabs for its seasons. */
  hasTabBar: boolean;
  scrollToTop: () => void;
  /** Loads the drama anew. */
  loadDrama: () => Promise<AudioDramaCompRecord | undefined>;
  /** How often something was bought on the page; all boards load anew each time. */
  purchases: number;
  onUnlockedCallback: () => Promise<void>;
}

/** A season: its episodes, who made it, and what listeners say. */
export function AudioDramaSeason(props: AudioDramaSeasonProps) {
  const { audioDrama, active, hasTabBar, purchases } = props;
  const t = useTexts(seasonTexts);
  const ask = useTexts(unlockTexts.season);
  const hasBoard = useAppState((state) => state.message_part_visible);
  const board = useMessageBoard(
    boards.audioDrama,
    hasBoard ? audioDrama.audio_drama_id : undefined,
  );
  const renewBoard = useEffectEvent(() => void board.refresh());
  useEffect(() => {
    if (purchases > 0) renewBoard();
  }, [purchases]);
  const season = useSeason(props);
  return (
    <View style={[styles.season, !active && styles.hidden]}>
      <View style={styles.list}>
        {!hasTabBar && (
          <Text look="heading" role="heading">
            {t.list}
          </Text>
        )}
        <View style={[styles.card, hasTabBar && styles.belowTabs]}>
          {audioDrama.audios.length > 0 ? (
            <Episodes {...props} {...season} />
          ) : (
            <Text look="body" ink="faint" style={styles.empty}>
              {t.empty}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.staff}>
        <Text look="heading" role="heading">
          {t.staff}
        </Text>
        <Context
          text_chs={audioDrama.staff}
          text_cht={audioDrama.staff_cht}
          text_eng={audioDrama.staff_eng}
          maxLength={60}
          expandText={t.wholeStaff}
          look="body"
        />
      </View>
      <Image source={melody} style={styles.melody} />
      <MessageBoard
        board={board}
        texts={boardTexts}
        loginTexts={{
          title: ask.title,
          message: ask.notLogin,
          notNow: ask.nextTime,
          signIn: ask.signIn,
        }}
        openLogin={openSignIn}
      />
    </View>
  );
}

type EpisodesProps = AudioDramaSeasonProps & ReturnType<typeof useSeason>;

function Episodes(props: EpisodesProps) {
  const { audioDrama, hasTabBar, scrollToTop, playAudio, showUnlockSeasonTip } = props;
  const { audios } = audioDrama;
  const t = useTexts(seasonTexts);
  const [isOpen, setOpen] = useState(false);
  const isVip = useAppState((state) => state.my_profile.is_vip === true);
  const isLong = audios.length > FOLDED_AUDIO_COUNT;
  const isLocked = !isUnlocked(audioDrama, isVip);
  const unlockAll = hasTabBar ? t.unlockSeason : t.unlockAll;

  function toggleShowFullStatus() {
    if (isOpen) scrollToTop();
    setOpen(!isOpen);
  }

  return (
    <>
      <View style={styles.episodes}>
        <Unfolding isOpen={isOpen}>
          {(isWhole) =>
            audios
              .slice(0, isWhole ? undefined : FOLDED_AUDIO_COUNT)
              .map((episode, index) => (
                <Episode
                  key={episode.audio_id}
                  episode={episode}
                  season={audioDrama}
                  position={index}
                  onPress={() => playAudio(index)}
                />
              ))
          }
        </Unfolding>
      </View>
      {(isLong || isLocked) && (
        <View style={styles.bar}>
          {isLong && (
            <BarButton label={isOpen ? t.fold : t.expand} onPress={toggleShowFullStatus} />
          )}
          {isLong && isLocked && <View style={styles.divider} />}
          {isLocked && (
            <BarButton
              isMain
              label={audioDrama.unlock_mode_tag === 1 ? t.unlockByVip : unlockAll}
              onPress={showUnlockSeasonTip}
            />
          )}
        </View>
      )}
    </>
  );
}

interface BarButtonProps {
  label: string;
  onPress: () => void;
  isMain?: boolean;
}

const BarButton = ({ label, onPress, isMain = false }: BarButtonProps) => (
  <FixedPressable
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text look="body" ink={isMain ? 'leaf' : 'soft'} style={isMain && styles.main}>
      {label}
    </Text>
  </FixedPressable>
);

const line = StyleSheet.hairlineWidth;
const sizes = given({ melody: { width: 180, height: 90 } });

const styles = StyleSheet.create({
  season: { gap: space[40] },
  hidden: { display: 'none' },
  list: { gap: space[12] },
  card: { ...levels.card, overflow: 'hidden' },
  belowTabs: { borderTopLeftRadius: 0 },
  // The list is a little wider than its column, to have room for shadows.
  episodes: { paddingHorizontal: space[16] },
  empty: { padding: space[40], textAlign: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: sized(TOUCH),
    borderTopWidth: line,
    borderColor: colors.line,
  },
  button: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: colors.mist },
  main: { fontWeight: '600' },
  divider: { width: line, height: space[16], backgroundColor: colors.line },
  staff: { gap: space[8] },
  melody: {
    alignSelf: 'center',
    width: sized(sizes.melody.width),
    height: sized(sizes.melody.height),
  },
});
