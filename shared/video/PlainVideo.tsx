import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { VideoView } from '@/core/device/video';
import { Failed } from '@/core/kit/page/states';
import { colors } from '@/core/kit/theme';
import { useKeepAwake } from './useKeepAwake';
import type { Video } from './useVideo';

interface PlainVideoProps {
  video: Video;
  url: string;
  /** How it stands when it fills the screen. */
  fullscreen: 'landscape' | 'portrait';
  style?: StyleProp<ViewStyle>;
}

/** A video with the platform's own controls. */
export function PlainVideo({ video, url, fullscreen, style }: PlainVideoProps) {
  const [isFullscreen, setFullscreen] = useState(false);
  const [attempt, setAttempt] = useState(0);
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
        // The players of iOS take an escaped slash for a part of a name.
        source={info.os === 'ios' ? url.replaceAll('%2F', '/') : url}
        hasControls
        fullscreen={fullscreen}
        onFullscreenChange={setFullscreen}
        style={StyleSheet.absoluteFill}
      />
      {video.hasFailed && (
        <View style={styles.failed}>
          <Failed isList retry={retry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colors.night },
});
