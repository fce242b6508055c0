import { useEffect, useState } from 'react';
import { useAct, whileLoading } from '@/core/acting';
import { listen } from '@/core/events';
import { announcer } from '@/core/kit/announcer';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { showToast } from '@/core/kit/overlay';
import { useRecord } from '@/core/loading';
import { openRoute, useKnown } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { getState } from '@/core/state';
import { failureText } from '@/shared/payments/road/texts';
import { toCheckoutDetail } from './checkoutDetail';
import { addIntoShopCar, productRequest, readProductPage } from './requests';
import { actionTexts } from './texts';

const { words, say } = announcer(actionTexts);
const ADDED_MS = 800;

async function tell({ outcome, code }: Awaited<ReturnType<typeof addIntoShopCar>>) {
  const { added, unknownError, ...t } = words();
  if (outcome === 'added') showToast(added, ADDED_MS, { place: 'middle' });
  else if (outcome === 'refused') await say(`[${code}]${unknownError}`);
  else if (outcome === 'neverSent' || outcome === 'unknown')
    await say(`[-1]${unknownError}\n${failureText(outcome)}`);
  else await say(t[outcome]);
}

/** A product's page: the record, the chosen style, and the ways to buy it. */
export function useProduct(id: string | number) {
  const load = useRecord({ request: productRequest(id), read: readProductPage });
  const known = useKnown(readProductPage);
  // Without styles it is the record of a list that has only the names.
  const isKnown = load.status === 'loading' && known && known.purchasable_items.length > 0;
  const product = load.record ?? (isKnown ? known : undefined);
  /** Id of the chosen style; `null` after the listener has taken back the choice. */
  const [chosenId, setChosenId] = useState<number | null>();
  const [isChoosing, setChoosing] = useState(false);
  const { run } = useAct();

  const styles = product?.purchasable_items ?? [];
  const only = chosenId === undefined && styles.length === 1 ? styles[0] : undefined;
  const item = styles.find((style) => style.purchasable_item_id === chosenId) ?? only;

  useEffect(() => listen('unlockVip', () => setChoosing(false)), []);

  /** The style to buy. Asks the listener to sign in, or to choose, when that is still missing. */
  function ready() {
    if (!isSignedIn()) void askForLogin();
    else if (!item) void say(words().chooseStyle);
    else if (product) return { product, item };
    return undefined;
  }

  async function addToCart() {
    const chosen = ready();
    if (!chosen) return;
    const userId = getState().my_profile.id;
    await run(async () => {
      const done = await whileLoading(words().adding, () =>
        addIntoShopCar(chosen.product.product_id, chosen.item.purchasable_item_id),
      );
      // Who has left the page meanwhile is told too, but nobody else.
      const isSomebodyElse = isSignedIn() && getState().my_profile.id !== userId;
      if (!isSomebodyElse) void tell(done);
    });
  }

  function buy() {
    const chosen = ready();
    if (chosen) openRoute('PayCheckout', {}, [toCheckoutDetail(chosen.product, chosen.item)]);
  }

  return {
    load,
    product,
    item,
    isChoosing,
    openStyles: () => setChoosing(true),
    closeStyles: () => setChoosing(false),
    choose(styleId: number | null) {
      setChosenId(styleId);
      setChoosing(false);
    },
    addToCart: () => void addToCart(),
    buy,
    openCart: () => void openRoute('ShopCar'),
  };
}

export type ProductModel = ReturnType<typeof useProduct>;
