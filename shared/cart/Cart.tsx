import { useState } from 'react';
import { WithFootBar } from '@/core/kit/page/FootBar';
import { ListPage } from '@/core/kit/page/ListPage';
import { useTexts } from '@/core/state/language';
import { CartBar } from './CartBar';
import { CartLine } from './CartLine';
import { texts } from './texts';
import { useCart } from './useCart';

/** What is in the cart, with the bar that leads to the checkout. */
export default function Cart() {
  const [isManaging, setManaging] = useState(false);
  const cart = useCart();
  const t = useTexts(texts);
  return (
    <WithFootBar
      bar={
        <CartBar cart={cart} isManaging={isManaging} onManage={() => setManaging(!isManaging)} />
      }
    >
      <ListPage
        load={cart.load}
        idOf={(line) => line.shop_car_item_id}
        gap={8}
        renderItem={({ item }) => <CartLine line={item} cart={cart} isManaging={isManaging} />}
        empty={t.empty}
        words={{ retry: t.retry }}
      />
    </WithFootBar>
  );
}
