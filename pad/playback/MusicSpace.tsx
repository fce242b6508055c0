import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { Popup } from '@/core/kit/Popup';
import { SafeAreaWrapper, useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { wishForStatusBar } from '@/core/kit/useLightStatusBar';
import { openRoute } from '@/core/navigation';
import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { Disc } from '@/shared/playback/disc/Disc';
import { fitDisc, toEvenInt } from '@/shared/playback/disc/rules';
import type { FavoriteMusic } from '@/shared/playback/heart/useFavoriteMusic';
import { Moving } from '@/core/kit/moving';
import { draggable } from '@/core/kit/moving/draggable';
import { openSource } from '@/shared/playback/openSource';
import { ProgressBar } from '@/shared/playback/progress/ProgressBar';
import type { PlayerTimeline } from '@/shared/playback/progress/timeline';
import { Ambience } from '@/shared/playback/space/Ambience';
import { ControlRow } from '@/shared/playback/space/ControlRow';
import { PreviewBanner } from '@/shared/playback/space/PreviewBanner';
import { SourceLine } from '@/shared/playback/space/SourceLine';
import { spaceTexts } from '@/shared/playback/space/texts';
import { TitleBar } from '@/shared/playback/space/TitleBar';
import { pulledPage, usePullDown } from '@/shared/playback/space/usePullDown';
import { trackCodeLink } from '@/shared/sharing/share';
import type { QrCardProps } from '../sharing/QrCard';

interface MusicSpaceProps {
  timeline: PlayerTimeline;
  heart: FavoriteMusic;
  /** Called when the player has slid away. */
  onClosed: () => void;
}

const SLIDE_MS = 350;
const loadQrCard = () => import('../sharing/QrCard');

/** The full player, a layer that slides up over everything. */
export default function MusicSpace({ timeline, heart, onClosed }: MusicSpaceProps) {
  const t = useTexts(spaceTexts);
  const window = useWindowDimensions();
  const longer = Math.max(window.width, window.height);
  const isClosing = useRef(false);
  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    page.settle(longer, SLIDE_MS, onClosed);
  };
  const { page, handlers, isPulled } = usePullDown({
    mayStart: () => !timeline.isTouched() && !isClosing.current,
    close,
    start: longer,
  });
  // The page below it may be dark.
  useEffect(() => wishForStatusBar(false), []);
  return (
    <Popup visible onClose={close} label={t.player} style={styles.window}>
      <Moving mover={page} style={StyleSheet.absoluteFill}>
        <View {...handlers} style={[styles.page, isPulled && pulledPage]}>
          <Content
            timeline={timeline}
            heart={heart}
            open={() => page.settle(0, SLIDE_MS)}
            close={close}
          />
        </View>
      </Moving>
    </Popup>
  );
}

interface ContentProps extends Pick<MusicSpaceProps, 'timeline' | 'heart'> {
  open: () => void;
  close: () => void;
}

function Content({ timeline, heart, open, close }: ContentProps) {
  const t = useTexts(spaceTexts);
  const { width, height } = useWindowDimensions();
  const shorter = Math.min(width, height);
  const isLandscape = width > height;
  const insets = useTopInset() + useBottomInset();
  const entry = useAppState((state) => state.playlist[state.playlist_index]);
  const title = useAppState((state) => state.music_title);
  const [isAsking, setAsking] = useState(false);
  const [code, setCode] = useState({ link: '', isShown: false });
  const { component: QrCard } = useLazy<QrCardProps>(code.link ? loadQrCard : undefined);

  const slideIn = useEffectEvent(open);
  useEffect(() => slideIn(), []);

  const leaveFor = (name: 'SubscribeVip') => {
    openRoute(name);
    close();
  };
  const goToSource = () => {
    if (entry) openSource(entry);
    close();
  };
  const share = () => {
    const link = trackCodeLink();
    if (link) setCode({ link, isShown: true });
  };

  const isPreview = entry?.is_audition ?? false;
  const disc = fitDisc(
    toEvenInt(shorter * (isLandscape ? 0.32 : 0.42)),
    isPreview ? 47 : isLandscape ? 20 : 0,
    height - insets - (isPreview ? 426 : 376),
  );
  return (
    <>
      <Ambience />
      <SafeAreaWrapper>
        <TitleBar titleWidth={shorter - 125} onClose={close} onShare={share} />
        <View style={styles.content}>
          {disc.size > 0 && (
            <View style={{ marginTop: disc.top }}>
              <Disc timeline={timeline} size={disc.size} />
            </View>
          )}
          <Text
            look="heading"
            numberOfLines={1}
            style={[styles.title, { maxWidth: shorter * 0.8 }]}
          >
            {title}
          </Text>
          <SourceLine maxWidth={shorter * 0.6} onPress={goToSource} />
          {isPreview && <PreviewBanner onPress={() => leaveFor('SubscribeVip')} />}
        </View>
        <ControlRow
          timeline={timeline}
          isFavorite={heart.isFavorite}
          onFavorite={() => heart.toggle(close)}
          style={[styles.centred, { width: shorter * 0.66 }]}
        />
        <ProgressBar
          timeline={timeline}
          onRefused={() => setAsking(true)}
          style={[styles.centred, { width: shorter * 0.72 - 24 }]}
        />
        {disc.size > 0 && <View style={styles.bottom} />}
      </SafeAreaWrapper>
      {QrCard && (
        <QrCard
          visible={code.isShown}
          link={code.link}
          onClose={() => setCode({ ...code, isShown: false })}
        />
      )}
      <ModalDialog
        visible={isAsking}
        title={t.subscribeTitle}
        message={`${t.subscribeMessage}~`}
        cancelText={t.okay}
        confirmText={t.subscribe}
        closeOnBackKey
        onDismiss={() => setAsking(false)}
        onCancelPressed={() => setAsking(false)}
        onConfirmPressed={() => {
          setAsking(false);
          leaveFor('SubscribeVip');
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'stretch', justifyContent: 'flex-start' },
  page: { flex: 1, backgroundColor: colors.paper, ...draggable },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: space[40], ...given({ fontSize: 18, fontWeight: 'bold' }) },
  centred: { alignSelf: 'center' },
  bottom: { height: 65 },
});
