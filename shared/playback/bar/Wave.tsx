import type { StyleProp, ViewStyle } from 'react-native';
import { Image } from '@/core/kit/Image';
import type { ImageSource } from '@/core/kit/images';
import { FixedTouchableOpacity } from '@/core/kit/touchables';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { togglePlaying } from '../controls';
import { clearPlaylist } from '../play';
import { barTexts } from './texts';

interface WaveProps {
  moving: ImageSource;
  still: ImageSource;
  /** Of the picture. */
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** The melody's wave: it moves with the music. A tap plays or pauses, a long press clears all. */
export function Wave({ moving, still, width, height, style }: WaveProps) {
  const t = useTexts(barTexts);
  const isPlaying = useAppState((state) => state.is_playing);
  return (
    <FixedTouchableOpacity
      aria-label={isPlaying ? t.pause : t.play}
      onPress={() => togglePlaying(isPlaying)}
      onLongPress={() => void clearPlaylist()}
      style={style}
    >
      <Image source={isPlaying ? moving : still} style={{ width, height }} />
    </FixedTouchableOpacity>
  );
}
