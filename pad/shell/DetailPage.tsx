import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  LIQUID_GLASS_PILL_HEIGHT,
  LIQUID_GLASS_TAB_BAR_V_PADDING,
} from '@/core/kit/glass/tabBarRules';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { immersiveFade } from '@/core/kit/immersiveFade';
import { ImmersiveScrollChrome } from '@/core/kit/ImmersiveScrollChrome';
import { useTopInset } from '@/core/kit/safeArea';
import { colors } from '@/core/kit/theme';
import { back, usePageParams, usePublish, usePublished } from '@/core/navigation';
import { Waiting } from '@/shared/shell/Waiting';

/** Whether the page reaches up to the window's edge and has its own way back. */
function useImmersive() {
  const { immersiveTopBar } = usePageParams();
  const barInset = useTopTabBarInset();
  // Sections whose bar stays visible have the way back there.
  return { isImmersive: Boolean(immersiveTopBar) && barInset === 0, barInset };
}

/** How wide the column in the middle of a content page is, in either orientation. */
export function useColumnWidth(widest: number) {
  const { width } = useWindowDimensions();
  const { isImmersive } = useImmersive();
  return Math.min(widest, width - 2 * (isImmersive ? 28 : 24));
}

interface DetailFrameProps {
  /** The glass back button leaves as the page scrolls away. */
  backFades?: boolean;
  background?: string;
  children: ReactNode;
}

/** The ground of a content page, with its own way back where nothing above it has one. */
function DetailFrame({ backFades, background = colors.page, children }: DetailFrameProps) {
  const { isImmersive } = useImmersive();
  return (
    <View style={[styles.page, { backgroundColor: background }]}>
      {children}
      {isImmersive && <Chrome background={background} backFades={backFades} />}
    </View>
  );
}

/** Stands in for a content page until its record is there. */
export const WaitingPage = ({ hasFailed }: { hasFailed: boolean }) => (
  <DetailFrame>
    <Waiting hasFailed={hasFailed} />
  </DetailFrame>
);

interface DetailPageProps extends DetailFrameProps {
  width: number;
  /** Above the content where a header or the floating bar lies over the page. */
  topRoom: number;
  endRoom: number;
}

/** A page about one piece of content: a column on paper that scrolls under what floats above. */
export function DetailPage({ width, topRoom, endRoom, children, ...frame }: DetailPageProps) {
  const { isImmersive, barInset } = useImmersive();
  const topInset = useTopInset();
  const publish = usePublish();
  const glassEnd = topInset + LIQUID_GLASS_TAB_BAR_V_PADDING + LIQUID_GLASS_PILL_HEIGHT;
  return (
    <DetailFrame {...frame}>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingTop: isImmersive ? glassEnd + 20 : barInset + topRoom, paddingBottom: endRoom },
        ]}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => publish({ scrollOffset: nativeEvent.contentOffset.y })}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <View style={{ width }}>{children}</View>
      </ScrollView>
    </DetailFrame>
  );
}

interface ChromeProps {
  background: string;
  backFades?: boolean;
}

/** Redraws at every step of scrolling, so the page doesn't have to. */
function Chrome({ background, backFades }: ChromeProps) {
  const topInset = useTopInset();
  const { header, button } = immersiveFade(usePublished<number>('scrollOffset') ?? 0);
  return (
    <ImmersiveScrollChrome
      topInset={topInset}
      backgroundColor={background}
      scrollHeaderOpacity={header}
      backButtonOpacity={backFades ? button : 1}
      onBack={back}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center' },
});
