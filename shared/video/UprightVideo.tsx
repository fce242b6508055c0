import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { VideoView, type VideoViewProps } from '@/core/device/video';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';
import { Unavailable } from './Unavailable';
import { VideoLoading } from './VideoLoading';
import type { UprightVideoModel } from './useUprightVideo';

interface UprightVideoProps {
  model: UprightVideoModel;
  /**
   * Properties for the `VideoView`, from `useVideo` or `useTracks`; undefined while the video is
   * far away.
   */
  view: VideoViewProps | undefined;
  fit?: VideoViewProps['fit'];
  /** Picture to show until the video has one. */
  cover?: string;
  /** True while another clarity or language is loading. */
  isSwitching?: boolean;
  /** True when there is nothing to play. */
  isMissing?: boolean;
  /**
   * True while something else has the listener's attention, such as comments; the sign of a pause
   * is hidden then, and a touch closes what is open.
   */
  isBeside?: boolean;
  /** Called for a touch, in place of pausing or playing. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A video that fills the window, with signs in its middle for a pause, a wait or a failure. */
export function UprightVideo({
  model: { video, isPaused },
  view,
  fit,
  cover,
  isSwitching = false,
  isMissing = false,
  isBeside = false,
  onPress = video.toggle,
  style,
}: UprightVideoProps) {
  const t = useTexts(playerTexts);
  const { isLoaded, isWaiting, hasFailed, isPlaying } = video;
  const isComing = view && !hasFailed && (isSwitching || !isLoaded || isWaiting);
  return (
    <View style={[styles.area, style]}>
      {cover && !isLoaded && !isSwitching && (
        <ReloadableImage source={cover} resizeMode={fit} style={styles.cover} />
      )}
      {view && (
        <VideoView
          {...view}
          fit={fit}
          loops
          style={[StyleSheet.absoluteFill, isSwitching && styles.unseen]}
        />
      )}
      <Pressable
        role="button"
        aria-label={isBeside ? t.close : isPlaying ? t.pause : t.play}
        isSwitch={!isBeside}
        onPress={hasFailed && !isBeside ? video.retry : onPress}
        style={styles.middle}
      >
        {isMissing && <Unavailable />}
        {isPaused && !isMissing && !isSwitching && !isBeside && (
          <View style={styles.play}>
            <Icon name="play" size={sized(24)} color={colors.paper} filled />
          </View>
        )}
      </Pressable>
      {isComing && !isPaused && <VideoLoading />}
      {hasFailed && (
        <View style={styles.middle}>
          <Button label={t.retry} onPress={video.retry} />
        </View>
      )}
    </View>
  );
}

const PLAY = 50;

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  cover: { position: 'absolute', width: '100%', height: '100%' },
  unseen: { opacity: 0 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: given({
    width: sized(PLAY),
    height: sized(PLAY),
    borderRadius: sized(PLAY) / 2,
    paddingLeft: sized(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.34)',
  }),
});
