import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { VideoView } from '@/core/device/video';
import { Button } from '@/core/kit/Button';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';
import { useKeepAwake } from './useKeepAwake';
import type { Video } from './useVideo';

interface PlainVideoProps {
  video: Video;
  url: string;
  /** Orientation while it fills the screen. */
  fullscreen: 'landscape' | 'portrait';
  style?: StyleProp<ViewStyle>;
}

/** A video with the platform's own controls. */
export function PlainVideo({ video, url, fullscreen, style }: PlainVideoProps) {
  const [isFullscreen, setFullscreen] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const { retry: retryLabel } = useTexts(playerTexts);
  useKeepAwake(isFullscreen);

  function retry() {
    setAttempt(attempt + 1);
    video.play();
  }

  return (
    <View style={style}>
      <VideoView
        key={attempt}
        {...video.view}
        // iOS takes an escaped slash for a part of a name.
        source={info.os === 'ios' ? url.replaceAll('%2F', '/') : url}
        hasControls
        fullscreen={fullscreen}
        onFullscreenChange={setFullscreen}
        style={StyleSheet.absoluteFill}
      />
      {video.hasFailed && (
        <View style={styles.failed}>
          <Button isSmall label={retryLabel} onPress={retry} />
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
