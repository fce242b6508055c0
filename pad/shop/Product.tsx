import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { emit } from '@/core/events';
import { given } from '@/core/kit/given';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { useImmersiveFade } from '@/core/kit/useImmersiveFade';
import { ImmersiveScrollChrome } from '@/core/kit/ImmersiveScrollChrome';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { FOOT_BAR_HEIGHT } from '@/core/kit/page/FootBar';
import { useFrame } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { contentLoading } from '@/core/kit/page/texts';
import { useContentBottomPad, useTopInset } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { colors, space } from '@/core/kit/theme';
import { back, usePageExtras, usePageParams } from '@/core/navigation';
import { BuyBar } from '@/shared/products/page/BuyBar';
import { Facts } from '@/shared/products/page/Facts';
import { PictureColumn, Pictures } from '@/shared/products/page/Pictures';
import { picturesOf } from '@/shared/products/page/picturesOf';
import { Styles } from '@/shared/products/page/Styles';
import { useStatusBar } from '@/shared/products/page/useStatusBar';
import type { ProductRecord } from '@/shared/products/records';
import { useProduct, type ProductModel } from '@/shared/products/useProduct';

export default function Product() {
  const { id, showFloatingBack = true } = usePageParams('FullScreenProduct');
  const { isBelowBar } = usePageExtras<{ isBelowBar: boolean }>();
  const hasBack = showFloatingBack && !isBelowBar;
  const model = useProduct(id);
  const { product, load } = model;
  const barInset = useTopTabBarInset();
  return (
    <View style={[styles.page, !hasBack && { paddingTop: barInset }]}>
      {product ? (
        <Loaded product={product} model={model} />
      ) : (
        <Page load={load} words={{ loading: contentLoading }}>
          {null}
        </Page>
      )}
      <Top product={product} hasBack={hasBack} />
    </View>
  );
}

/** Hides the player and the sections' bar while the buyer chooses something. */
function useBarsHidden(isHidden: boolean) {
  useEffect(() => {
    if (!isHidden) return;
    emit('BottomBarDisplay', { display: false });
    return () => emit('BottomBarDisplay', { display: true });
  }, [isHidden]);
}

function Loaded({ product, model }: { product: ProductRecord; model: ProductModel }) {
  const [viewed, setViewed] = useState<number>();
  const { onScroll } = useFrame();
  const { width, height } = useWindowDimensions();
  // In landscape there is no room for price and name below the pictures.
  const isLying = width > height;
  const paddingBottom = useContentBottomPad(FOOT_BAR_HEIGHT);
  const images = picturesOf(product);
  useBarsHidden(model.isChoosing);
  return (
    <>
      <ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingBottom }}
      >
        <View style={isLying && styles.lying}>
          <View style={isLying && styles.half}>
            <Pictures images={images} ratio={1 / sizes.pictureHeight} onPress={setViewed} />
          </View>
          <View style={[styles.facts, isLying && styles.otherHalf]}>
            <Facts product={product} item={model.item} onChoose={model.openStyles} />
          </View>
        </View>
        {product.preview_images.length > 0 && (
          <View style={[styles.pictures, { width: width - 2 * sizes.side }]}>
            <PictureColumn images={images} onPress={setViewed} />
          </View>
        )}
      </ScrollView>
      {!model.isChoosing && <BuyBar product={product} model={model} />}
      <Styles product={product} model={model} isCentred />
      <ImageViewer images={images} index={viewed} hasCounter onClose={() => setViewed(undefined)} />
    </>
  );
}

function Top({ product, hasBack }: { product: ProductRecord | undefined; hasBack: boolean }) {
  const headerOpacity = useStatusBar(product);
  const { button } = useImmersiveFade();
  const topInset = useTopInset();
  if (!hasBack) return null;
  return (
    <ImmersiveScrollChrome
      topInset={topInset}
      backgroundColor={colors.page}
      scrollHeaderOpacity={headerOpacity}
      backButtonOpacity={button}
      onBack={back}
    />
  );
}

const sizes = given({ pictureHeight: 0.68, side: 36 });

const styles = StyleSheet.create({
  page: { flex: 1 },
  facts: {
    width: '100%',
    maxWidth: 680 + 2 * space.edge,
    alignSelf: 'center',
    padding: space.edge,
  },
  lying: { flexDirection: 'row' },
  half: { width: '56%' },
  otherHalf: { flex: 1, alignSelf: 'flex-start' },
  pictures: { alignSelf: 'center', marginTop: space[24] },
});
