import { Button } from '@/core/kit/Button';
import { Failed, Nothing, Waiting } from '@/core/kit/page/states';
import { Sheet } from '@/core/kit/Sheet';
import { useTexts } from '@/core/state/language';
import { CouponTicket } from './CouponTicket';
import { texts } from './texts';
import type { CheckoutModel } from './useCheckout';

/** The listener's coupons, to choose one for the order. */
export function Coupons({ checkout }: { checkout: CheckoutModel }) {
  const { coupon, coupons, totals, isChoosing, closeCoupons, chooseCoupon } = checkout;
  const t = useTexts(texts);
  return (
    <Sheet
      visible={isChoosing}
      onClose={closeCoupons}
      title={t.coupon}
      height="76.8%"
      action={
        <Button isSmall kind="quiet" label={t.clear} onPress={() => chooseCoupon(undefined)} />
      }
    >
      {coupons.status === 'loading' && <Waiting />}
      {coupons.status === 'failed' && <Failed isList retry={coupons.retry} />}
      {coupons.status === 'loaded' && coupons.items.length === 0 && <Nothing text={t.noCoupons} />}
      {coupons.items.map((one) => (
        <CouponTicket
          key={one.coupon_record_id}
          coupon={one}
          base={totals.couponBase}
          isChosen={one === coupon}
          onPress={() => chooseCoupon(one.coupon_record_id)}
        />
      ))}
    </Sheet>
  );
}
