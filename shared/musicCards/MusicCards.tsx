import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  StyleSheet,
  useWindowDimensions,
  View,
  type ScrollViewInstance,
  type ViewInstance,
} from 'react-native';
import { screenReader } from '@/core/device/screenReader';
import { Button } from '@/core/kit/Button';
import { ExploreCloseButton } from '@/core/kit/explore/buttons';
import { FadeBelow } from '@/core/kit/FadeBelow';
import { KeyboardRoom } from '@/core/kit/KeyboardRoom';
import { Pressable } from '@/core/kit/Pressable';
import { useAboveMiniPlayerOffset, useTopInset } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { PageTitle } from '@/core/kit/PageTitle';
import { LiveText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { useOwnPage, usePageFocus } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import { CardArtwork } from './CardArtwork';
import { CardPreview } from './CardPreview';
import { cleanupMusicCardCache } from './files';
import { MoodStep } from './MoodStep';
import { MusicStep } from './MusicStep';
import { labels } from './texts';
import { useCardPreview } from './useCardPreview';
import { useCardTracks } from './useCardTracks';
import { useDraft } from './useDraft';
import { showCardError, type Film } from './useMaking';
import { WishStep } from './WishStep';
import { fitCardMessage } from './wrap';

const ownTexts = {
  leave: ['关闭音乐贺卡', '關閉音樂賀卡', 'Close music card'],
} satisfies Texts;

const MUSIC = 2;

/** Makes a card for somebody in three steps: its mood, its words and its song. */
export default function MusicCards() {
  const t = useTexts({ ...labels, ...ownTexts });
  const { close } = useOwnPage();
  const { draft, change, isReady, isStored, userId } = useDraft();
  const library = useCardTracks();
  const preview = useCardPreview(() => {
    showCardError('networkError');
    void library.renew();
  });
  const [step, setStep] = useState(0);
  // Id of the user who looks at the finished card; the next user begins in the editor.
  const [shownFor, setShownFor] = useState<number>();
  const lastVideoRef = useRef<Film>(null);
  const scroller = useRef<ScrollViewInstance>(null);
  const tabs = useRef<(ViewInstance | null)[]>([]);
  const width = Math.min(useWindowDimensions().width - 2 * space.edge, 620);
  const isInFront = usePageFocus();
  const bottom = useAboveMiniPlayerOffset() + space[24];
  const track = library.tracks.find(({ id }) => id === draft.trackId);
  const isFitting = fitCardMessage(draft.message || t.yourMessage).valid;

  useEffect(() => void cleanupMusicCardCache(), []);

  const { stop } = preview;
  useEffect(() => {
    if (!isInFront) void stop();
    // The sound ends once when the page is covered or another user comes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isInFront, userId]);

  function go(to: number) {
    Keyboard.dismiss();
    void preview.stop();
    if (to > MUSIC) {
      setShownFor(userId);
      return;
    }
    setStep(to);
    scroller.current?.scrollTo({ y: 0, animated: false });
    // The button that was pressed lies far below the new step.
    const tab = tabs.current[to];
    if (tab) screenReader.goTo(tab);
  }

  return (
    <View style={styles.page}>
      <View style={[styles.header, { paddingTop: useTopInset() + space[8] }]}>
        <View style={styles.side} />
        <View style={styles.titles}>
          <PageTitle look="title" numberOfLines={1} adjustsFontSizeToFit>
            {t.title}
          </PageTitle>
          <Text look="caption" ink="faint" numberOfLines={2} style={styles.subtitle}>
            {t.subtitle}
          </Text>
        </View>
        <ExploreCloseButton label={t.leave} onPress={close} />
        <FadeBelow />
      </View>
      <KeyboardRoom>
        <ScrollView
          ref={scroller}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={[styles.editor, { paddingBottom: bottom }]}
        >
          <View role="tablist" style={styles.steps}>
            {[t.step1, t.step2, t.step3].map((label, index) => (
              <Pressable
                key={label}
                ref={(tab) => void (tabs.current[index] = tab)}
                role="tab"
                aria-selected={index === step}
                onPress={() => go(index)}
                style={[styles.step, index === step && styles.present]}
              >
                <Text look="caption" ink={index === step ? 'leaf' : 'faint'}>
                  {index + 1}
                </Text>
                <Text look="note" ink={index === step ? 'leaf' : 'soft'} numberOfLines={1}>
                  {label}
                </Text>
              </Pressable>
            ))}
          </View>
          <View style={styles.card}>
            <CardArtwork
              draft={draft}
              trackTitle={track?.title}
              width={Math.min(width * 0.68, 285)}
            />
          </View>
          <View style={styles.status}>
            <View style={[styles.dot, isStored && styles.stored]} />
            <Text look="caption" ink="faint">
              {isStored ? t.draftSaved : t.draftError}
            </Text>
          </View>
          {step === 0 && <MoodStep draft={draft} change={change} width={width} />}
          {step === 1 && <WishStep draft={draft} change={change} />}
          {step === MUSIC && (
            <MusicStep
              library={library}
              selected={track}
              preview={preview}
              onSelect={({ id }) => change((now) => ({ ...now, trackId: id }))}
            />
          )}
          {!isFitting && (
            <LiveText role="alert" look="note" ink="seal">
              {t.textTooLong}
            </LiveText>
          )}
          <View style={styles.actions}>
            {step > 0 && (
              <Button label={t.previous} onPress={() => go(step - 1)} style={styles.back} />
            )}
            <Button
              kind="main"
              label={step === MUSIC ? t.preview : t.next}
              isDisabled={!isReady || !isFitting}
              onPress={() => go(step + 1)}
              style={styles.next}
            />
          </View>
        </ScrollView>
      </KeyboardRoom>
      {shownFor === userId && (
        <CardPreview
          draft={draft}
          track={track}
          userId={userId}
          preview={preview}
          lastVideoRef={lastVideoRef}
          onTrackFailed={() => void library.renew()}
          onClose={() => setShownFor(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  header: { zIndex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: space[12] },
  side: { width: 44, height: 44 },
  titles: { flex: 1, alignItems: 'center' },
  subtitle: { textAlign: 'center' },
  editor: {
    width: '100%',
    maxWidth: 620 + 2 * space.edge,
    alignSelf: 'center',
    gap: space[16],
    paddingTop: space[16],
    paddingHorizontal: space.edge,
  },
  steps: {
    flexDirection: 'row',
    padding: 2,
    borderRadius: corners.card,
    backgroundColor: colors.mist,
  },
  step: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.card,
  },
  present: levels.card,
  card: { ...levels.picture, alignSelf: 'center' },
  status: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: space[8] },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.inkFaint },
  stored: { backgroundColor: colors.leaf },
  actions: { flexDirection: 'row', gap: space[12], marginTop: space[8] },
  back: { flex: 1 },
  next: { flex: 2 },
});
