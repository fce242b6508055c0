import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { listen } from '@/core/events';
import { announcer } from '@/core/kit/announcer';
import { useList } from '@/core/loading';
import { takeOut } from '@/core/loading/takeOut';
import { openRoute } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { useAppState } from '@/core/state';
import { showFailure } from '@/shared/account/showFailure';
import { useOwnContent } from '@/shared/account/useOwnContent';
import { changedQuantity } from '@/shared/products/checkoutDetail';
import { askToSignIn } from '@/shared/payments/prompts';
import { readShopCarItem, type ShopCarItemRecord } from './records';
import {
  asAsked,
  cartRequest,
  hasPendingQuantities,
  removeLine,
  sendPendingQuantities,
  updateQuantity,
} from './requests';
import { orderOf, totalOf } from './rules';
import { alertTexts } from './texts';

const { words, say } = announcer(alertTexts);

const idOf = ({ shop_car_item_id }: ShopCarItemRecord) => shop_car_item_id;

/** Loads the cart after sending what was changed on the last visit. */
function useCartList(onReply: () => void) {
  const [isReady, setReady] = useState(() => !hasPendingQuantities());
  useEffect(() => {
    if (!isReady) void sendPendingQuantities().then(() => setReady(true));
  }, [isReady]);
  const request = isReady ? cartRequest : undefined;
  const list = useList({ request, read: readShopCarItem, idOf, onReply });
  return useOwnContent(list, list.items.length === 0);
}

/** The cart with its lines, of which some are ticked. */
export function useCart() {
  const [ticked, setTicked] = useState<ReadonlySet<number>>(new Set());
  const untick = () => setTicked(new Set());
  const isRefreshing = useRef(false);
  const list = useCartList(() => isRefreshing.current && untick());
  const isVip = useAppState((state) => state.my_profile.is_vip);

  const lines = list.items.map(asAsked);
  const chosen = lines.filter((line) => ticked.has(idOf(line)));
  const areAllIn = (ids: ReadonlySet<number>) =>
    lines.length > 0 && lines.every((line) => ids.has(idOf(line)));

  /** Loads the cart anew. No line is ticked once it has come. */
  async function refresh() {
    await sendPendingQuantities();
    isRefreshing.current = true;
    await list.refresh();
    isRefreshing.current = false;
  }
  const reload = useEffectEvent(() => {
    // What has been paid for must not stay chosen, even if the cart doesn't come.
    untick();
    void refresh();
  });
  useEffect(() => listen('productPaySuccess', () => reload()), []);
  const lookAgain = useEffectEvent(list.retry);
  useEffect(() => listen('onAddToCart', () => lookAgain()), []);

  // What was ticked stays so, but loading anew starts over with the first page.
  const isCut = chosen.length < ticked.size && list.more === 'waiting';
  const loadRest = useEffectEvent(list.loadMore);
  useEffect(() => {
    if (isCut) loadRest();
  }, [isCut]);

  function changeQuantity(line: ShopCarItemRecord, by: 1 | -1) {
    const quantity = changedQuantity(asAsked(line).quantity, by);
    if (quantity === undefined) return;
    const id = idOf(line);
    const show = (shown: number) =>
      list.change((items) =>
        items.map((item) => (idOf(item) === id ? { ...item, quantity: shown } : item)),
      );
    show(quantity);
    updateQuantity(line, quantity, (outcome, before) => {
      // A reply that was on its way may have put the old quantity back.
      if (outcome === 'done') return show(quantity);
      show(before);
      if (outcome !== 'gone') showFailure(outcome);
      // What was bought or deleted on another device leaves with the new list.
      list.retry();
    });
  }

  async function remove(line: ShopCarItemRecord) {
    const settle = takeOut(list, idOf, line);
    // Else it would be looked for on the next page.
    setTicked((latest) => new Set([...latest].filter((id) => id !== idOf(line))));
    const outcome = await removeLine(idOf(line));
    settle(outcome === 'done');
    if (outcome !== 'done') showFailure(outcome);
  }

  function goToPayCheckout() {
    if (!isSignedIn()) {
      void askToSignIn(words());
      return;
    }
    const order = orderOf(chosen.map(asAsked));
    if (typeof order !== 'string') openRoute('PayCheckout', {}, order);
    else void say(words()[order]);
  }

  return {
    load: { ...list, items: lines, refresh },
    total: totalOf(chosen, isVip),
    isTicked: (line: ShopCarItemRecord) => ticked.has(idOf(line)),
    isAllTicked: areAllIn(ticked),
    toggle(line: ShopCarItemRecord) {
      setTicked((latest) => {
        const changed = new Set(latest);
        if (!changed.delete(idOf(line))) changed.add(idOf(line));
        return changed;
      });
    },
    toggleAll: () => setTicked((latest) => new Set(areAllIn(latest) ? [] : lines.map(idOf))),
    changeQuantity,
    remove: (line: ShopCarItemRecord) => void remove(line),
    goToPayCheckout,
  };
}

export type CartModel = ReturnType<typeof useCart>;
