import { StyleSheet, View } from 'react-native';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { ListPage } from '@/core/kit/page/ListPage';
import { Quiet } from '@/core/kit/page/Quiet';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import type { ProductRecord } from '@/shared/products/records';
import { useStoreFront } from '@/shared/storeFront/useStoreFront';

/** The shop's front page, with a wide card for each product. */
export default function Shop() {
  const store = useStoreFront();
  return (
    <ListPage
      load={store}
      idOf={({ product_id }) => product_id}
      cardWidth={Infinity}
      gap={16}
      quiet={
        <Quiet style={styles.quietCard} picture={styles.cover} words={styles.name} lines={1} />
      }
      renderItem={({ item }) => <ProductCard product={item} />}
    />
  );
}

const coverOf = (product: ProductRecord) =>
  product.pad_cover_for_store ||
  product.full_row_cover_for_store ||
  product.cover_for_store ||
  product.cover;

function ProductCard({ product }: { product: ProductRecord }) {
  const language = useLanguage();
  return (
    <Card onPress={() => openContent('product', product)} style={styles.card}>
      <View style={styles.cover}>
        <ReloadableImage source={coverOf(product)} style={styles.picture} />
      </View>
      <Text look="heading" numberOfLines={2} style={styles.name}>
        {localized(product, 'product_name', language)}
      </Text>
    </Card>
  );
}

/** The cover's width divided by its height. */
const coverRatio = given(1 / 0.44);

const styles = StyleSheet.create({
  card: { padding: space[12], gap: space[12] },
  quietCard: { ...levels.card, padding: space[12], gap: space[12] },
  cover: {
    backgroundColor: colors.mist,
    aspectRatio: coverRatio,
    borderRadius: corners.small,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  name: { paddingHorizontal: space[4], paddingBottom: space[4] },
});
