/*
 * Describes the membership, coin and payment pages. Apart from `CorvalaVIP`, which opens in the
 * sections, they all belong to `top` and bring `headers.plain` themselves.
 */
import { plansRequest } from '@/shared/membership/plans/requests';
import { headers } from '../headers';
import { everywhere, push, titles, type PadPages } from './stacks';

/**
 * One loader for `CorvalaVIP` and `SubscribeVip`, so the screen has to work both inside a section
 * and above them all.
 */
const vip = () => import('@/pad/membership/Vip');

/** Memberships, coins and payments. */
export const membership = {
  CorvalaVIP: {
    in: everywhere,
    screen: vip,
    params: { defaultSelectItemKey: 'text?', minVipLevel: 'digits?' },
    except: { Home: push },
    title: ['岚栖VIP', '嵐棲VIP'],
  },
  SubscribeVip: {
    in: ['top'],
    staysBelow: true,
    // Returns the request itself and ignores the arguments, as the plans do not depend on an id.
    asks: () => plansRequest,
    screen: vip,
    params: { defaultSelectItemKey: 'text?', minVipLevel: 'digits?', ...titles },
    alsoCalled: ['VIP', 'Shop/CorvalaVIP'],
    header: headers.plain,
    title: ['岚栖会员', '嵐棲會員'],
    isTitledByPage: true,
    presentation: 'push',
  },
  VipUserAgreement: {
    in: ['top'],
    screen: () => import('@/shared/membership/agreement/VipUserAgreement'),
    header: headers.plain,
    title: ['会员用户协议', '會員用戶協議'],
  },
  RechargeCoins: {
    in: ['top'],
    screen: () => import('@/shared/payments/recharge/RechargeCoins'),
    header: headers.plain,
    title: ['岚栖岚币', '嵐棲嵐幣'],
    presentation: 'push',
  },
  ZivraCoinUserAgreement: {
    in: ['top'],
    screen: () => import('@/shared/payments/agreement/ZivraCoinUserAgreement'),
    header: headers.plain,
    title: ['岚币用户协议', '嵐幣用戶協議'],
  },
  Pay: {
    isOwn: true,
    in: ['top'],
    params: { purchaseRecordId: 'digits' },
    // `purchaseRecordId` is required, so a purchase record has to exist before this page can be
    // opened.
    screen: () => import('@/shared/payments/Pay'),
    header: headers.plain,
    title: ['支付', '支付'],
  },
} satisfies PadPages;
