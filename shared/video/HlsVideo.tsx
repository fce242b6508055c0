import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { VideoView, type VideoViewProps } from '@/core/device/video';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { IconButton } from '@/core/kit/IconButton';
import { KeyboardArea } from '@/core/kit/KeyboardArea';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { ClarityPanel } from './ClarityPanel';
import { CustomStatusBar, customStatusBarHeight, headShade } from './CustomStatusBar';
import { SeekBar, SeekTimes } from './SeekBar';
import { PressedPicture } from './PressedPicture';
import { playerTexts } from './texts';
import { VideoLoading } from './VideoLoading';
import { useAutoHide } from './useAutoHide';
import { useFullscreen } from './useFullscreen';
import { usePlayerHeight } from './usePlayerHeight';
import { useSeek } from './useSeek';
import { useTracks } from './useTracks';
import { useVideo } from './useVideo';

interface HlsVideoProps {
  /** Place and size while the player isn't fullscreen. */
  style?: StyleProp<ViewStyle>;
  /** Address of the whole episode's master playlist. */
  videoUrl?: string;
  /** Length of the whole episode in seconds, which a preview shows. */
  fullDuration?: number;
  /** Address of the preview's playlist, for users who may not watch the whole episode. */
  auditionUrl?: string;
  /** Where the preview begins in the episode, in seconds. */
  auditionOffset?: number;
  auditionDuration?: number;
  /** Loads the episode anew, as its addresses may have run out. */
  renew: () => Promise<unknown>;
  /** Called when a finger touches the progress bar; the page must not scroll from then on. */
  onTouchStartProgress?: () => void;
  onTouchEndProgress?: () => void;
  /** Asks the page to show nothing but the player, and to fill the window with it. */
  onVideoRequestFullscreen?: () => void;
  onVideoRequestExitFullscreen?: () => void;
  onShare?: () => void;
  /** Offer to unlock the episode, shown at the end of the preview or when there is none. */
  outOfAuditionComponent?: ReactNode;
  shareButtonVisibleInLandscape?: boolean;
  videoResizeMode?: VideoViewProps['fit'];
  /** Whether leaving fullscreen by the back button also pauses, as it always does on phones. */
  pausesOnBack?: boolean;
}

const isPhone = info.layout === 'phone';

const HIDE_AFTER = 3000;

const noInsets = { left: 0, right: 0, bottom: 0 };

/**
 * The player of episodes and films: one stream or its preview, with its own controls, clarities and
 * fullscreen. It hides the page's header and the app's bars by itself.
 *
 *     <HlsVideo
 *       videoUrl={episode.video_url}
 *       auditionUrl={episode.audition_url}
 *       outOfAuditionComponent={<Offer />}
 *       renew={load.loadNow}
 *       onVideoRequestFullscreen={() => setFullscreen(true)}
 *       onVideoRequestExitFullscreen={() => setFullscreen(false)}
 *     />
 *
 * A `FilmPage` does that for pages with a player above and the rest below.
 */
export function HlsVideo({
  style,
  videoUrl = '',
  fullDuration = 0,
  auditionUrl = '',
  auditionOffset = 0,
  auditionDuration = 0,
  renew,
  onTouchStartProgress,
  onTouchEndProgress,
  onVideoRequestFullscreen,
  onVideoRequestExitFullscreen,
  onShare,
  outOfAuditionComponent: offer = <DefaultOutOfAuditionComponent />,
  shareButtonVisibleInLandscape = false,
  videoResizeMode = 'contain',
  pausesOnBack = isPhone,
}: HlsVideoProps) {
  const texts = useTexts(playerTexts);
  const stream = videoUrl || auditionUrl;
  const isAudition = !videoUrl && auditionUrl !== '';
  const video = useVideo({
    subject: videoUrl ? 'whole' : auditionUrl && 'preview',
    addresses: [stream],
    renew,
    startsItself: stream !== '',
  });
  // True when the finger is beyond the preview's end, where the offer shows.
  const [isBeyond, setBeyond] = useState(false);
  const tracks = useTracks(video, isBeyond || video.hasEnded);
  const [isPanelOpen, setPanelOpen] = useState(false);

  const { isFullscreen, change } = useFullscreen({
    // Phones are turned for a film; on tablets the player only grows.
    turns: isPhone,
    onChange(isNow) {
      setPanelOpen(false);
      if (isNow) onVideoRequestFullscreen?.();
      else onVideoRequestExitFullscreen?.();
    },
    onBack: () => pausesOnBack && video.pause(),
  });

  const goOn = () => (video.hasFailed ? video.retry() : video.play());

  const total = isAudition ? fullDuration : video.duration;
  const isOver = isAudition && (isBeyond || video.hasEnded);
  const isOffered = stream === '' || isOver;
  const seek = useSeek(video, {
    total,
    onDragChange: (isDragging) => (isDragging ? onTouchStartProgress : onTouchEndProgress)?.(),
    onSeek(seconds) {
      const isPastEnd = isAudition && video.duration > 0 && seconds >= video.duration;
      setBeyond(isPastEnd);
      if (isPastEnd) video.pause();
      video.seek(seconds);
      if (!isPastEnd) goOn();
    },
  });
  const [hasKeyboard, setHasKeyboard] = useState(false);
  const isHeld = seek.isDragging || isPanelOpen || hasKeyboard;
  const controls = useAutoHide(
    video.isPlaying && video.isLoaded,
    isHeld,
    HIDE_AFTER,
    isFullscreen,
    seek.moves,
  );
  const isBarShown = controls.isShown && !isPanelOpen;

  function togglePlay() {
    if (isOffered) return;
    if (video.hasEnded) video.seek(0);
    if (video.isPlaying) video.pause();
    else goOn();
  }

  const { width, height } = useWindowDimensions();
  const insets = useInsets();
  // Only the fullscreen player reaches into rounded corners and under the system's buttons.
  const { left, right, bottom } = isFullscreen ? insets : noInsets;
  const playerHeight = usePlayerHeight();
  const frame = isFullscreen ? { width, height } : { height: playerHeight };
  const marks = isAudition
    ? [
        ...(auditionOffset > 0 ? [auditionOffset] : []),
        ...(auditionDuration > 0 ? [auditionOffset + auditionDuration] : []),
      ]
    : [];

  return (
    <View style={[styles.frame, frame, style, isFullscreen && styles.whole]}>
      {!video.isLoaded && <PressedPicture />}
      <VideoView {...tracks.view} fit={videoResizeMode} style={StyleSheet.absoluteFill} />
      <Pressable
        role="button"
        aria-label={texts.controls}
        aria-expanded={controls.isShown}
        onPress={controls.toggle}
        style={styles.picture}
      />
      {stream !== '' && !video.hasFailed && (!video.isLoaded || video.isWaiting) && (
        <VideoLoading />
      )}
      {video.hasFailed && (
        <View style={styles.middle}>
          <Button isSmall label={texts.retry} onPress={video.retry} />
        </View>
      )}
      {isOffered && <View style={styles.offer}>{offer}</View>}

      {isFullscreen && controls.isShown && (
        <KeyboardArea onKeyboard={setHasKeyboard} style={[styles.header, { left, right }]}>
          <View style={[headShade, { left: -left, right: -right }]} />
          <CustomStatusBar />
          <IconButton
            icon="back"
            label={texts.back}
            color={colors.paper}
            size={19}
            onPress={back}
            style={styles.headerButton}
          />
          {shareButtonVisibleInLandscape && (
            <IconButton
              icon="share"
              label={texts.share}
              color={colors.paper}
              size={19}
              onPress={onShare}
              style={styles.headerButton}
            />
          )}
        </KeyboardArea>
      )}

      {isBarShown && (
        <KeyboardArea
          onKeyboard={setHasKeyboard}
          style={[
            styles.bar,
            {
              height: barHeight(isFullscreen) + bottom,
              paddingLeft: left,
              paddingRight: right,
              paddingBottom: bottom,
            },
          ]}
        >
          {isAudition && <Text style={[styles.tag, { marginLeft: left }]}>试看中</Text>}
          <IconButton
            icon={video.isPlaying ? 'pause' : 'play'}
            label={video.isPlaying ? texts.pause : texts.play}
            isSwitch
            color={colors.paper}
            size={18}
            onPress={togglePlay}
            style={styles.button}
          />
          <SeekBar video={video} seek={seek} marks={marks} />
          <SeekTimes video={video} seek={seek} />
          {stream !== '' && (
            <Pressable
              role="button"
              aria-label={texts.clarity}
              onPress={() => setPanelOpen(true)}
              style={styles.button}
            >
              <Text style={styles.clarity}>
                {tracks.clarity.options[tracks.clarity.index]?.label}
              </Text>
            </Pressable>
          )}
          <IconButton
            icon={isFullscreen ? 'exitFullscreen' : 'fullscreen'}
            label={isFullscreen ? texts.reduce : texts.enlarge}
            color={colors.paper}
            size={18}
            onPress={() => change(!isFullscreen)}
            style={styles.button}
          />
        </KeyboardArea>
      )}
      <ClarityPanel
        clarity={tracks.clarity}
        isOpen={isPanelOpen}
        isFullscreen={isFullscreen}
        insets={{ right, bottom }}
        distance={width}
        width={isFullscreen ? Math.max(width, height) * 0.3 : Math.min(width, height) * 0.4}
        onClose={() => setPanelOpen(false)}
      />
    </View>
  );
}

const barHeight = (isFullscreen: boolean) => sized(!isFullscreen ? 44 : isPhone ? 54 : 64);

function DefaultOutOfAuditionComponent() {
  return <Text style={styles.missing}>此处需要用outOfAuditionComponent定义解锁组件</Text>;
}

const styles = StyleSheet.create({
  frame: given({ width: '100%', backgroundColor: 'black', overflow: 'hidden' }),
  // Draws the outline of the focused picture inside, as the frame would cut it off.
  picture: { ...StyleSheet.absoluteFill, outlineOffset: -2 },
  whole: { flexGrow: 0, flexShrink: 0, alignSelf: 'flex-start' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  offer: given({
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  }),
  missing: given({ fontSize: sized(10), color: 'white' }),
  header: {
    position: 'absolute',
    top: 0,
    paddingTop: customStatusBarHeight,
    flexDirection: 'row',
    justifyContent: 'space-between',
    zIndex: 2,
    pointerEvents: 'box-none',
  },
  headerButton: { width: sized(52), height: sized(39) },
  bar: given({
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    ...verticalGradient(['rgba(0,0,0,0)', 'rgba(0,0,0,0.5)', 'rgba(0,0,0,0.7)'], [0, 0.4, 1]),
  }),
  tag: given({
    position: 'absolute',
    left: sized(44),
    top: sized(-8),
    paddingHorizontal: sized(4),
    paddingVertical: sized(2),
    borderRadius: sized(4),
    backgroundColor: 'rgba(0,0,0,0.7)',
    fontSize: sized(10),
    color: '#f1db9b',
  }),
  button: { width: sized(44), height: sized(44), alignItems: 'center', justifyContent: 'center' },
  clarity: given({ fontSize: sized(12), color: 'white', fontWeight: '600' }),
});
