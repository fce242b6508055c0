import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { afterFrame } from '@/core/afterFrame';
import { listen } from '@/core/events';
import { given } from '@/core/kit/given';
import { showAlert } from '@/core/kit/overlay';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { back, navigationRef, openRoute, useOwnPage } from '@/core/navigation';
import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { Disc } from '@/shared/playback/disc/Disc';
import { fitDisc } from '@/shared/playback/disc/rules';
import { useFavoriteMusic } from '@/shared/playback/heart/useFavoriteMusic';
import { Moving } from '@/core/kit/moving';
import { draggable } from '@/core/kit/moving/draggable';
import { openSource } from '@/shared/playback/openSource';
import { ProgressBar } from '@/shared/playback/progress/ProgressBar';
import { createTimeline } from '@/shared/playback/progress/timeline';
import { Ambience } from '@/shared/playback/space/Ambience';
import { ControlRow } from '@/shared/playback/space/ControlRow';
import { PreviewBanner } from '@/shared/playback/space/PreviewBanner';
import { SourceLine } from '@/shared/playback/space/SourceLine';
import { spaceTexts } from '@/shared/playback/space/texts';
import { TitleBar } from '@/shared/playback/space/TitleBar';
import { pulledPage, usePullDown } from '@/shared/playback/space/usePullDown';

const loadShareMenu = () => import('@/phone/sharing/TrackShareMenu');

/** Closes the player. A second press does nothing, as it would close the page below. */
function close() {
  if (navigationRef.getRootState()?.routes.at(-1)?.name === 'MusicSpace') back();
}

/** The full player. It comes up over the tabs, and closes when it is pulled down. */
export default function MusicSpace() {
  const t = useTexts(spaceTexts);
  const { width, height } = useWindowDimensions();
  const [timeline] = useState(createTimeline);
  const { isFavorite, toggle } = useFavoriteMusic();
  const entry = useAppState((state) => state.playlist[state.playlist_index]);
  const [isSharing, setSharing] = useState(false);
  const { component: ShareMenu } = useLazy(isSharing ? loadShareMenu : undefined);
  const { page, handlers, isPulled } = usePullDown({
    mayStart: () => !timeline.isTouched(),
    close,
  });

  // False after a reload, and after the playlist was emptied: there is nothing to show then.
  const isLoaded = useAppState((state) => state.playlist_index >= 0);
  const closePage = useEffectEvent(useOwnPage().close);
  useEffect(() => {
    if (!isLoaded) closePage();
  }, [isLoaded]);

  useEffect(() => listen('unlockVip', close), []);

  const askToSubscribe = async () => {
    const pressed = await showAlert({
      title: t.subscribeTitle,
      message: t.subscribeMessage,
      buttons: [t.okay, t.subscribe],
    });
    if (pressed !== 1) return;
    close();
    openRoute('SubscribeVip');
  };

  const goToSource = () => {
    close();
    // Two steps, or a browser takes them for one step back and forgets the page below the player.
    if (entry) afterFrame(() => openSource(entry));
  };

  const isPreview = entry?.is_audition;
  const disc = fitDisc(
    0.53 * Math.min(width, partOfWidth(1)),
    isPreview ? scale(47) : 0,
    height - scale(isPreview ? 396 : 346),
  );
  return (
    <Moving mover={page} style={styles.page}>
      <View {...handlers} style={[styles.pullable, isPulled && pulledPage]}>
        <Ambience />
        <SafeAreaWrapper edges={['top']}>
          <TitleBar
            titleWidth={width - scale(125)}
            onClose={close}
            onShare={() => setSharing(true)}
          />
          <View style={styles.content}>
            {disc.size > 0 && (
              <View style={{ marginTop: disc.top }}>
                <Disc timeline={timeline} size={disc.size} />
              </View>
            )}
            <TrackTitle />
            <SourceLine maxWidth={0.6 * width} onPress={goToSource} />
            {isPreview && <PreviewBanner onPress={() => openRoute('SubscribeVip')} />}
          </View>
          <ControlRow
            timeline={timeline}
            isFavorite={isFavorite}
            onFavorite={() => toggle()}
            style={styles.controls}
          />
          <ProgressBar
            timeline={timeline}
            onRefused={() => void askToSubscribe()}
            style={styles.progress}
          />
          {disc.size > 0 && <View style={styles.bottom} />}
        </SafeAreaWrapper>
        {isSharing && ShareMenu && <ShareMenu onClose={() => setSharing(false)} />}
      </View>
    </Moving>
  );
}

/** The title without marks: the banner tells of a preview, and a tag of music for members. */
function TrackTitle() {
  const language = useLanguage();
  const entry = useAppState((state) => state.playlist[state.playlist_index]);
  const isForVip = entry?.is_vip_audio;
  return (
    <View style={[styles.titleLine, isForVip && styles.shifted]}>
      <Text look="heading" numberOfLines={1} style={styles.title}>
        {localized(entry, 'title', language)}
      </Text>
      {isForVip && (
        <Text look="caption" ink="brass" style={styles.tag}>
          VIP
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  pullable: { flex: 1, backgroundColor: colors.paper, ...draggable },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  titleLine: {
    maxWidth: '78%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    marginTop: space[40],
  },
  shifted: { marginLeft: scale(15) },
  title: { flexShrink: 1, ...given({ fontSize: scale(17), fontWeight: 'bold' }) },
  tag: {
    paddingHorizontal: space[4],
    borderWidth: 1,
    borderColor: colors.brass,
    borderRadius: corners.small,
    fontWeight: '600',
  },
  controls: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: space.edge },
  progress: { width: '100%', maxWidth: 640, alignSelf: 'center' },
  bottom: { height: scale(60) },
});
