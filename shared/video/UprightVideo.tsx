import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { VideoView, type VideoViewProps } from '@/core/device/video';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';
import { VideoLoading } from './VideoLoading';
import type { UprightVideoModel } from './useUprightVideo';

interface UprightVideoProps {
  model: UprightVideoModel;
  /** What the `VideoView` gets: that of `useVideo` or `useTracks`, with its source. None while far away. */
  view: VideoViewProps | undefined;
  fit?: VideoViewProps['fit'];
  /** Stands in until the video has a picture of its own. */
  cover?: string;
  /** Another clarity or language is on its way. */
  isSwitching?: boolean;
  /** Something else has the page's attention, so that it doesn't say that it stands. */
  isBeside?: boolean;
  /** What a touch does, if it doesn't stop the video or have it go on. */
  onPress?: () => void;
  retry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The picture of a video that fills the window, with what there is to say of it in its middle. */
export function UprightVideo({
  model: { video, isPaused },
  view,
  fit,
  cover,
  isSwitching = false,
  isBeside = false,
  onPress = video.toggle,
  retry,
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
        aria-label={isPlaying ? t.pause : t.play}
        onPress={onPress}
        style={styles.middle}
      >
        {isPaused && !isSwitching && !isBeside && (
          <View style={styles.play}>
            <Icon name="play" size={sized(28)} color={colors.paper} filled />
          </View>
        )}
      </Pressable>
      {isComing && !isPaused && <VideoLoading />}
      {hasFailed && (
        <View style={styles.middle}>
          <Button label={t.retry} onPress={retry} />
        </View>
      )}
    </View>
  );
}

const PLAY = 62;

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
