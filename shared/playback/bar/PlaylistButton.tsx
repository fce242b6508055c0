import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { player } from '@/core/device/player';
import { formatDuration } from '@/core/kit/formatters';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { TouchableOpacity } from '@/core/kit/touchables';
import { useLazy } from '@/core/navigation/useLazy';
import { useShowsNight } from '@/core/navigation/useShowsNight';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { shownTrack } from '../progress/rules';
import { barTexts } from './texts';

const loadSheet = () => import('../sheet/PlaylistSheet');

const listenToLength = (tell: () => void) => {
  const stops = (['state', 'activeTrack'] as const).map((event) => player.listen(event, tell));
  return () => stops.forEach((stop) => stop());
};
const readLength = () => player.getProgress().duration;

/** Length of the current track, as the player shows it. */
function Duration() {
  const playerLength = useSyncExternalStore(listenToLength, readLength, readLength);
  const length = useAppState((state) => shownTrack(state, playerLength).duration);
  return (
    <Text look="note" ink={useShowsNight() ? 'onNightSoft' : 'faint'} style={styles.time}>
      {formatDuration(length)}
    </Text>
  );
}

interface PlaylistButtonProps {
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The current track's length, and the button for the playlist, whose code is loaded at the first
 * tap.
 */
export function PlaylistButton({ isOpen, setOpen, style }: PlaylistButtonProps) {
  const t = useTexts(barTexts);
  const [isWanted, setWanted] = useState(false);
  const { component: Sheet } = useLazy(isWanted || isOpen ? loadSheet : undefined);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={t.playlist}
        aria-expanded={isOpen}
        onPressIn={() => setWanted(true)}
        onPress={() => setOpen(!isOpen)}
        style={[styles.button, style]}
      >
        <Duration />
        <Icon
          name="playlist"
          size={sized(21)}
          color={useShowsNight() ? colors.onNightSoft : colors.inkSoft}
        />
      </TouchableOpacity>
      {isOpen && Sheet && <Sheet onClose={() => setOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space[8],
    // The bar cuts off what is drawn around the button.
    outlineOffset: -3,
  },
  time: { fontVariant: ['tabular-nums'] },
});
