import { StyleSheet, View } from 'react-native';
import hills from '@/assets/pictures/home/hills.svg';
import { info } from '@/core/device/info';
import { Image } from '@/core/kit/Image';
import { useBottomInset } from '@/core/kit/safeArea';
import { BOTTOM_TAB_HEIGHT, scale } from '@/core/kit/scale';
import { useTopTabBarFade } from '@/core/kit/tabs/topTabBarFade';
import { colors } from '@/core/kit/theme';
import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';
import { AppThemeHomeElements } from '@/phone/skins/AppTheme';
import { firstPicture } from '@/shared/startup/firstPicture';
import { Scene } from './Scene';

const loadLabelled = async () => {
  await firstPicture;
  return import('./LabelledHome');
};

/** The phone's first page. The figure shows at once; the labels around it follow. */
export function Home() {
  const { enabled: isUnderBar, height } = useTopTabBarFade();
  const topPad = isUnderBar ? height : 0;
  const { component: LabelledHome } = useLazy(loadLabelled);
  // True without a skin, which would bring a picture of its own.
  const isPlain = useAppState((state) => state.app_theme_product_id === '');
  const bottomInset = useBottomInset();
  // Room below the lake: on iOS the page goes on behind the tabs.
  const bottom = info.os === 'ios' ? BOTTOM_TAB_HEIGHT + bottomInset : 0;
  return (
    <View style={styles.page}>
      {isPlain && (
        <View style={[styles.view, { bottom }]}>
          <Image source={hills} resizeMode="stretch" style={styles.hills} />
        </View>
      )}
      <AppThemeHomeElements />
      {LabelledHome ? (
        <LabelledHome topPad={topPad} />
      ) : (
        <View style={[styles.still, { paddingTop: topPad }]}>
          <Scene />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, zIndex: 0, backgroundColor: colors.paper },
  /** Starts below the figure's words. */
  view: { position: 'absolute', top: scale(385), left: 0, right: 0, overflow: 'hidden' },
  /** Stands at the page's foot; on low windows the lake is cut off. */
  hills: { width: '100%', height: scale(300), flexShrink: 0, marginTop: 'auto' },
  still: { alignItems: 'center' },
});
