import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Sheet } from '@/core/kit/Sheet';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { ProductRecord } from '../records';
import { getPurchasableItemStockText } from '../rules';
import { pageTexts } from '../texts';
import type { ProductModel } from '../useProduct';

interface StylesProps {
  product: ProductRecord;
  model: ProductModel;
  isCentred?: boolean;
}

/** All styles of a product to choose from, those that can't be bought now too. */
export function Styles({ product, model, isCentred }: StylesProps) {
  const { item, isChoosing, closeStyles, choose } = model;
  const language = useLanguage();
  const t = useTexts(pageTexts);
  return (
    <Sheet
      visible={isChoosing}
      onClose={closeStyles}
      title={t.style}
      isCentred={isCentred}
      action={<Button isSmall kind="quiet" label={t.clear} onPress={() => choose(null)} />}
    >
      {product.purchasable_items.map((style) => {
        const isChosen = style === item;
        return (
          <FixedPressable
            key={style.purchasable_item_id}
            aria-selected={isChosen}
            onPress={() => choose(style.purchasable_item_id)}
            style={({ pressed }) => [
              styles.row,
              isChosen && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <ReloadableImage source={style.cover} style={styles.cover} />
            <View style={styles.words}>
              <Text look="body" numberOfLines={2} style={isChosen && styles.chosenName}>
                {localized(style, 'short_name', language)}
              </Text>
              <Text look="note" ink="faint">
                {getPurchasableItemStockText(style, language)}
              </Text>
            </View>
          </FixedPressable>
        );
      })}
    </Sheet>
  );
}

const cover = sized(56);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    padding: space[8],
    marginHorizontal: -space[8],
    borderRadius: corners.card,
  },
  chosen: { backgroundColor: colors.leafMist },
  pressed: { opacity: 0.6 },
  cover: { width: cover, height: cover, borderRadius: corners.small },
  words: { flex: 1, gap: space[4] },
  chosenName: { fontWeight: '600' },
});
