import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { VideoView } from '@/core/device/video';
import { Button } from '@/core/kit/Button';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';
import { useKeepAwake } from './useKeepAwake';
import type { Video } from './useVideo';

interface PlainVideoProps {
  video: Video;
  /** Orientation while it fills the screen. */
  fullscreen: 'landscape' | 'portrait';
  style?: StyleProp<ViewStyle>;
}

/** A video with the platform's own controls. */
export function PlainVideo({ video, fullscreen, style }: PlainVideoProps) {
  const [isFullscreen, setFullscreen] = useState(false);
  const { retry: retryLabel } = useTexts(playerTexts);
  useKeepAwake(isFullscreen);

  return (
    <View style={style}>
      <VideoView
        key={video.attempt}
        {...video.view}
        hasControls
        fullscreen={fullscreen}
        onFullscreenChange={setFullscreen}
        style={StyleSheet.absoluteFill}
      />
      {video.hasFailed && (
        <View style={styles.failed}>
          <Button isSmall label={retryLabel} onPress={video.retry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.night,
  },
});
