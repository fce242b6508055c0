import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { FrameContext, useFrame } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { partOfWidth, scale } from '@/core/kit/scale';
import { useTopTabBarFade } from '@/core/kit/tabs/topTabBarFade';
import { colors } from '@/core/kit/theme';
import { usePageExtras } from '@/core/navigation';
import { TolvaneContent } from '@/shared/tolvane/TolvaneContent';
import { useTolvane } from '@/shared/tolvane/useTolvane';
import { FloatingBack } from './FloatingBack';
import { TolvaneCover } from './TolvaneCover';

/** The Tolvane's page. It stands beside the home picture, and can be opened from elsewhere. */
export default function Tolvane() {
  const { inTopBar, hasHeader } = usePageExtras<{ inTopBar: boolean; hasHeader: boolean }>();
  const { enabled: isUnderBar, height } = useTopTabBarFade();
  const tolvane = useTolvane();
  const frame = useFrame();
  const isAlone = !inTopBar && !hasHeader;
  const paddingTop = (isAlone ? tops.alone : tops.underBar) + (isUnderBar ? height : 0);
  return (
    <View style={styles.page}>
      <FrameContext value={inTopBar ? { ...frame, ground: colors.paper } : frame}>
        <Page load={tolvane.load} style={{ paddingTop }}>
          {(product) => (
            <TolvaneContent
              product={product}
              tolvane={tolvane}
              cover={<TolvaneCover cover={product.cover} />}
              photoSize={photoSize}
            />
          )}
        </Page>
      </FrameContext>
      {isAlone && <FloatingBack product={tolvane.load.record} />}
    </View>
  );
}

const tops = given({ alone: scale(118), underBar: scale(55) });
const photoSize = given({ width: partOfWidth(1 / 3) });

const styles = StyleSheet.create({ page: { flex: 1 } });
