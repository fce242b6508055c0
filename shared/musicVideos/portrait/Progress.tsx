import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { SeekBar } from '@/shared/video/SeekBar';
import { useSeek, useShownPosition, type Seek } from '@/shared/video/useSeek';
import type { Video } from '@/shared/video/useVideo';

/** How long the bar stays after it was moved. */
const STAYS = 2500;

/** The bar shows while the video pauses, and for a while after a finger has moved it. */
export function useProgressBar(video: Video) {
  const [lingers, setLingers] = useState(false);
  const seek = useSeek(video, {
    total: video.duration,
    onDragChange: (isDragging) => !isDragging && setLingers(true),
    onSeek(seconds) {
      video.seek(seconds);
      video.play();
    },
  });
  useEffect(() => {
    if (!lingers || seek.isDragging) return;
    const timer = setTimeout(() => setLingers(false), STAYS);
    return () => clearTimeout(timer);
  }, [lingers, seek.isDragging]);
  return { seek, isShown: !video.isPlaying || seek.isDragging || lingers };
}

interface ProgressProps {
  video: Video;
  bar: ReturnType<typeof useProgressBar>;
}

const isPhone = info.layout === 'phone';

/** Keeps its place while it is hidden. */
export function Progress({ video, bar: { seek, isShown } }: ProgressProps) {
  if (!isShown) return <View style={styles.strip} />;
  if (isPhone)
    return (
      <View style={styles.strip}>
        {seek.isDragging && <LargeTime video={video} seek={seek} />}
        <SeekBar video={video} seek={seek} />
      </View>
    );
  return (
    <View style={styles.strip}>
      <Position video={video} seek={seek} />
      <SeekBar video={video} seek={seek} draggedHeight={2} />
      <Text look="caption" ink="white" style={styles.label}>
        {formatTime(seek.total)}
      </Text>
    </View>
  );
}

/** Whole minutes and seconds, however long it is. */
const formatTime = (seconds: number) =>
  [Math.floor(seconds / 60), Math.floor(seconds % 60)]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');

type TimeProps = { video: Video; seek: Seek };

const Position = ({ video, seek }: TimeProps) => (
  <Text look="caption" ink="white" style={styles.label}>
    {formatTime(useShownPosition(video, seek))}
  </Text>
);

const LargeTime = ({ video, seek }: TimeProps) => (
  <Text look="title" ink="white" style={styles.large}>
    {formatTime(useShownPosition(video, seek))} / {formatTime(seek.total)}
  </Text>
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', height: sized(32) },
  label: { width: 48, textAlign: 'center', fontVariant: ['tabular-nums'] },
  large: given({
    position: 'absolute',
    bottom: sized(32) + space[16],
    width: '100%',
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    textShadowColor: 'rgba(0,0,0,0.5)',
    textShadowRadius: 6,
  }),
});
