import type { RouteRows } from '@/core/navigation/table';
import { headers } from '../headers';

/** The shop, orders, memberships and payments. */
export const shop: RouteRows = {
  Shop: { title: ['岚铺', '嵐鋪', 'Shop'], screen: () => import('@/phone/shop/Shop') },
  Product: { identity: 'id', needsParams: true, title: ['产品', '產品', 'Product'] },
  Tolvane: { title: ['岚栖小柘苓', '嵐棲小柘苓', 'Tolvane'] },
  BlindBox: {
    header: headers.plain,
    title: ['岚栖盲盒', '嵐棲盲盒', 'BlindBox'],
    isTitledByPage: true,
  },
  BuyerShowImages: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    title: ['精选买家秀', '精選買家秀', 'Buyer Show'],
  },
  ShopCar: { header: headers.plain, title: ['购物车', '購物車', 'Shop Car'] },
  PayCheckout: {
    needsParams: true,
    header: headers.plain,
    title: ['确认订单', '確認訂單', 'Confirm Order'],
  },
  Pay: { needsParams: true, header: headers.plain, title: ['支付', '支付', 'Pay'] },

  PurchaseRecords: { header: headers.plain, title: ['购买记录', '購買記錄', 'Purchase Records'] },
  PurchaseRecord: {
    identity: 'id',
    needsParams: true,
    header: headers.plain,
    title: ['购买详情', '購買詳情', 'Purchase Record'],
  },
  AfterSale: {
    needsParams: true,
    header: headers.plain,
    title: ['申请售后', '申請售後', 'After-sales'],
  },
  MyAddresses: { header: headers.plain, title: ['我的收货地址', '我的收貨地址', 'My Addresses'] },
  FullAddressSelect: { header: headers.plain, title: ['选择地址', '選擇地址', 'Select Address'] },
  FullAddressAdd: { header: headers.plain, title: ['添加地址', '添加地址', 'Add Address'] },
  FullAddressEdit: {
    needsParams: true,
    header: headers.plain,
    title: ['编辑地址', '編輯地址', 'Edit Address'],
  },

  VIP: { header: headers.plain, title: ['我的会员', '我的會員', 'My Membership'] },
  SubscribeVip: { header: headers.plain, title: ['我的会员', '我的會員', 'My Membership'] },
  VipWithoutHeader: {
    params: { withoutHeader: true },
    title: ['我的会员', '我的會員', 'My Membership'],
  },
  VipUserAgreement: {
    header: headers.plain,
    title: ['会员用户协议', '會員用戶協議', 'VIP User Agreement'],
  },
  RechargeCoins: { header: headers.plain, title: ['我的岚币', '我的嵐幣', 'My zivraCoins'] },
  ZivraCoinUserAgreement: {
    header: headers.plain,
    title: ['岚币用户协议', '嵐幣用戶協議', 'zivraCoin User Agreement'],
  },
  CardOrCouponExchange: {
    header: headers.plain,
    title: ['卡券兑换', '卡券兌換', 'Card/Coupon Exchange'],
  },
  MyCoupons: { header: headers.plain, title: ['我的优惠券', '我的優惠券', 'My Coupons'] },
};
