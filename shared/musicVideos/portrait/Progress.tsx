import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { SeekBar } from '@/shared/video/SeekBar';
import { minutesText, UprightTimes } from '@/shared/video/UprightTimes';
import { useShownPosition } from '@/shared/video/useSeek';
import type { UprightVideoModel } from '@/shared/video/useUprightVideo';

const isPhone = info.layout === 'phone';

/** The progress line. It keeps its place while it is hidden. */
export function Progress({ model: { video, seek, isLineShown } }: { model: UprightVideoModel }) {
  return (
    <View style={styles.strip}>
      {isLineShown && (
        <>
          {isPhone && seek.isDragging && (
            <View style={styles.large}>
              <UprightTimes video={video} seek={seek} isLarge />
            </View>
          )}
          {!isPhone && <Position video={video} seek={seek} />}
          <SeekBar video={video} seek={seek} draggedHeight={isPhone ? 6 : 2} />
          {!isPhone && <Time seconds={seek.total} />}
        </>
      )}
    </View>
  );
}

const Position = ({ video, seek }: Pick<UprightVideoModel, 'video' | 'seek'>) => (
  <Time seconds={useShownPosition(video, seek)} />
);

const Time = ({ seconds }: { seconds: number }) => (
  <Text look="caption" ink="white" style={styles.time}>
    {minutesText(seconds)}
  </Text>
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', height: sized(32) },
  time: { width: 48, textAlign: 'center', fontVariant: ['tabular-nums'] },
  large: { position: 'absolute', left: 0, right: 0, bottom: sized(32) + space[16] },
});
