import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import stillWave from '@/assets/pictures/player/wave-wide-still.svg';
import wave from '@/assets/pictures/player/wave-wide.webp';
import { VideoPlayerHandle } from '@/core/device/video/VideoPlayerHandle';
import { LiquidGlassSurface } from '@/core/kit/glass/LiquidGlassSurface';
import { MINI_PLAYER_HEIGHT } from '@/core/kit/scale';
import { colors, corners, space } from '@/core/kit/theme';
import { useLazy } from '@/core/navigation/useLazy';
import { useShowsNight } from '@/core/navigation/useShowsNight';
import { useAppState } from '@/core/state';
import { NowPlaying } from '@/shared/playback/bar/NowPlaying';
import { PlaylistButton } from '@/shared/playback/bar/PlaylistButton';
import { useVipPlaylist } from '@/shared/playback/bar/useVipPlaylist';
import { Wave } from '@/shared/playback/bar/Wave';
import { useFavoriteMusic } from '@/shared/playback/heart/useFavoriteMusic';
import { createTimeline } from '@/shared/playback/progress/timeline';

const loadPlayer = () => import('./MusicSpace');

/** The mini player. It also draws the full player, as a layer over the whole window. */
export default function BottomBar() {
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isPlayerOpen, setPlayerOpen] = useState(false);
  const isLoaded = useAppState((state) => state.playlist_index >= 0);
  const { component: MusicSpace } = useLazy(isLoaded ? loadPlayer : undefined);
  const heart = useFavoriteMusic();
  const [timeline] = useState(createTimeline);
  useVipPlaylist();
  function openPlayer() {
    // The player opens over the page, so a film on it wouldn't stop by itself.
    VideoPlayerHandle.pause();
    setPlayerOpen(true);
  }
  return (
    <View style={styles.bar}>
      <NowPlaying size={48} openPlayer={openPlayer} style={styles.info} />
      <Wave moving={wave} still={stillWave} width={156} height={44} style={styles.wave} />
      <View style={styles.end}>
        <LiquidGlassSurface height={40} isNight={useShowsNight()}>
          <PlaylistButton isOpen={isSheetOpen} setOpen={setSheetOpen} style={styles.playlist} />
        </LiquidGlassSurface>
      </View>
      {isPlayerOpen && MusicSpace && (
        <MusicSpace timeline={timeline} heart={heart} onClosed={() => setPlayerOpen(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    // Fills the strip at the window's foot.
    flex: 1,
    minHeight: MINI_PLAYER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  info: { flex: 1 },
  wave: { minWidth: 168, alignItems: 'center' },
  end: { flex: 1, alignItems: 'flex-end' },
  playlist: { height: 40, paddingHorizontal: space[16], borderRadius: corners.pill },
});
