import { act } from '@/core/acting/act';
import type { Express } from '@/shared/addresses/records';
import type { CheckoutDetail } from '@/shared/products/checkoutDetail';

const refusals = {
  notLogin: 62104,
  62105: 'limitTip',
  83001: 'couponNotExists',
  83002: 'couponIsUsed',
  83003: 'couponIsExpired',
  83004: 'productCanNotUseCoupon',
  83005: 'couponConfigError',
  83006: 'couponConditionsError',
  83007: 'couponNotSupport',
  84001: 'billError',
  84002: 'itemNotExists',
  84003: 'itemCannotPay',
  84005: 'itemNotExists',
  84007: 'itemCannotPay',
  84008: 'quantityError',
  84009: 'selectExpress',
  84011: 'hasPurchased',
} as const;

const NO_COUPON = -1;

/** Goods to order. Some pages know fewer of their fields than a checkout does. */
type BillLine = Pick<CheckoutDetail, 'purchasable_item_id' | 'product_id' | 'quantity'> &
  Partial<CheckoutDetail>;

export interface Order {
  details: readonly BillLine[];
  express: Express;
  /** Id of the listener's coupon. */
  couponId?: number;
  /** The sum that its buyer has seen, in cents. */
  payable: number;
}

/** Has the server write the bill for an order. It alone decides what that costs. */
export const createBill = ({ details, express, couponId = NO_COUPON }: Order) =>
  act(
    {
      path: ['purchase', 'prepay'],
      body: { details, express, coupon: { coupon_record_id: couponId } },
      success: 'code',
      tag: 'order',
    },
    { ...refusals, success: 'created' },
  );
