import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { info } from '@/core/device/info';
import { clear } from '@/core/kit/clear';
import { Header } from '@/core/kit/explore/Header';
import { MetaLoading } from '@/core/kit/explore/MetaLoading';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { verticalGradient } from '@/core/kit/gradient';
import { DESIGN_WIDTH, scaleForWidth } from '@/core/kit/metrics';
import { useAboveMiniPlayerOffset, useTopInset } from '@/core/kit/safeArea';
import { useFrame } from '@/core/kit/page/frame';
import { Motion } from '@/core/kit/Motion';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import { colors, space } from '@/core/kit/theme';
import { useScrolledTo } from '@/core/kit/useScrolledTo';
import { usePageParams } from '@/core/navigation';
import type { TextRow } from '@/core/state/language';
import { useStore } from '@/core/store';
import type { Scene } from './scene';
import { Stage } from './Stage';

const isPhone = info.layout === 'phone';

/** The scene's width: that of the app's own frame. A tablet leaves room beside it. */
export function useSceneWidth() {
  const { width, height } = useWindowDimensions();
  return isPhone ? scaleForWidth(width) * DESIGN_WIDTH : Math.min(width, height) - 100;
}

/** Height of the band above the picture, for the header. */
const BAND = sized(44);

interface SceneFrameProps {
  title: TextRow;
  /** Text beside the title. */
  note?: string;
  /** True for a page that another one has opened: its back button stands before the title. */
  isDetail?: boolean;
  /**
   * Colour behind the header, and over the scene until it shows; that of the page's row when left
   * out.
   */
  band?: string;
  /** Colour around the picture, where it is another one. */
  ground?: string;
  /** A picture behind the header, such as the roof of a house that the scene shows below. */
  roof?: ReactNode;
  /** Colour of the words while the scene loads. */
  ink?: string;
  isReady: boolean;
  /** True when the picture begins at the window's upper edge, beneath the header. */
  isBeneathHeader?: boolean;
  /** True when the picture was scrolled up, and so fades out beneath the header. */
  isScrolled?: boolean;
  children: ReactNode;
}

/** A ground that passes gently into its next colour. */
const useGround = (backgroundColor: string) =>
  useAnimatedStyle(() => ({ backgroundColor: withTiming(backgroundColor, { duration: 200 }) }));

/** What stands around every place: its header, and the veil until its pictures have come. */
function SceneFrame(props: SceneFrameProps) {
  const frame = useFrame();
  const {
    title,
    note,
    isDetail,
    band = frame.ground,
    ground = band,
    roof,
    ink = colors.inkSoft,
    isReady,
    isBeneathHeader = false,
    isScrolled = false,
    children,
  } = props;
  const above = useTopInset();
  const bar = useTopTabBarInset();
  const top = Math.max(above, bar) + BAND;
  const { fromGarden } = usePageParams();
  // A tablet's top bar has a way back already, but hides above the garden.
  const button = bar > 0 && !fromGarden ? 2 : isDetail ? 1 : 0;
  const isBandShown = !isBeneathHeader || isScrolled;
  const [chs, cht, eng] = title;
  const width = useSceneWidth();
  return (
    <Animated.View
      style={[styles.page, { paddingTop: isBeneathHeader ? 0 : top }, useGround(ground)]}
    >
      {children}
      <Animated.View
        style={[styles.band, { height: top }, useGround(isBandShown ? band : clear(band))]}
      >
        {roof && <View style={styles.roof}>{roof}</View>}
        <View style={[styles.header, { height: above + BAND }, !!roof && { maxWidth: width }]}>
          <Header
            headerType={button}
            title={chs}
            titleCHT={cht}
            titleENG={eng}
            leftPartText={note}
          />
        </View>
      </Animated.View>
      <Motion
        to={{ opacity: isScrolled && !roof ? 1 : 0 }}
        style={[
          styles.edge,
          { top, height: space[16] },
          verticalGradient([band, clear(band)], [0, 1]),
        ]}
      />
      <MetaLoading visible={!isReady} top={top} backgroundColor={band} color={ink} />
    </Animated.View>
  );
}

interface ScrolledSceneProps extends Omit<SceneFrameProps, 'isScrolled'> {
  scrollEnabled?: boolean;
  /** How far the place is scrolled down as it opens, in points. */
  startsAt?: number;
}

/** A place that is higher than the window. */
export function ScrolledScene(props: ScrolledSceneProps) {
  const { scrollEnabled, startsAt = 0, children, ...frame } = props;
  const below = useAboveMiniPlayerOffset();
  const [isScrolled, setScrolled] = useState(startsAt > 0);
  const scroller = useScrolledTo(startsAt);
  return (
    <SceneFrame {...frame} isScrolled={isScrolled}>
      <ScrollView
        ref={scroller}
        bounces={false}
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, alignItems: 'center', paddingBottom: below }}
      >
        {children}
      </ScrollView>
    </SceneFrame>
  );
}

interface ScenePageProps<Name extends string> extends Omit<
  SceneFrameProps,
  'isReady' | 'isScrolled' | 'children'
> {
  scene: Scene<Name>;
  /** The picture's height divided by its width. */
  ratio?: number;
  /** Keeps the veil, when the scene waits for something else than its pictures. */
  isWaiting?: boolean;
  onPress?: (name: Name) => void;
  /** Drawn above the pieces; `useMeasure` gives their places. */
  children?: ReactNode;
}

/** A whole page made of a table: one picture that scrolls, with what can be touched on it. */
export function ScenePage<Name extends string>(props: ScenePageProps<Name>) {
  const { scene, ratio = 2048 / 1200, isWaiting = false, onPress, children, ...frame } = props;
  const width = useSceneWidth();
  const hasPictures = useStore(scene.isReady);
  return (
    <ScrolledScene {...frame} isReady={hasPictures && !isWaiting}>
      <Stage scene={scene} width={width} ratio={ratio} onPress={onPress}>
        {children}
      </Stage>
    </ScrolledScene>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  band: { position: 'absolute', top: 0, left: 0, right: 0, justifyContent: 'flex-end' },
  header: { width: '100%', alignSelf: 'center', justifyContent: 'center' },
  roof: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  edge: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
