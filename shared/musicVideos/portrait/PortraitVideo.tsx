import { useEffect, useEffectEvent, useState } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type DimensionValue,
  type ViewStyle,
} from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { askForLogin, LoginDialog, openSignIn } from '@/core/kit/LoginPrompt';
import { useBottomInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { space } from '@/core/kit/theme';
import { loadRecord } from '@/core/loading/ask';
import { isSignedIn } from '@/core/session';
import { BackOverVideo } from '@/shared/video/BackOverVideo';
import { playable } from '@/shared/video/playable';
import { UprightVideo } from '@/shared/video/UprightVideo';
import { useUprightVideo } from '@/shared/video/useUprightVideo';
import { readMusicVideo, type MusicVideoRecord } from '../records';
import { portraitRequest } from '../requests';
import { Actions } from './Actions';
import { Chips } from './Chips';
import { CommentSheet } from './CommentSheet';
import { Progress } from './Progress';
import { Titles } from './Titles';
import { useThumbsUp, type ChangeVideo } from './useThumbsUp';

interface PortraitVideoProps {
  /** Undefined while the video's record loads. */
  video: MusicVideoRecord | undefined;
  change: ChangeVideo;
  /** True for the video that the pager shows. */
  isActive?: boolean;
  /** True when the video is too far away to be loaded already. */
  isFar?: boolean;
  onShare: (video: MusicVideoRecord) => void;
  /** Tells whether a finger moves the video or its comments; the pager must not turn meanwhile. */
  onHold?: (isHeld: boolean) => void;
}

/** Part of the page's height that the video keeps above the open comments. */
const ABOVE_SHEET = { phone: 0.3, tablet: 0.28 };

/** A music video over the whole page, in a loop; a press pauses it. */
export function PortraitVideo({
  video,
  change,
  isActive = true,
  isFar = false,
  onShare,
  onHold,
}: PortraitVideoProps) {
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const address = playable(video?.video?.video_url ?? '');
  const model = useUprightVideo({
    subject: video?.music_video_id ?? 0,
    addresses: isFar ? [] : [address],
    renew,
    isActive,
  });
  const isHeld = isSheetOpen || model.seek.isDragging;
  const hold = useEffectEvent((isNow: boolean) => onHold?.(isNow));
  useEffect(() => void hold(isHeld), [isHeld]);
  const like = useThumbsUp({ video, change, play: model.video.play, askToSignIn });
  const height = useVideoHeight(isSheetOpen);
  const bottom = useBottomInset();
  const chips = video ? <Chips video={video} /> : <View style={styles.room} />;

  /** Asks for this video alone, whether it came by itself or in a list. */
  async function renew() {
    const latest =
      video && (await loadRecord(portraitRequest(video.music_video_id), readMusicVideo));
    if (latest) change((held) => ({ ...held, video: latest.video }));
  }
  function askToSignIn() {
    if (isPhone) void askForLogin();
    else setAsksToSignIn(true);
  }
  function share() {
    if (!video) return;
    if (isPhone && !isSignedIn()) askToSignIn();
    else onShare(video);
  }
  function press() {
    if (isSheetOpen) setSheetOpen(false);
    else model.video.toggle();
  }

  return (
    <View style={styles.page}>
      <UprightVideo
        key={model.video.attempt}
        model={model}
        view={address === '' || isFar ? undefined : model.video.view}
        fit={isPhone ? 'cover' : 'contain'}
        cover={video?.cover}
        isMissing={video && address === ''}
        isBeside={isSheetOpen}
        onPress={press}
        style={[styles.video, { height }]}
      />
      <View style={[styles.shade, styles.upper]} />
      {!isSheetOpen && <View style={[styles.shade, styles.lower]} />}
      <BackOverVideo />
      {!isSheetOpen && (
        <View style={[styles.foot, { bottom: bottom + 22 }]}>
          <Progress model={model} />
          {!isPhone && <View style={styles.row}>{chips}</View>}
          <View style={[styles.row, isPhone && model.seek.isDragging && styles.hidden]}>
            {video && !isPhone ? (
              <Titles video={video} onPress={() => setSheetOpen(true)} />
            ) : (
              chips
            )}
            <Actions
              video={video}
              onLike={() => void like()}
              onShare={share}
              onComments={() => setSheetOpen(true)}
            />
          </View>
        </View>
      )}
      <CommentSheet
        video={video}
        isActive={isActive}
        isOpen={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        askToSignIn={askToSignIn}
      />
      <LoginDialog
        visible={asksToSignIn}
        onClose={() => setAsksToSignIn(false)}
        openLogin={openSignIn}
      />
    </View>
  );
}

const isPhone = info.layout === 'phone';

/**
 * Height of the video: phones leave a strip below it for the buttons, and open comments take most
 * of the page.
 */
function useVideoHeight(isSheetOpen: boolean): DimensionValue {
  const { height } = useWindowDimensions();
  const bottom = useBottomInset();
  if (isSheetOpen) return `${ABOVE_SHEET[info.layout] * 100}%`;
  return isPhone ? `${Math.round((1 - (bottom + 64) / height) * 1e4) / 100}%` : '100%';
}

const styles = StyleSheet.create({
  page: given({ flex: 1, backgroundColor: 'black', overflow: 'hidden' }),
  video: {
    width: '100%',
    overflow: 'hidden',
    transitionProperty: 'height',
    transitionDuration: '100ms',
  } as ViewStyle,
  // Darkens the picture's edge, so that white signs can be seen on it.
  shade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  upper: given({
    top: 0,
    height: sized(96),
    ...verticalGradient(['rgba(0,0,0,0.45)', 'rgba(0,0,0,0)'], [0, 1]),
  }),
  lower: given({
    bottom: 0,
    height: sized(220),
    ...verticalGradient(['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)'], [0, 1]),
  }),
  foot: { position: 'absolute', left: sized(12), right: sized(12), gap: space[8] },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space[8] },
  room: { flex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
