import { use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopFade } from '@/core/frame/TopFade';
import {
  LIQUID_GLASS_PILL_HEIGHT,
  LIQUID_GLASS_TAB_BAR_V_PADDING,
} from '@/core/kit/glass/tabBarRules';
import { Fading } from '@/core/kit/Fading';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { useImmersiveFade } from '@/core/kit/useImmersiveFade';
import { ImmersiveScrollChrome } from '@/core/kit/ImmersiveScrollChrome';
import { useFrame } from '@/core/kit/page/frame';
import { useTopInset } from '@/core/kit/safeArea';
import { back, usePageParams } from '@/core/navigation';
import { RowContext } from '@/core/navigation/row';

interface DetailPageProps {
  /** Whether the glass back button fades as the page scrolls. */
  backFades?: boolean;
  /** Buttons at the top right, for a page without a header. */
  buttons?: ReactNode;
  /** Where its words begin, if it begins with a picture. */
  wordsFrom?: number;
  /** The content, usually a `Page`. */
  children: ReactNode;
}

/**
 * The frame of a content page. The page may reach up to the window's edge, and then has its own
 * back button.
 */
export function DetailPage({ backFades = false, buttons, wordsFrom, children }: DetailPageProps) {
  const { immersiveTopBar } = usePageParams();
  const { header } = use(RowContext);
  const barInset = useTopTabBarInset();
  const topInset = useTopInset();
  // A header and the sections' bar have a back button of their own.
  const isImmersive = Boolean(immersiveTopBar) && !header && barInset === 0;
  const glassEnd = topInset + LIQUID_GLASS_TAB_BAR_V_PADDING + LIQUID_GLASS_PILL_HEIGHT;
  return (
    <View style={styles.page}>
      <TopTabBarInsetContext value={isImmersive ? glassEnd : barInset}>
        {children}
      </TopTabBarInsetContext>
      {isImmersive && <Chrome backFades={backFades} wordsFrom={wordsFrom} topInset={topInset} />}
      {!header && buttons && (
        <Buttons top={isImmersive ? topInset + LIQUID_GLASS_TAB_BAR_V_PADDING : barInset}>
          {buttons}
        </Buttons>
      )}
    </View>
  );
}

interface ChromeProps extends Pick<DetailPageProps, 'backFades' | 'wordsFrom'> {
  topInset: number;
}

/**
 * The back button and the band behind the status bar. Apart from the page, as they redraw at every
 * step of scrolling.
 */
function Chrome({ backFades, wordsFrom, topInset }: ChromeProps) {
  const { header, button } = useImmersiveFade();
  const backOpacity = backFades ? button : 1;
  return (
    <>
      {/* It hides words as long as the button can be seen. */}
      <TopFade wordsFrom={wordsFrom} opacity={Math.min(1, 4 * backOpacity)} />
      <ImmersiveScrollChrome
        topInset={topInset}
        backgroundColor={useFrame().ground}
        scrollHeaderOpacity={header}
        backButtonOpacity={backOpacity}
        onBack={back}
      />
    </>
  );
}

/** The page's buttons, which fade like the back button. */
function Buttons({ top, children }: { top: number; children: ReactNode }) {
  const { button } = useImmersiveFade();
  return (
    <Fading opacity={button} style={[styles.buttons, { top }]}>
      {children}
    </Fading>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: {
    position: 'absolute',
    right: 14,
    height: LIQUID_GLASS_PILL_HEIGHT,
    justifyContent: 'center',
    zIndex: 4,
  },
});
