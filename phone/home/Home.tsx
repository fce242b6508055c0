import { StyleSheet, View } from 'react-native';
import hills from '@/assets/pictures/home/hills.svg';
import { Image } from '@/core/kit/Image';
import { scale } from '@/core/kit/scale';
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
  return (
    <View style={styles.page}>
      {isPlain && <Image source={hills} resizeMode="stretch" style={styles.hills} />}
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
  hills: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '100%',
    height: scale(300),
    maxHeight: '42%',
  },
  still: { alignItems: 'center' },
});
