import type { Text } from '../content/types';
import { dateTime } from '../dates';
import { page } from '../http/paging';
import { forUser, route, typed } from '../http/router';
import { coupons, type Coupon } from '../money/coupons';
import { exchange } from '../money/giftCards';

const texts = (name: string, [chs, cht, eng]: Text) => ({
  [`${name}_chs`]: chs,
  [`${name}_cht`]: cht,
  [`${name}_eng`]: eng,
});

function couponRecord({ id, type, expires }: Coupon) {
  const { kind, name, description, ...configs } = type;
  return {
    coupon_record_id: id,
    expired_time: dateTime(expires),
    coupon_type: {
      coupon_type: kind,
      ...texts('coupon_type_name', name),
      ...texts('description', description),
      configs,
    },
  };
}

/** Returns the reader's own coupons, whatever username is asked for. */
const list = forUser({ code: 62104 }, (call) => {
  const { state, user, query } = call;
  const asked = coupons(user, state).filter(
    ({ isUsed, expires }) =>
      !(query.get('is_used') === 'false' && isUsed) &&
      !(query.get('no_expired') === 'true' && expires < Date.now()),
  );
  return page(call, asked, couponRecord);
});

export const couponRoutes = [
  route('GET', 'coupon_record', list),
  route(
    'POST',
    'gift_card_record/exchange',
    forUser({ code: 62104 }, (call) => exchange(call.state, call.user, typed(call, 'number'))),
  ),
];
