import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { FOOT_BAR_HEIGHT } from '@/core/kit/page/FootBar';
import { useFrame } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { useContentBottomPad } from '@/core/kit/safeArea';
import { phoneColumn } from '@/core/kit/scale';
import { ScrollView } from '@/core/kit/ScrollView';
import { space } from '@/core/kit/theme';
import { openRoute, usePageParams } from '@/core/navigation';
import { BuyBar } from '@/shared/products/page/BuyBar';
import { Facts } from '@/shared/products/page/Facts';
import { PictureColumn, Pictures } from '@/shared/products/page/Pictures';
import { picturesOf } from '@/shared/products/page/picturesOf';
import { Styles } from '@/shared/products/page/Styles';
import type { ProductRecord } from '@/shared/products/records';
import { useProduct, type ProductModel } from '@/shared/products/useProduct';
import { FloatingBack } from './FloatingBack';

export default function Product() {
  const { id } = usePageParams('Product');
  const model = useProduct(id);
  const { product, load } = model;
  return (
    <View style={styles.page}>
      {product ? <Loaded product={product} model={model} /> : <Page load={load}>{null}</Page>}
      <FloatingBack product={product} />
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

const styles = StyleSheet.create({
  page: { flex: 1 },
  facts: { padding: space.edge, paddingTop: space[16] },
});
