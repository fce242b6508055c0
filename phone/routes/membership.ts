import { plansRequest } from '@/shared/membership/plans/requests';
import { headers } from '../headers';
import { everywhere, type PhonePages } from './stacks';

const vip = () => import('@/phone/membership/Vip');

/** Memberships, coins, coupons and payments. */
export const membership = {
  VIP: {
    in: ['HomeTab', 'ShopTab'],
    screen: vip,
    params: { defaultSelectItemKey: 'text?', minVipLevel: 'digits?' },
    alsoCalled: ['CorvalaVIP'],
    header: headers.plain,
    title: ['我的会员', '我的會員', 'My Membership'],
  },
  SubscribeVip: {
    in: ['top'],
    staysBelow: true,
    asks: () => plansRequest,
    screen: vip,
    params: { defaultSelectItemKey: 'text?', minVipLevel: 'digits?' },
    header: headers.plain,
    title: ['我的会员', '我的會員', 'My Membership'],
  },
  VipWithoutHeader: {
    in: ['ShopTab'],
    screen: vip,
    params: { defaultSelectItemKey: 'text?', minVipLevel: 'digits?' },
    extras: { withoutHeader: true },
    title: ['我的会员', '我的會員', 'My Membership'],
  },
  VipUserAgreement: {
    in: ['top'],
    screen: () => import('@/shared/membership/agreement/VipUserAgreement'),
    header: headers.plain,
    title: ['会员用户协议', '會員用戶協議', 'VIP User Agreement'],
  },
  RechargeCoins: {
    in: ['top'],
    screen: () => import('@/shared/payments/recharge/RechargeCoins'),
    header: headers.plain,
    title: ['我的岚币', '我的嵐幣', 'My zivraCoins'],
  },
  ZivraCoinUserAgreement: {
    in: ['top'],
    screen: () => import('@/shared/payments/agreement/ZivraCoinUserAgreement'),
    header: headers.plain,
    title: ['岚币用户协议', '嵐幣用戶協議', 'zivraCoin User Agreement'],
  },
  CardOrCouponExchange: {
    in: everywhere,
    screen: () => import('@/phone/payments/CardOrCouponExchange'),
    header: headers.plain,
    title: ['卡券兑换', '卡券兌換', 'Card/Coupon Exchange'],
  },
  MyCoupons: {
    isOwn: true,
    in: ['MyPageTab'],
    screen: () => import('@/phone/payments/MyCoupons'),
    header: headers.plain,
    title: ['我的优惠券', '我的優惠券', 'My Coupons'],
  },
  Pay: {
    isOwn: true,
    in: ['top'],
    params: { purchaseRecordId: 'digits' },
    screen: () => import('@/shared/payments/Pay'),
    header: headers.plain,
    title: ['支付', '支付', 'Pay'],
  },
} satisfies PhonePages;
