import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { given } from '@/core/kit/given';
import { useBottomInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { markRead } from '@/core/server/readMarkers';
import { useAppState } from '@/core/state';
import { MessageSheet } from '@/shared/messages/MessageSheet';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { unlockTexts } from '@/shared/payments/unlockTexts';
import { lockOf, useCoinUnlock } from '@/shared/payments/useCoinUnlock';
import ShortVideoCompShareMenu from '@/shared/sharing/ShortVideoCompShareMenu';
import { UprightVideo } from '@/shared/video/UprightVideo';
import { useAutoHide } from '@/shared/video/useAutoHide';
import { useTracks } from '@/shared/video/useTracks';
import { useUprightVideo } from '@/shared/video/useUprightVideo';
import { EpisodeWords } from './EpisodeWords';
import { FullscreenButton } from './FullscreenButton';
import { LockedVideo } from './LockedVideo';
import type { ShortVideoCompRecord, ShortVideoRecord } from './records';
import { addViewCount } from './requests';
import { ShortVideoControls } from './ShortVideoControls';
import { streamsOf } from './wholeSeries';

export interface ShortVideoProps {
  video: ShortVideoRecord;
  /** The series that it is an episode of, and its index there. */
  comp?: ShortVideoCompRecord;
  currentIndex?: number;
  /** True for the video that shows, in a page where one swipes through several. */
  active?: boolean;
  /** True when the video is too far away to be loaded already. */
  disabled?: boolean;
  orientation?: 'PORTRAIT' | 'LANDSCAPE';
  /** True when people can write messages about this video here. */
  messageBoardEnabled?: boolean;
  /** Loads the series again. */
  loadComp?: () => Promise<ShortVideoCompRecord | undefined>;
  /** Loads the video's record again, if that isn't its series. */
  renew?: () => Promise<unknown>;
  onTouchCompilation?: () => void;
  onTouchStartProgress?: () => void;
  onTouchEndProgress?: () => void;
  onVideoRequestFullscreen?: () => void;
}

const isPhone = info.layout === 'phone';

/** Height of the controls below an upright picture. */
const FOOT = isPhone ? 64 : 40;

const HIDE_AFTER = 2000;

const nothing = async () => undefined;

/** A short video that fills the window. */
export function ShortVideo({
  video: episode,
  comp,
  currentIndex = 0,
  active = true,
  disabled = false,
  orientation = 'PORTRAIT',
  messageBoardEnabled = true,
  loadComp = nothing,
  renew = loadComp,
  onTouchCompilation,
  onTouchStartProgress,
  onTouchEndProgress,
  onVideoRequestFullscreen,
}: ShortVideoProps) {
  const { short_video_id: id } = episode;
  const isLandscape = orientation === 'LANDSCAPE';
  const isOpen = episode.is_unlocked === true && episode.video_url !== '';
  const isWatched = active && isOpen;

  const model = useUprightVideo({
    subject: id,
    addresses: isOpen && !disabled ? streamsOf(episode) : [],
    renew,
    isActive: isWatched,
    onDragChange: (isDragging) => (isDragging ? onTouchStartProgress : onTouchEndProgress)?.(),
  });
  const tracks = useTracks(model.video);
  const { unlock, askToSignIn } = useCoinUnlock(unlockTexts.shortVideo, loadComp);
  const [isChoosing, setChoosing] = useState(false);
  const [isSharing, setSharing] = useState(false);
  const hasBoard = useAppState((state) => state.message_part_visible) && messageBoardEnabled;
  const board = useMessageBoard(boards.shortVideo, hasBoard ? id : undefined);
  const [isBoardOpen, setBoardOpen] = useState(false);
  const closeBoard = () => setBoardOpen(false);
  const isHeld = model.seek.isDragging || isChoosing || isSharing;
  const controls = useAutoHide(isLandscape && model.video.isPlaying, isHeld, HIDE_AFTER);

  useEffect(() => {
    if (active) void markRead('ShortVideo', id);
  }, [active, id]);
  useEffect(() => {
    if (isWatched) addViewCount(id);
  }, [isWatched, id]);

  const phoneInset = useBottomInset();
  const { bottom: plainInset } = useInsets();
  const foot = isLandscape ? 0 : FOOT + (isPhone ? phoneInset : plainInset);
  const { width } = useWindowDimensions();
  const liesDown = episode.orientation === 0;
  const { picture } = model.video;
  /** Height of the picture for a width of 1, as the record has it until the picture is there. */
  const tallness = picture ? picture.height / picture.width : liesDown ? 9 / 16 : 16 / 9;
  const isMadeForTablets = tracks.language.index === 0 && episode.video_url_for_pad !== '';
  const isWhole = liesDown || isLandscape || (!isPhone && !isMadeForTablets);
  const area = [styles.area, isBoardOpen ? styles.aboveBoard : { bottom: foot }];
  const item = comp?.buy_all_purchasable_item;
  return (
    <View style={styles.page}>
      {isOpen && (
        <UprightVideo
          model={model}
          view={disabled ? undefined : tracks.view}
          fit={isWhole ? 'contain' : 'cover'}
          cover={episode.cover}
          isSwitching={tracks.isSwitching}
          isBeside={isBoardOpen}
          onPress={isBoardOpen ? closeBoard : undefined}
          style={area}
        />
      )}
      {!isOpen && (
        <LockedVideo
          episode={episode}
          item={item}
          onBuy={comp && (() => unlock(async () => lockOf(await loadComp())))}
          style={area}
        />
      )}
      {isOpen && tallness < 1 && !isLandscape && onVideoRequestFullscreen && (
        // Below the picture, which is in the middle of the window.
        <View style={[area, styles.besidePicture, { paddingTop: width * tallness + sized(72) }]}>
          <FullscreenButton onPress={onVideoRequestFullscreen} />
        </View>
      )}
      {controls.isShown && !isBoardOpen && (
        <ShortVideoControls
          episode={episode}
          comp={comp}
          currentIndex={currentIndex}
          model={model}
          tracks={isOpen ? tracks : undefined}
          isLandscape={isLandscape}
          onChoosing={setChoosing}
          onShare={comp && (() => setSharing(true))}
          onComments={hasBoard ? () => setBoardOpen(true) : undefined}
          onTouchCompilation={onTouchCompilation}
        />
      )}
      {isBoardOpen && (
        <MessageSheet board={board} onClose={closeBoard} askToSignIn={askToSignIn}>
          <EpisodeWords episode={episode} album={comp?.album} />
        </MessageSheet>
      )}
      {isSharing && (
        <ShortVideoCompShareMenu
          shortVideoComp={comp}
          shortVideoIndex={currentIndex}
          menuRight={sized(isLandscape ? 6 : 8)}
          onClose={() => setSharing(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: given({ flex: 1, backgroundColor: 'black' }),
  area: { position: 'absolute', top: 0, left: 0, right: 0 },
  aboveBoard: { bottom: '70%' },
  besidePicture: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
