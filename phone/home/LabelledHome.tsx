import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useBrandRefresh } from '@/core/kit/brandRefresh';
import { BrandRefreshSlot } from '@/core/kit/BrandRefreshLogo';
import { Button } from '@/core/kit/Button';
import { LiquidGlassButton } from '@/core/kit/glass/LiquidGlassButton';
import { PageLoading } from '@/core/kit/PageLoading';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { ScrollView } from '@/core/kit/ScrollView';
import { Text } from '@/core/kit/Text';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { BUBBLES } from '@/shared/home/bubbles';
import { texts } from '@/shared/home/texts';
import { useLabels } from '@/shared/home/useLabels';
import { onOneLine } from '@/shared/smartLabels/phrase';
import type { SmartLabelRecord } from '@/shared/smartLabels/records';
import { Scene } from './Scene';
import { SmartLabelBubble } from './SmartLabelBubble';

/** The Tolvane, with the labels that it can play around it. */
export default function LabelledHome({ topPad }: { topPad: number }) {
  const home = useLabels();
  const { labels, status, playing, heldId } = home;
  const words = useTexts(texts);
  const caption = useCaption(playing);
  const refresh = useBrandRefresh({
    load: home.refresh,
    progressViewOffset: topPad,
    logoTopBase: topPad + scale(22),
  });

  return (
    <>
      <ScrollView
        {...refresh.scrollProps}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: topPad }]}
      >
        <Scene
          caption={caption}
          hold={(figure) => (
            <Pressable
              accessible={false}
              tabIndex={-1}
              onLongPress={home.stop}
              style={({ pressed }) => [styles.figure, pressed && styles.pressedFigure]}
            >
              {figure}
            </Pressable>
          )}
        >
          {playing && <LiquidGlassButton text={words.next} onPress={home.playNext} />}
          {status === 'loading' && <PageLoading style={styles.loading} />}
          {status === 'failed' && labels.length === 0 && (
            <Button label={words.retry} onPress={() => void home.retry()} style={styles.retry} />
          )}
          {labels.slice(0, BUBBLES).map((label, index) => (
            <SmartLabelBubble
              key={label.smart_label_id > -1 ? label.smart_label_id : `at ${index}`}
              index={index}
              label={label}
              isHeld={label.smart_label_id === heldId}
              isLabelPlaying={heldId !== undefined}
              batch={home.pulls}
              onTouch={home.popBubble}
              onMoveIn={() => void home.play(label)}
            />
          ))}
        </Scene>
        <BottomTextComponent />
      </ScrollView>
      {refresh.showRefreshMark && (
        <BrandRefreshSlot
          top={refresh.refreshLogoTop}
          refreshing={refresh.refreshing}
          pullDistance={refresh.pullDistance}
        />
      )}
    </>
  );
}

/** Names of the label that plays and of its current audio. */
function useCaption(label: SmartLabelRecord | undefined) {
  const words = useTexts(texts);
  const language = useLanguage();
  const audio = useAppState((state) => state.music_title);
  if (!label) return undefined;
  return {
    title: onOneLine(localized(label, 'label_text', language)) + words.package,
    subtitle: words.playing + words.open + audio + words.close,
  };
}

function BottomTextComponent() {
  const words = useTexts(texts);
  const bottomInset = useBottomInset();
  const paddingBottom = isIos ? 48 + 20 + 50 + bottomInset : 48 + 18;
  return (
    <View style={[styles.links, { paddingBottom }]}>
      <Link text={words.aboutUs} route="AboutUs" />
      <Text look="note" ink="soft">
        ｜
      </Text>
      <Link text={words.instruction} route="Instruction" />
    </View>
  );
}

const Link = ({ text, route }: { text: string; route: 'AboutUs' | 'Instruction' }) => (
  <Pressable
    role="link"
    onPress={() => openRoute(route)}
    style={({ pressed }) => [styles.touchArea, pressed && styles.pressed]}
  >
    <Text look="note" ink="soft">
      {text}
    </Text>
  </Pressable>
);

const isIos = info.os === 'ios';

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' },
  pressed: { opacity: 0.6 },
  figure: { height: '100%' },
  pressedFigure: { opacity: 0.92 },
  loading: { marginTop: scale(30) },
  retry: {
    marginTop: scale(28),
    marginBottom: scale(140),
  },
  links: { flexDirection: 'row', alignItems: 'center', paddingTop: scale(24) },
  /** The area that takes touches is larger than the words, which stay in their place. */
  touchArea: { marginVertical: scale(-12), paddingVertical: scale(12) },
});
