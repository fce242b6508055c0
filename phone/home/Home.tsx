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

/** What the app opens on. The figure stands at once; what can be done with it comes right after. */
export function Home() {
  const { enabled: isUnderBar, height } = useTopTabBarFade();
  const topPad = isUnderBar ? height : 0;
  const { component: LabelledHome } = useLazy(loadLabelled);
  // A skin brings a picture of its own.
  const isPlain = useAppState((state) => state.app_theme_product_id === '');
  const bottomInset = useBottomInset();
  // The page goes on under the tabs of iOS; the lake begins above them.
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
  /** Below the figure's words. */
  view: { position: 'absolute', top: scale(385), left: 0, right: 0, overflow: 'hidden' },
  /** It stands at the foot; where there is too little room, the lake lies out of sight. */
  hills: { width: '100%', height: scale(300), flexShrink: 0, marginTop: 'auto' },
  still: { alignItems: 'center' },
});
