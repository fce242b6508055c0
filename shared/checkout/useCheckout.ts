import { useState } from 'react';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { useList } from '@/core/loading';
import { useHandedOver } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { useAppState } from '@/core/state';
import { createStore, useStore } from '@/core/store';
import { useDelivery } from '@/shared/addresses/useDelivery';
import { readCoupon, totalsOf } from '@/shared/payments/coupons';
import { changedQuantity, type CheckoutDetail } from '@/shared/products/checkoutDetail';
import { useBill } from './useBill';

/** The listener's coupons, asked for anew whenever they are looked at. */
function useCoupons() {
  const [isAsked, setAsked] = useState(false);
  const username = useAppState((state) => state.my_profile.user.username);
  const query = { username, is_used: false, no_expired: true, limit: 100 };
  const list = useList({
    request: isAsked ? { path: ['coupon_record'], query } : undefined,
    read: readCoupon,
    idOf: ({ coupon_record_id }) => coupon_record_id,
  });
  return {
    list,
    ask() {
      if (isAsked) void list.refresh();
      else setAsked(true);
    },
  };
}

/** An order in preparation: goods, destination and coupon. */
export function useCheckout() {
  const handedOver = useHandedOver<readonly CheckoutDetail[]>() ?? [];
  /** Read by each press, as quick ones come before the page has been drawn anew. */
  const [latest] = useState(() => createStore(handedOver));
  const lines = useStore(latest);
  const [couponId, setCouponId] = useState<number>();
  const [isChoosing, setChoosing] = useState(false);
  const isVip = useAppState((state) => state.my_profile.is_vip);
  const delivery = useDelivery();
  const coupons = useCoupons();
  const bill = useBill();

  const coupon = coupons.list.items.find(({ coupon_record_id }) => coupon_record_id === couponId);

  function askWhoItIs() {
    if (!isSignedIn()) void askForLogin();
    return isSignedIn();
  }

  return {
    lines,
    totals: totalsOf(lines, isVip, coupon),
    coupon,
    coupons: coupons.list,
    isChoosing,
    delivery,
    chooseAddress() {
      if (askWhoItIs()) void delivery.choose();
    },
    /** Two lines may have the same goods, but each keeps its place. */
    changeQuantity(place: number, by: 1 | -1) {
      latest.set(
        latest.get().map((line, at) => {
          const isPressed = at === place;
          const quantity = (isPressed && changedQuantity(line.quantity, by)) || line.quantity;
          return { ...line, quantity };
        }),
      );
    },
    openCoupons() {
      if (!askWhoItIs()) return;
      const canUse = lines.length > 1 || lines[0]?.is_coupon_available;
      if (!canUse) return void bill.refuse('cannotUseCoupon');
      setChoosing(true);
      coupons.ask();
    },
    closeCoupons: () => setChoosing(false),
    chooseCoupon(id: number | undefined) {
      setCouponId(id);
      setChoosing(false);
    },
    async goToPay() {
      if (!askWhoItIs()) return;
      if (lines.length === 0) void bill.refuse('billNoItems');
      else if (!delivery.isComplete) void bill.refuse('selectExpress');
      else {
        const details = latest.get();
        const outcome = await bill.submit({
          details,
          express: delivery.express,
          couponId: coupon?.coupon_record_id,
          payable: totalsOf(details, isVip, coupon).payable,
        });
        // A refusal may be due to the coupon, so its present state is asked for.
        if (coupon && outcome && outcome !== 'created') coupons.ask();
      }
    },
  };
}

export type CheckoutModel = ReturnType<typeof useCheckout>;
