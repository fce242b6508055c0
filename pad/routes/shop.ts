/*
 * Describes the shop from browsing to orders, addresses and after-sales. Products, the page behind
 * `tolvane` and the address list exist both within sections and in `top`, with one loader for each
 * pair, while `extras` tells the screen which setting it is in where that matters. Rows marked
 * `isOwn` concern the listener's own cart, orders and addresses.
 */
import { headers } from '../headers';
import { everywhere, push, titles, type PadPages } from './stacks';

/**
 * Serves `Product` and `FullScreenProduct`. In `Store` the exception sets `topBar` to undefined,
 * which lifts the `hidden` of the row, and passes `isBelowBar` so that the screen knows it has a
 * bar above it.
 */
const product = () => import('@/pad/shop/Product');
/**
 * Serves two rows; the one in `top` passes `isOverAll`, and its path `tolvane` also stands in
 * `links.ts`.
 */
const tolvane = () => import('@/pad/shop/Tolvane');
/**
 * One list for two purposes: `MyAddresses` shows it as it is, and `FullAddressSelect` passes
 * `isChoice` for picking an address.
 */
const addresses = () => import('@/shared/addresses/AddressSelect');

/** The shop, its orders and their addresses. */
export const shop = {
  Shop: {
    in: ['Store'],
    alsoCalled: ['Store'],
    header: undefined,
    title: ['岚铺', '嵐鋪'],
    screen: () => import('@/pad/shop/Shop'),
  },
  Product: {
    in: everywhere,
    params: { id: 'digits', showFloatingBack: 'flag?' },
    link: 'product/:id',
    topBar: 'hidden',
    except: { Home: push, Store: { topBar: undefined, extras: { isBelowBar: true } } },
    identity: 'id',
    header: undefined,
    title: ['产品', '產品'],
    screen: product,
  },
  FullScreenProduct: {
    in: ['top'],
    params: { id: 'digits', showFloatingBack: 'flag?', ...titles },
    playerBar: 'shown',
    identity: 'id',
    presentation: 'push',
    title: ['产品', '產品'],
    screen: product,
  },
  CorvalaTolvane: {
    in: ['Home', 'Store'],
    params: { showFloatingBack: 'flag?' },
    header: undefined,
    title: ['岚栖小柘苓', '嵐棲小柘苓'],
    presentation: 'push',
    screen: tolvane,
  },
  FullScreenTolvane: {
    in: ['top'],
    params: { showFloatingBack: 'flag?' },
    link: 'tolvane',
    playerBar: 'shown',
    presentation: 'push',
    title: ['岚栖小柘苓', '嵐棲小柘苓'],
    screen: tolvane,
    extras: { isOverAll: true },
  },
  CorvalaBlindBox: {
    in: everywhere,
    alsoCalled: ['BlindBox', 'Shop/CorvalaBlindBox'],
    header: undefined,
    title: ['岚栖盲盒', '嵐棲盲盒'],
    presentation: 'push',
    screen: () => import('@/pad/shop/BlindBox'),
  },
  BuyerShowImages: {
    in: everywhere,
    params: { id: 'digits', title: 'text?' },
    header: undefined,
    title: ['精选买家秀', '精選買家秀'],
    // `title` is an ordinary optional parameter here, and the row does not declare
    // `isTitledByPage`.
    screen: () => import('@/shared/buyerShow/BuyerShowImages'),
  },
  ShopCar: {
    isOwn: true,
    in: everywhere,
    title: ['购物车', '購物車'],
    screen: () => import('@/shared/cart/Cart'),
  },
  PayCheckout: {
    in: ['top'],
    handedBy: 'ShopCar',
    header: headers.plain,
    title: ['确认订单', '確認訂單'],
    // Takes no `params` and names `ShopCar` in `handedBy` instead. That string is a route name, so
    // it has to follow if the cart's row is renamed.
    screen: () => import('@/shared/checkout/PayCheckout'),
  },
  PurchaseRecords: {
    isOwn: true,
    in: ['Store', 'MyPage'],
    title: ['购买记录', '購買記錄'],
    screen: () => import('@/shared/orders/Orders'),
  },
  PurchaseRecord: {
    isOwn: true,
    in: everywhere,
    params: { id: 'digits' },
    identity: 'id',
    title: ['购买详情', '購買詳情'],
    screen: () => import('@/shared/orders/Order'),
  },
  AfterSale: {
    isOwn: true,
    in: everywhere,
    params: { purchase_detail_id: 'digits' },
    identity: 'purchase_detail_id',
    title: ['申请售后', '申請售後'],
    // Identity follows the purchase detail, not the whole purchase, so two items of one order
    // count as different pages.
    screen: () => import('@/shared/orders/AfterSale'),
  },
  MyAddresses: {
    isOwn: true,
    in: ['MyPage'],
    title: ['我的收件地址', '我的收件地址'],
    screen: addresses,
  },
  FullAddressSelect: {
    isOwn: true,
    in: ['top'],
    header: headers.plain,
    title: ['选择地址', '選擇地址'],
    screen: addresses,
    extras: { isChoice: true },
  },
  FullAddressAdd: {
    isOwn: true,
    in: ['top'],
    header: headers.paper,
    title: ['添加地址', '添加地址'],
    // Uses `headers.paper`, as does the edit page, while the list they belong to has the plain
    // header.
    screen: () => import('@/shared/addresses/AddressAdd'),
  },
  FullAddressEdit: {
    isOwn: true,
    in: ['top'],
    params: { id: 'digits' },
    header: headers.paper,
    title: ['编辑地址', '編輯地址'],
    // Unlike adding, editing needs the `id` of an existing address.
    screen: () => import('@/shared/addresses/AddressEdit'),
  },
} satisfies PadPages;
