import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import {
  LIQUID_GLASS_PILL_HEIGHT,
  LIQUID_GLASS_TAB_BAR_V_PADDING,
} from '@/core/kit/glass/tabBarRules';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Image } from '@/core/kit/Image';
import { useImmersiveFade } from '@/core/kit/useImmersiveFade';
import { ImmersiveScrollChrome } from '@/core/kit/ImmersiveScrollChrome';
import { Page } from '@/core/kit/page/Page';
import { useTopInset } from '@/core/kit/safeArea';
import { colors } from '@/core/kit/theme';
import { back, usePageExtras, usePageParams } from '@/core/navigation';
import { TolvaneContent } from '@/shared/tolvane/TolvaneContent';
import { useTolvane } from '@/shared/tolvane/useTolvane';

/** The Tolvane's page. It can stand in a section, under the floating bar, or above all of them. */
export default function Tolvane() {
  const { isOverAll } = usePageExtras<{ isOverAll: boolean }>();
  const { showFloatingBack = true } = usePageParams('FullScreenTolvane');
  const tolvane = useTolvane();
  const topInset = useTopInset();
  const barInset = useTopTabBarInset();
  const { width, height } = useWindowDimensions();
  const column = Math.min(width - 56, 680);
  const coverWidth = Math.min(column * 0.62, 360);
  const photo = isOverAll
    ? { width: Math.min(column * 0.3, 200), tallest: 1.35 }
    : { width: 0.235 * (Math.min(width, height) - 100), tallest: 0.32 / 0.235 };
  const paddingTop = Math.max(barInset, topInset + BAR_HEIGHT) + 12;
  return (
    <View style={styles.page}>
      <Page load={tolvane.load} canRefresh failsAsList style={{ paddingTop }}>
        {(product) => (
          <TolvaneContent
            product={product}
            tolvane={tolvane}
            cover={
              <Image
                source={product.cover}
                resizeMode="contain"
                style={{ width: coverWidth, aspectRatio: 1200 / 860 }}
              />
            }
            photoSize={{ width: photo.width, maxHeight: photo.width * photo.tallest }}
          />
        )}
      </Page>
      {isOverAll && showFloatingBack && <Chrome topInset={topInset} />}
    </View>
  );
}

function Chrome({ topInset }: { topInset: number }) {
  const { header, button } = useImmersiveFade();
  return (
    <ImmersiveScrollChrome
      topInset={topInset}
      backgroundColor={colors.page}
      scrollHeaderOpacity={header}
      backButtonOpacity={button}
      onBack={back}
    />
  );
}

const BAR_HEIGHT = given(LIQUID_GLASS_TAB_BAR_V_PADDING + LIQUID_GLASS_PILL_HEIGHT);

const styles = StyleSheet.create({ page: { flex: 1 } });
