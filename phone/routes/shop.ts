import { headers } from '../headers';
import { everywhere, titles, type PhonePages } from './stacks';

const tolvane = () => import('@/phone/shop/Tolvane');
const addresses = () => import('@/shared/addresses/AddressSelect');

/** The shop, its orders and their addresses. */
export const shop = {
  Shop: {
    in: ['ShopTab', 'MyPageTab'],
    except: { ShopTab: { extras: { showShopHeader: true } }, MyPageTab: { header: headers.plain } },
    title: ['岚铺', '嵐鋪', 'Shop'],
    screen: () => import('@/phone/shop/Shop'),
  },
  ShopTopTabs: {
    in: ['ShopTab'],
    screen: () => import('@/phone/shop/ShopTopTabs'),
    title: ['岚铺', '嵐鋪', 'Shop'],
    pages: {
      VIP: {
        title: ['岚栖会员', '嵐棲會員', 'VIP'],
        screen: () => import('@/phone/membership/Vip'),
      },
      Shop: {
        title: ['实体产品', '實體產品', 'Product'],
        screen: () => import('@/phone/shop/Shop'),
      },
    },
  },
  Product: {
    in: everywhere,
    params: { id: 'digits' },
    link: 'product/:id',
    identity: 'id',
    title: ['产品', '產品', 'Product'],
    screen: () => import('@/phone/shop/Product'),
  },
  Tolvane: {
    in: ['HomeTab', 'DiscoverTab', 'ShopTab', 'MyPageTab'],
    params: titles,
    link: 'tolvane',
    except: {
      MyPageTab: { header: headers.plain, isTitledByPage: true, extras: { hasHeader: true } },
    },
    title: ['岚栖小柘苓', '嵐棲小柘苓', 'Tolvane'],
    screen: tolvane,
  },
  BlindBox: {
    in: everywhere,
    params: titles,
    alsoCalled: ['CorvalaBlindBox'],
    except: { MyPageTab: { title: ['专辑典藏盒', '專輯典藏盒', 'Album Box'] } },
    header: headers.plain,
    title: ['岚栖盲盒', '嵐棲盲盒', 'BlindBox'],
    isTitledByPage: true,
    screen: () => import('@/phone/shop/BlindBox'),
  },
  BuyerShowImages: {
    in: everywhere,
    params: { id: 'digits', title: 'text?' },
    identity: 'id',
    header: headers.plain,
    title: ['精选买家秀', '精選買家秀', 'Buyer Show'],
    screen: () => import('@/shared/buyerShow/BuyerShowImages'),
  },
  ShopCar: {
    isOwn: true,
    in: everywhere,
    header: headers.plain,
    title: ['购物车', '購物車', 'Shop Car'],
    screen: () => import('@/shared/cart/Cart'),
  },
  PayCheckout: {
    in: ['top'],
    handedBy: 'ShopCar',
    header: headers.plain,
    title: ['确认订单', '確認訂單', 'Confirm Order'],
    screen: () => import('@/shared/checkout/PayCheckout'),
  },
  PurchaseRecords: {
    isOwn: true,
    in: ['ShopTab', 'MyPageTab'],
    header: headers.plain,
    title: ['购买记录', '購買記錄', 'Purchase Records'],
    screen: () => import('@/shared/orders/Orders'),
  },
  PurchaseRecord: {
    isOwn: true,
    in: everywhere,
    params: { id: 'digits' },
    identity: 'id',
    header: headers.plain,
    title: ['购买详情', '購買詳情', 'Purchase Record'],
    screen: () => import('@/shared/orders/Order'),
  },
  AfterSale: {
    isOwn: true,
    in: everywhere,
    params: { purchase_detail_id: 'digits' },
    identity: 'purchase_detail_id',
    header: headers.plain,
    title: ['申请售后', '申請售後', 'After-sales'],
    screen: () => import('@/shared/orders/AfterSale'),
  },
  MyAddresses: {
    isOwn: true,
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['我的收货地址', '我的收貨地址', 'My Addresses'],
    screen: addresses,
  },
  FullAddressSelect: {
    isOwn: true,
    in: ['top'],
    header: headers.plain,
    title: ['选择地址', '選擇地址', 'Select Address'],
    screen: addresses,
    extras: { isChoice: true },
  },
  FullAddressAdd: {
    isOwn: true,
    in: ['top'],
    header: headers.cream,
    title: ['添加地址', '添加地址', 'Add Address'],
    screen: () => import('@/shared/addresses/AddressAdd'),
  },
  FullAddressEdit: {
    isOwn: true,
    in: ['top'],
    params: { id: 'digits' },
    header: headers.cream,
    title: ['编辑地址', '編輯地址', 'Edit Address'],
    screen: () => import('@/shared/addresses/AddressEdit'),
  },
} satisfies PhonePages;
