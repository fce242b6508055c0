import { openRoute } from '@/core/navigation';
import type { ProductRecord } from '@/shared/products/records';

/** Opens the page of a product; some have one of their own kind. */
export function onPressProduct(product: ProductRecord) {
  const { product_id: id, product_key, product_name, product_name_cht, product_name_eng } = product;
  if (product_key === 'VIP') openRoute('VIP');
  else if (product_key === 'tolvane') openRoute('Tolvane');
  else if (product_key === 'blindbox')
    openRoute('BlindBox', {
      title: product_name,
      title_cht: product_name_cht,
      title_eng: product_name_eng,
    });
  else openRoute('Product', { id });
}
