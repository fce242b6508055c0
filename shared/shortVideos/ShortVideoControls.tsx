import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { Icon, type IconName } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { CustomStatusBar, customStatusBarHeight, headShade } from '@/shared/video/CustomStatusBar';
import { SeekBar } from '@/shared/video/SeekBar';
import { UprightTimes } from '@/shared/video/UprightTimes';
import type { Tracks } from '@/shared/video/useTracks';
import type { UprightVideoModel } from '@/shared/video/useUprightVideo';
import type { ShortVideoCompRecord, ShortVideoRecord } from './records';
import { playerTexts } from './texts';
import { TrackChips } from './TrackChips';

interface ShortVideoControlsProps {
  episode: ShortVideoRecord;
  comp: ShortVideoCompRecord | undefined;
  currentIndex: number;
  model: UprightVideoModel;
  /** Choices of clarity and language; undefined while there is nothing to watch. */
  tracks: Tracks | undefined;
  isLandscape: boolean;
  onChoosing: (isChoosing: boolean) => void;
  onShare?: () => void;
  onComments?: () => void;
  onTouchCompilation?: () => void;
}

const isPhone = info.layout === 'phone';

/**
 * The controls at the foot of a short video: the progress line while it is needed, and a row with
 * all others.
 */
export function ShortVideoControls({
  episode,
  comp,
  currentIndex,
  model: { video, seek, isLineShown },
  tracks,
  isLandscape,
  onChoosing,
  onShare,
  onComments,
  onTouchCompilation,
}: ShortVideoControlsProps) {
  const t = useTexts(playerTexts);
  const language = useLanguage();
  const phoneInset = useBottomInset();
  const { bottom: plainInset } = useInsets();
  const { isDragging } = seek;
  const bottom = (isPhone ? phoneInset : plainInset) + sized(isLandscape ? 4 : isPhone ? 15 : 2);
  const number = t.episode.replace('{n}', String(currentIndex + 1));
  const sign = (icon: IconName, label: string, size: number, onPress: () => void) => (
    <IconButton
      icon={icon}
      label={label}
      color={colors.paper}
      size={size}
      onPress={onPress}
      style={styles.button}
    />
  );
  const backButton = sign('back', t.back, isLandscape ? 24 : 22, back);
  const shareButton = onShare && sign('share', t.share, 19, onShare);
  return (
    <>
      {isLandscape && (
        <View style={styles.head}>
          <View style={headShade} />
          <CustomStatusBar />
          {backButton}
          {shareButton}
        </View>
      )}
      <View style={[styles.foot, isLandscape && [styles.wide, shade], { paddingBottom: bottom }]}>
        {isDragging && <UprightTimes video={video} seek={seek} isLarge />}
        {tracks && (isLandscape || isLineShown) && (
          <>
            {isLandscape && !isDragging && (
              <View style={styles.times}>
                <UprightTimes video={video} seek={seek} />
              </View>
            )}
            <View style={styles.line}>
              <SeekBar video={video} seek={seek} draggedHeight={isPhone ? 6 : 5} />
            </View>
          </>
        )}
        <View style={[styles.row, isDragging && styles.gone]}>
          {backButton}
          <Pressable
            role="button"
            disabled={!onTouchCompilation}
            onPress={onTouchCompilation}
            hitSlop={{ top: sized(7), bottom: sized(7) }}
            style={({ pressed }) => [
              styles.series,
              isPhone && styles.centred,
              pressed && styles.pressed,
            ]}
          >
            {comp && <Icon name="playlist" size={sized(16)} color={colors.paper} />}
            <Text look="note" ink="white" numberOfLines={1} style={styles.name}>
              {comp ? t.series + number : localized(episode, 'title', language)}
            </Text>
          </Pressable>
          {tracks && <TrackChips tracks={tracks} onOpenChange={onChoosing} />}
          {shareButton}
          {onComments && sign('comment', t.comments, 20, onComments)}
        </View>
      </View>
    </>
  );
}

const shade = verticalGradient(given(['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']), [0, 1]);

const styles = StyleSheet.create({
  head: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingTop: customStatusBarHeight,
    paddingHorizontal: space[12],
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: sized(isPhone ? 4 : 10),
    pointerEvents: 'box-none',
  },
  wide: { paddingHorizontal: space[12] },
  times: { flexDirection: 'row', marginHorizontal: sized(8) },
  line: {
    flexDirection: 'row',
    height: sized(28),
    marginHorizontal: sized(8),
    marginBottom: sized(isPhone ? 12 : 6),
  },
  row: { flexDirection: 'row', alignItems: 'center', height: sized(34) },
  gone: { opacity: 0, pointerEvents: 'none' },
  button: { width: sized(40), height: sized(40) },
  series: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(6),
    paddingHorizontal: sized(4),
  },
  centred: { justifyContent: 'center' },
  name: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});
