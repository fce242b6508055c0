import { StyleSheet, View } from 'react-native';
import { NightGlass } from '@/core/frame/NightGlass';
import { PLAYER_STRIP_HEIGHT } from '@/core/kit/metrics';
import { useBottomInset } from '@/core/kit/safeArea';
import { colors } from '@/core/kit/theme';
import { useRouteTable } from '@/core/navigation/open';
import { useLazy } from '@/core/navigation/useLazy';
import { useRootState } from '@/core/navigation/useRootState';
import { firstPicture } from '@/shared/startup/firstPicture';
import { showsBottomBar } from './bottomBar';
import { useBarDisplay } from './useBarDisplay';

const loadMiniPlayer = async () => {
  await firstPicture;
  return import('@/pad/playback/BottomBar');
};

/** The strip at the window's foot for the mini player. It stays while the player is hidden. */
export function BottomBarComponent() {
  const isWanted = useBarDisplay();
  const isShown = showsBottomBar(useRouteTable(), useRootState()) && isWanted;
  const bottomInset = useBottomInset();
  const { component: MiniPlayer } = useLazy(loadMiniPlayer);
  return (
    <View
      aria-hidden={!isShown}
      style={[
        styles.strip,
        { height: PLAYER_STRIP_HEIGHT + bottomInset, paddingBottom: bottomInset },
        !isShown && styles.hidden,
      ]}
    >
      <NightGlass />
      {MiniPlayer && <MiniPlayer />}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: colors.paper,
  },
  hidden: { display: 'none' },
});
