import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/core/kit/IconButton';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { FOOT_BAR_HEIGHT } from '@/core/kit/page/FootBar';
import { useFrame } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { useContentBottomPad, useTopInset } from '@/core/kit/safeArea';
import { phoneColumn } from '@/core/kit/scale';
import { ScrollView } from '@/core/kit/ScrollView';
import { colors, corners, levels, space, TOUCH } from '@/core/kit/theme';
import { back, openRoute, usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { BuyBar } from '@/shared/products/page/BuyBar';
import { Facts } from '@/shared/products/page/Facts';
import { PictureColumn, Pictures } from '@/shared/products/page/Pictures';
import { picturesOf } from '@/shared/products/page/pictures';
import { Styles } from '@/shared/products/page/Styles';
import { useStatusBar } from '@/shared/products/page/useStatusBar';
import type { ProductRecord } from '@/shared/products/records';
import { pageTexts } from '@/shared/products/texts';
import { useProduct, type ProductModel } from '@/shared/products/useProduct';

export default function Product() {
  const { id } = usePageParams('Product');
  const model = useProduct(id);
  const { record } = model.load;
  return (
    <View style={styles.page}>
      {record ? <Loaded product={record} model={model} /> : <Page load={model.load}>{null}</Page>}
      <Top product={record} />
    </View>
  );
}

const openWorkshop = () => void openRoute('Handcraft');

function Loaded({ product, model }: { product: ProductRecord; model: ProductModel }) {
  const [viewed, setViewed] = useState<number>();
  const { onScroll } = useFrame();
  const paddingBottom = useContentBottomPad(FOOT_BAR_HEIGHT);
  const images = picturesOf(product);
  const isHandmade = product.created_by_key === 'Corvala_handcraft_workshop';
  return (
    <>
      <ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingBottom }}
      >
        <View style={phoneColumn}>
          <Pictures images={images} ratio={4 / 3} onPress={setViewed} />
          <View style={styles.facts}>
            <Facts
              product={product}
              item={model.item}
              onChoose={model.openStyles}
              onMaker={isHandmade ? openWorkshop : undefined}
            />
          </View>
          {product.preview_images.length > 0 && (
            <PictureColumn images={images} onPress={setViewed} />
          )}
        </View>
      </ScrollView>
      <BuyBar product={product} model={model} />
      <Styles product={product} model={model} />
      <ImageViewer images={images} index={viewed} hasCounter onClose={() => setViewed(undefined)} />
    </>
  );
}

/** The way back, and a band that keeps what scrolls away from clock and signs. */
function Top({ product }: { product: ProductRecord | undefined }) {
  const { headerOpacity } = useStatusBar(product);
  const top = useTopInset();
  const t = useTexts(pageTexts);
  return (
    <>
      <View style={[styles.band, { height: top, opacity: headerOpacity }]} />
      <IconButton
        icon="back"
        label={t.back}
        onPress={back}
        style={[styles.back, { top: top + space[8] }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  facts: { padding: space.edge, paddingTop: space[16] },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors.page,
    pointerEvents: 'none',
  },
  back: {
    ...levels.floating,
    position: 'absolute',
    left: space[12],
    width: TOUCH,
    height: TOUCH,
    borderRadius: corners.pill,
  },
});
