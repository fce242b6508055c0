import { getState } from '@/core/state';
import { BlindBoxPage } from '@/shared/blindBox/BlindBoxPage';
import { useBlindBox } from '@/shared/blindBox/useBlindBox';
import { useBill } from '@/shared/checkout/useBill';
import { priceFor } from '@/shared/payments/money';

/** The page of the blind box. Phones write a bill for it, which can be paid in any way. */
export default function BlindBox() {
  const box = useBlindBox();
  const { submit } = useBill(box.askToSignIn, box.say);

  function buy() {
    const wish = box.ready();
    if (!wish) return;
    const { product, album, express } = wish;
    const line = {
      purchasable_item_id: album.purchasable_item_id,
      purchasable_item_short_name: album.short_name,
      purchasable_item_short_name_cht: album.short_name_cht,
      purchasable_item_short_name_eng: album.short_name_eng,
      product_id: product.product_id,
      product_name: product.product_name,
      product_name_cht: product.product_name_cht,
      product_name_eng: product.product_name_eng,
      quantity: 1,
    };
    const payable = priceFor(album, getState().my_profile.is_vip);
    void submit({ details: [line], express, payable });
  }

  return <BlindBoxPage box={box} onBuy={buy} />;
}
