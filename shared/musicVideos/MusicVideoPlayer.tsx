/*
 * Decides from a video's record what stands at the top of its page: the player, a notice, an offer
 * to unlock it, or nothing. MusicVideoPlayer makes the choice, and Player, Locked and Box draw the
 * results at the size that useBoxSize gives. Player hands the address and the renew function to
 * useVideo and draws by the state it gets back, while Locked leads on to membership or to signing
 * in.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { orientation } from '@/core/device/orientation';
import { VideoView } from '@/core/device/video';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { getLayout } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { offerMembership } from '@/shared/membership/offerMembership';
import { PressedPicture } from '@/shared/video/PressedPicture';
import { Unavailable } from '@/shared/video/Unavailable';
import { useKeepAwake } from '@/shared/video/useKeepAwake';
import { VideoLoading } from '@/shared/video/VideoLoading';
import { useVideo } from '@/shared/video/useVideo';
import type { MusicVideoRecord } from './records';
import { addressOf } from './rules';
import { texts } from './texts';
import { useBoxSize } from './useBoxSize';

interface PlayerProps {
  video: MusicVideoRecord;
  /** Loads the video's record anew. */
  renew: () => Promise<unknown>;
}

/** The player at the top of a video's page, or the offer that unlocks the video. */
export function MusicVideoPlayer({ video, renew }: PlayerProps) {
  const t = useTexts(texts);
  // The order of these tests matters. A viewable video plays if it has an address and is shown as
  // unavailable if not; an undefined can_view draws nothing. Only after that does unlock_mode
  // choose: 1 offers membership, 2 shows the words on buying, and other values draw nothing.
  if (video.can_view && !addressOf(video))
    return (
      <Box video={video}>
        <Unavailable />
      </Box>
    );
  if (video.can_view) return <Player video={video} renew={renew} />;
  if (video.can_view === undefined) return null;
  if (video.unlock_mode === 1) return <Locked video={video} />;
  if (video.unlock_mode !== 2) return null;
  return (
    <Box video={video}>
      <Text look="note" ink="white" style={styles.notice}>
        {t.unlockByBuy}
      </Text>
    </Box>
  );
}

function Player({ video, renew }: PlayerProps) {
  const t = useTexts(texts);
  const [isFullscreen, setFullscreen] = useState(false);
  // The attempt is the key of the VideoView below, so a new value mounts a fresh view in place of
  // the old one.
  const { view, attempt, isLoaded, hasFailed, retry } = useVideo({
    subject: video.music_video_id,
    addresses: [addressOf(video)],
    renew,
  });
  // A missing value counts as wide, just as 0 does; other numbers ask for portrait.
  const isWide = !video.fullscreen_orientation;
  useKeepAwake(isFullscreen);

  function changeFullscreen(isNow: boolean) {
    setFullscreen(isNow);
    // Only Android phones need help here; elsewhere the system's own player turns the film.
    if (info.layout !== 'phone' || info.os !== 'android' || video.fullscreen_orientation !== 0)
      return;
    // Both ways set a lock: entering fullscreen asks for landscape and leaving it for portrait, so
    // the phone doesn't stay turned after the film. Nothing waits for the result.
    void orientation.lock(isNow ? 'LANDSCAPE' : 'PORTRAIT');
  }

  // The order of the layers counts, as later ones lie on top: picture, video, then either the
  // loading sign or the retry button. A failure removes the loading sign, so the two don't show
  // together. The controls wait until the video is loaded.
  return (
    <View style={[styles.box, useBoxSize()]}>
      {!isLoaded && <PressedPicture otherwise={video.cover} />}
      <VideoView
        key={attempt}
        {...view}
        hasControls={isLoaded}
        fullscreen={isWide ? 'landscape' : 'portrait'}
        onFullscreenChange={changeFullscreen}
        style={StyleSheet.absoluteFill}
      />
      {!isLoaded && !hasFailed && <VideoLoading />}
      {hasFailed && (
        <View style={styles.cover}>
          <Button isSmall label={t.retry} onPress={retry} />
        </View>
      )}
    </View>
  );
}

function Locked({ video }: { video: MusicVideoRecord }) {
  const t = useTexts(texts);
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  // Phones take the first branch without a look at the session here. In other layouts a signed-in
  // user goes to the subscription page, and anyone else gets the dialog below.
  function unlock() {
    if (getLayout() === 'phone') offerMembership();
    else if (isSignedIn()) openRoute('SubscribeVip');
    else setAsksToSignIn(true);
  }
  return (
    <Box video={video}>
      <Button kind="main" icon="crown" label={t.unlock} onPress={unlock} />
      <Text look="note" ink="white" style={styles.notice}>
        {t.unlockByVip}
      </Text>
      <LoginDialog visible={asksToSignIn} onClose={() => setAsksToSignIn(false)} />
    </Box>
  );
}

/** A dark preview picture, in place of a video that the user can't watch. */
const Box = ({ video, children }: { video: MusicVideoRecord; children: ReactNode }) => (
  <View style={[styles.box, useBoxSize()]}>
    <ReloadableImage source={video.cover} style={styles.dimmed} />
    {children}
  </View>
);

/**
 * The picture's opacity of 0.35 lets the box's black through, which keeps the white notice and the
 * button readable on bright covers.
 */
const styles = StyleSheet.create({
  box: given({
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[12],
    backgroundColor: 'black',
    overflow: 'hidden',
  }),
  dimmed: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0.35 },
  notice: { textAlign: 'center', maxWidth: 480, paddingHorizontal: space.edge },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
