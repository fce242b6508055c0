import { openRoute } from '@/core/navigation';
import { openProduct, openTolvane } from '@/pad/shell/openPages';
import type { ProductRecord } from '@/shared/products/records';

/** Opens the page of a product; some have one of their own kind. */
export function onPressProduct(product: ProductRecord) {
  const { product_id: id, product_key, product_name, product_name_cht, product_name_eng } = product;
  if (product_key === 'VIP') openRoute('CorvalaVIP');
  else if (product_key === 'tolvane') openTolvane();
  else if (product_key === 'blindbox') openRoute('CorvalaBlindBox');
  else
    openProduct({
      id,
      title: product_name,
      title_cht: product_name_cht,
      title_eng: product_name_eng,
    });
}
