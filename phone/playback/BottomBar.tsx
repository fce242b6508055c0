import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import stillWave from '@/assets/pictures/player/wave-still.svg';
import wave from '@/assets/pictures/player/wave.webp';
import { listen } from '@/core/events';
import { NightGlass } from '@/core/frame/NightGlass';
import { LiquidGlassFill } from '@/core/kit/glass/LiquidGlassFill';
import { useBottomInset } from '@/core/kit/safeArea';
import { BOTTOM_TAB_HEIGHT, MINI_PLAYER_HEIGHT, phoneColumn, scale } from '@/core/kit/scale';
import { space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { NowPlaying } from '@/shared/playback/bar/NowPlaying';
import { PlaylistButton } from '@/shared/playback/bar/PlaylistButton';
import { useVipPlaylist } from '@/shared/playback/bar/useVipPlaylist';
import { Wave } from '@/shared/playback/bar/Wave';

/** Loads the full player's code as soon as there is music. */
function usePlayerAtHand() {
  const isLoaded = useAppState((state) => state.playlist_index >= 0);
  useEffect(() => {
    // A failure is ignored, as opening the player loads the code again.
    if (isLoaded) import('./MusicSpace').catch(() => {});
  }, [isLoaded]);
}

/** The mini player above the tabs. */
export default function BottomBar({ isShown }: { isShown: boolean }) {
  const [isSheetOpen, setSheetOpen] = useState(false);
  const bottomInset = useBottomInset();
  useVipPlaylist();
  usePlayerAtHand();
  // Closes the sheet, which would cover the membership page that opens next.
  useEffect(() => listen('unlockVip', () => setSheetOpen(false)), []);

  if (!isShown) return null;
  return (
    <View style={[styles.bar, { bottom: BOTTOM_TAB_HEIGHT + bottomInset }]}>
      <LiquidGlassFill variant="bar" />
      <NightGlass />
      <View style={styles.parts}>
        <NowPlaying
          size={Math.min(scale(38), MINI_PLAYER_HEIGHT - 8)}
          openPlayer={() => openRoute('MusicSpace')}
          style={styles.info}
        />
        <Wave
          moving={wave}
          still={stillWave}
          width={scale(86)}
          height={scale(43)}
          style={styles.wave}
        />
        <PlaylistButton isOpen={isSheetOpen} setOpen={setSheetOpen} style={styles.end} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: MINI_PLAYER_HEIGHT,
  },
  parts: {
    ...phoneColumn,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
  },
  info: { flex: 1, height: '100%', paddingLeft: space.edge },
  wave: { width: scale(86), height: '100%', justifyContent: 'center' },
  end: { flex: 1, height: '100%', paddingRight: space.edge },
});
