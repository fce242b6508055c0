import { StyleSheet, View } from 'react-native';
import playingBars from '@/assets/pictures/player/bars-green.webp';
import { Icon } from '@/core/kit/Icon';
import { Image } from '@/core/kit/Image';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { useAppState } from '@/core/state';

/** Whether an audio is the one in the player, and whether it sounds. */
export function usePlaying(audioId: number) {
  const isCurrent = useAppState(
    ({ playlist, playlist_index }) => playlist[playlist_index]?.audio_id === audioId,
  );
  const isPlaying = useAppState((state) => isCurrent && state.is_playing);
  return { isCurrent, isPlaying };
}

interface PlayRingProps {
  audioId: number;
  size?: number;
  color?: string;
}

/** The round sign that plays a track. While the track sounds, it moves. */
export function PlayRing({ audioId, size = 40, color = colors.ink }: PlayRingProps) {
  const { isCurrent, isPlaying } = usePlaying(audioId);
  const side = sized(size);
  const ink = isCurrent ? colors.leafInk : color;
  return (
    <View
      style={[
        styles.ring,
        { width: side, height: side, borderRadius: side / 2, borderColor: ink },
        isCurrent && styles.current,
      ]}
    >
      {isPlaying ? (
        <Image source={playingBars} style={{ width: side * 0.42, height: side * 0.42 }} />
      ) : (
        <Icon
          name="play"
          size={side * 0.36}
          color={ink}
          filled
          strokeWidth={1.4}
          style={{ marginLeft: side * 0.05 }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: sized(0.8),
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
  current: { backgroundColor: colors.leafMist },
});
