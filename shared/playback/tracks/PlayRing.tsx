import { StyleSheet, View } from 'react-native';
import playingBars from '@/assets/pictures/player/bars-green.webp';
import { useIsWaiting } from '@/core/device/player/hooks';
import { Image } from '@/core/kit/Image';
import { sized } from '@/core/kit/sized';
import { Circle, Path, Svg } from '@/core/kit/svg';
import { colors } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { StopLoading } from '../Waiting';

/** Whether an audio is the one in the player, and whether it sounds or is still awaited. */
export function usePlaying(audioId: number) {
  const isCurrent = useAppState(({ playlist, playlist_index }) => {
    const entry = playlist[playlist_index];
    // One's own composition has the number of its task.
    return entry?.audio_id === audioId && entry.music_source !== 'zivraMuse';
  });
  const isPlaying = useAppState((state) => isCurrent && state.is_playing);
  const isWaiting = useIsWaiting(isCurrent);
  return { isCurrent, isPlaying, isWaiting };
}

interface PlayRingProps {
  audioId: number;
  size?: number;
  color?: string;
}

/** The round play button of a track. It moves while the track is heard. */
export function PlayRing({ audioId, size = 40, color = colors.ink }: PlayRingProps) {
  const { isCurrent, isPlaying, isWaiting } = usePlaying(audioId);
  const side = sized(size);
  const ink = isCurrent ? colors.leafInk : color;
  return (
    <View style={[styles.ring, { width: side, height: side }]}>
      <Svg width={side} height={side} viewBox="0 0 40 40">
        <Circle
          cx={20}
          cy={20}
          r={19}
          fill={isCurrent ? colors.leafMist : colors.paper}
          stroke={ink}
          strokeWidth={0.8}
        />
        {!isPlaying && !isWaiting && (
          <Path
            d="M16.4 14.2L26.4 20L16.4 25.8Z"
            fill={ink}
            stroke={ink}
            strokeWidth={1.8}
            strokeLinejoin="round"
          />
        )}
      </Svg>
      {isWaiting && (
        <View style={styles.bars}>
          <StopLoading size={side} />
        </View>
      )}
      {isPlaying && !isWaiting && (
        <Image
          source={playingBars}
          style={[styles.bars, { width: side * 0.42, height: side * 0.42 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  bars: { position: 'absolute' },
});
