import { Button } from '@/core/kit/Button';
import { Sheet } from '@/core/kit/Sheet';
import { useLanguage, useTexts } from '@/core/state/language';
import type { ProductRecord } from '../records';
import { getPurchasableItemStockText } from '../rules';
import { pageTexts } from '../texts';
import type { ProductModel } from '../useProduct';
import { StyleRow } from './StyleRow';

interface StylesProps {
  product: ProductRecord;
  model: ProductModel;
  isCentred?: boolean;
}

/**
 * A sheet with all styles of a product to choose from, including those that can't be bought now.
 */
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
      {product.purchasable_items.map((style) => (
        <StyleRow
          key={style.purchasable_item_id}
          style={style}
          isChosen={style === item}
          onChoose={() => choose(style.purchasable_item_id)}
          note={getPurchasableItemStockText(product, style, language)}
        />
      ))}
    </Sheet>
  );
}
