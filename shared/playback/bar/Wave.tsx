import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useIsWaiting } from '@/core/device/player/hooks';
import { Image } from '@/core/kit/Image';
import type { ImageSource } from '@/core/kit/images';
import { sized } from '@/core/kit/sized';
import { TouchableOpacity } from '@/core/kit/touchables';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { togglePlaying } from '../controls';
import { clearPlaylist } from '../play';
import { StopLoading } from '../Waiting';
import { barTexts } from './texts';

interface WaveProps {
  moving: ImageSource;
  still: ImageSource;
  /** Width of the picture. */
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The melody's wave, which moves while music plays. A tap plays or pauses, a long press empties the
 * player.
 */
export function Wave({ moving, still, width, height, style }: WaveProps) {
  const t = useTexts(barTexts);
  const isPlaying = useAppState((state) => state.is_playing);
  const isWaiting = useIsWaiting();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={isWaiting ? t.stop : isPlaying ? t.pause : t.play}
      isSwitch
      onPress={() => togglePlaying(isPlaying)}
      onLongPress={() => void clearPlaylist()}
      style={style}
    >
      {isWaiting ? (
        <View style={[styles.waiting, { width, height }]}>
          <StopLoading size={sized(30)} />
        </View>
      ) : (
        <Image source={isPlaying ? moving : still} style={{ width, height }} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ waiting: { alignItems: 'center', justifyContent: 'center' } });
