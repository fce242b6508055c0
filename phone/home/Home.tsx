import { Pressable, StyleSheet, View } from 'react-native';
import logo from '@/assets/pictures/brand/logo.svg';
import logoCht from '@/assets/pictures/brand/logo-cht.svg';
import slogan from '@/assets/pictures/brand/slogan.svg';
import sloganCht from '@/assets/pictures/brand/slogan-cht.svg';
import sloganEng from '@/assets/pictures/brand/slogan-eng.svg';
import tolvane from '@/assets/pictures/home/tolvane.svg';
import { info } from '@/core/device/info';
import { useBrandRefresh } from '@/core/kit/brandRefresh';
import { BrandRefreshSlot } from '@/core/kit/BrandRefreshLogo';
import { LiquidGlassButton } from '@/core/kit/glass/LiquidGlassButton';
import { Image } from '@/core/kit/Image';
import { PageLoading } from '@/core/kit/PageLoading';
import { useBottomInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { ScrollView } from '@/core/kit/ScrollView';
import { useTopTabBarFade } from '@/core/kit/tabs/topTabBarFade';
import { Text } from '@/core/kit/Text';
import { colors, radii, shadows } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { BUBBLES, STAGE_WIDTH } from '@/shared/home/bubbles';
import { texts } from '@/shared/home/texts';
import { useLabels } from '@/shared/home/useLabels';
import { onOneLine } from '@/shared/smartLabels/phrase';
import type { SmartLabelRecord } from '@/shared/smartLabels/records';
import { SmartLabelBubble } from './SmartLabelBubble';

/** The Tolvane among the labels that it can play. */
export function Home() {
  const { enabled: isUnderBar, height } = useTopTabBarFade();
  const topPad = isUnderBar ? height : 0;
  const home = useLabels();
  const { labels, status, playing, heldId } = home;
  const words = useTexts(texts);
  const refresh = useBrandRefresh({
    load: home.refresh,
    progressViewOffset: topPad,
    logoTopBase: topPad + scale(22),
  });

  return (
    <View style={styles.page}>
      <ScrollView
        {...refresh.scrollProps}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: topPad }]}
      >
        <View style={styles.stage}>
          <Brand />
          <Pressable
            focusable={false}
            onLongPress={home.stop}
            style={({ pressed }) => [styles.figure, pressed && styles.pressedFigure]}
          >
            <Image source={tolvane} resizeMode="contain" style={styles.picture} />
          </Pressable>
          {playing ? <NowPlaying label={playing} onNext={home.playNext} /> : <Greeting />}
          {status === 'loading' && <PageLoading color="#999" style={styles.loading} />}
          {status === 'failed' && labels.length === 0 && (
            <Pressable
              role="button"
              onPress={home.retry}
              style={({ pressed }) => [styles.retry, pressed && styles.pressed]}
            >
              <Text style={styles.retryText}>{words.retry}</Text>
            </Pressable>
          )}
          {labels.slice(0, BUBBLES).map((label, index) => (
            <SmartLabelBubble
              key={label.smart_label_id ?? `at ${index}`}
              index={index}
              label={label}
              isHeld={label.smart_label_id === heldId}
              isLabelPlaying={heldId !== undefined}
              batch={home.pulls}
              onTouch={home.popBubble}
              onMoveIn={() => void home.play(label)}
            />
          ))}
        </View>
        <BottomTextComponent />
      </ScrollView>
      {refresh.showRefreshMark && (
        <BrandRefreshSlot
          top={refresh.refreshLogoTop}
          refreshing={refresh.refreshing}
          pullDistance={refresh.pullDistance}
        />
      )}
    </View>
  );
}

function Brand() {
  const language = useLanguage();
  const isEnglish = language === 'ENG';
  const sloganPicture = { CHS: slogan, CHT: sloganCht, ENG: sloganEng }[language];
  return (
    <>
      <Image
        source={language === 'CHT' ? logoCht : logo}
        resizeMode="contain"
        style={styles.logo}
      />
      <Image
        source={sloganPicture}
        resizeMode="contain"
        style={isEnglish ? styles.englishSlogan : styles.slogan}
      />
    </>
  );
}

function Greeting() {
  const words = useTexts(texts);
  return (
    <>
      <Text role="heading" style={styles.title}>
        {words.title}
      </Text>
      <Text style={styles.subtitle}>{words.slogan}</Text>
    </>
  );
}

/** The label that plays, with its current audio. */
function NowPlaying({ label, onNext }: { label: SmartLabelRecord; onNext: () => void }) {
  const words = useTexts(texts);
  const language = useLanguage();
  const title = useAppState((state) => state.music_title);
  return (
    <>
      <Text role="heading" style={styles.title}>
        {onOneLine(localized(label, 'label_text', language)) + words.package}
      </Text>
      <Text style={styles.subtitle}>{words.playing + words.open + title + words.close}</Text>
      <LiquidGlassButton text={words.next} onPress={onNext} />
    </>
  );
}

function BottomTextComponent() {
  const words = useTexts(texts);
  const bottomInset = useBottomInset();
  const paddingBottom = isIos ? 48 + 20 + 50 + bottomInset : 48 + 18;
  return (
    <View style={[styles.links, { paddingBottom }]}>
      <Link text={words.aboutUs} route="AboutUs" />
      <Text style={styles.link}>｜</Text>
      <Link text={words.instruction} route="Instruction" />
    </View>
  );
}

const Link = ({ text, route }: { text: string; route: string }) => (
  <Pressable
    role="link"
    hitSlop={scale(10)}
    onPress={() => openRoute(route)}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Text style={styles.link}>{text}</Text>
  </Pressable>
);

const isIos = info.os === 'ios';
const logoWidth = scale(isIos ? 134 : 130);
const sloganWidth = scale(isIos ? 150 : 134);
const figureWidth = scale(isIos ? 206.7 : 204);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.paper },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' },
  stage: { width: scale(STAGE_WIDTH), alignItems: 'center' },
  pressed: { opacity: 0.6 },

  logo: {
    width: logoWidth,
    height: isIos ? scale(18.91) : (logoWidth * 35) / 248,
    marginTop: scale(isIos ? 15 : 17),
  },
  slogan: {
    width: sloganWidth,
    height: isIos ? scale(10.55) : (sloganWidth * 97) / 1293,
    marginTop: scale(isIos ? 5 : 5.5),
  },
  englishSlogan: {
    width: scale(210),
    height: scale(14.77),
    marginTop: scale(3),
    marginBottom: scale(-2.22),
  },

  figure: {
    width: figureWidth,
    height: (figureWidth * 860) / 1200,
    marginTop: scale(isIos ? 82 : 85),
  },
  pressedFigure: { opacity: 0.92 },
  picture: { width: '100%', height: '100%' },

  title: {
    marginTop: scale(45),
    paddingHorizontal: scale(16),
    fontSize: scale(isIos ? 21 : 19.75),
    lineHeight: scale(28),
    fontWeight: 'bold',
    color: colors.ink,
    textAlign: 'center',
  },
  subtitle: {
    marginTop: scale(isIos ? 7 : 3.1),
    paddingHorizontal: scale(16),
    fontSize: scale(isIos ? 13 : 12.5),
    lineHeight: scale(20),
    color: colors.inkSoft,
    textAlign: 'center',
  },
  loading: { marginTop: scale(30) },
  retry: {
    marginTop: scale(28),
    marginBottom: scale(140),
    paddingVertical: scale(13),
    paddingHorizontal: scale(22),
    borderRadius: radii.card,
    backgroundColor: colors.paper,
    boxShadow: shadows.card,
  },
  retryText: { fontSize: scale(14), color: colors.inkSoft },

  links: { flexDirection: 'row', alignItems: 'center', paddingTop: scale(24) },
  link: { fontSize: scale(12), lineHeight: scale(18), color: colors.inkFaint },
});
