import type { Texts } from '@/core/state/language';

export const texts = {
  address: ['收货地址', '收貨地址', 'Delivery Address'],
  noAddress: ['选择收货地址', '選擇收貨地址', 'Select a delivery address'],
  lines: ['购物清单', '購物清單', 'Details'],
  style: ['款式：', '款式：', 'Style: '],
  fullPrice: ['原价:', '原價:', 'Original price:'],
  memberPrice: ['会员价:', '會員價:', 'VIP price:'],
  special: [
    '* 该商品是特殊商品，无法使用优惠券',
    '* 該商品是特殊商品，無法使用優惠券',
    '* This product is a special item and cannot use coupons.',
  ],
  coupon: ['优惠券', '優惠券', 'Coupon'],
  noCoupon: ['选择优惠券', '選擇優惠券', 'Select coupon'],
  clear: ['清除选择', '清除選擇', 'Clear'],
  expires: ['{date}到期', '{date}到期', 'Expires {date}'],
  unsupported: [
    '* 该优惠券当前App版本不支持',
    '* 該優惠券當前App版本不支持',
    "* This coupon isn't supported in this app version",
  ],
  unmet: ['* 不满足使用条件', '* 不滿足使用條件', '* Does not meet the conditions'],
  noCoupons: ['暂无可用的优惠券', '暫無可用的優惠券', 'No available coupons'],
  total: ['合计:', '合計:', 'Total:'],
  count: [
    '{detailsLength}款，共{productCount}件',
    '{detailsLength}款，共{productCount}件',
    '{detailsLength} styles, {productCount} items',
  ],
  discounted: ['已优惠:', '已優惠:', 'Discounted:'],
  submit: ['提交订单', '提交訂單', 'Submit'],
} satisfies Texts;

/** Reasons why an order is refused, by the page or by the server. */
export const billTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  creatingBill: ['正在创建订单', '正在創建訂單', 'Creating order'],
  billNoItems: [
    '订单错误，请先添加商品',
    '訂單錯誤，請先添加商品',
    'Order error, please add items first.',
  ],
  cannotUseCoupon: [
    '当前无法使用优惠券',
    '當前無法使用優惠券',
    'Coupons cannot be used at the moment',
  ],
  limitTip: [
    '您的账号暂时不能购买产品',
    '您的賬號暫時不能購買產品',
    'Your account is currently unable to make purchases.',
  ],
  couponNotExists: [
    '该优惠券不存在，请重新选择',
    '該優惠券不存在，請重新選擇',
    'The coupon does not exist. Please select another one.',
  ],
  couponIsUsed: ['该优惠券已被使用', '該優惠券已被使用', 'The coupon has already been used.'],
  couponIsExpired: ['该优惠券已过期', '該優惠券已過期', 'The coupon has expired.'],
  productCanNotUseCoupon: [
    '该商品不能使用优惠券',
    '該商品不能使用優惠券',
    'This product cannot use the coupon.',
  ],
  couponConfigError: [
    '优惠券有误，请联系我们',
    '優惠券有誤，請聯繫我們',
    'There is an issue with the coupon. Please contact us.',
  ],
  couponConditionsError: [
    '该优惠券不满足使用条件',
    '該優惠券不滿足使用條件',
    'The coupon does not meet the usage conditions.',
  ],
  couponNotSupport: ['该优惠券尚不支持', '該優惠券尚不支持', 'The coupon is not yet supported.'],
  billError: [
    '订单有误，没有任何商品明细，请重新下单购买',
    '訂單有誤，沒有任何商品明細，請重新下單購買',
    'The order is invalid as there are no product details. Please place the order again.',
  ],
  itemNotExists: [
    '该项不存在，可能已下架',
    '該項不存在，可能已下架',
    'The item does not exist and may have been removed.',
  ],
  itemCannotPay: [
    '该项暂不可购买',
    '該項暫不可購買',
    'This item is currently not available for purchase.',
  ],
  quantityError: [
    '数量有误，需要在1~100之间',
    '數量有誤，需要在1~100之間',
    'The quantity is incorrect. It must be between 1 and 100.',
  ],
  selectExpress: ['请选择收货地址', '請選擇收貨地址', 'Please select a delivery address.'],
  hasPurchased: [
    '您已经购买过，无须重复购买',
    '您已經購買過，無須重複購買',
    'You have already purchased this item; no need to buy again.',
  ],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error occurred, please try again later.',
  ],
} satisfies Texts;
