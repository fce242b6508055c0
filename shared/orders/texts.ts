import type { Texts } from '@/core/state/language';

export const orderTexts = {
  number: ['订单号：', '訂單號：', 'Order Number: '],
  afterSale: ['退换/售后', '退換/售後', 'After-Sales'],
  receive: ['确认收货', '確認收貨', 'Confirm receipt'],
  empty: [
    '- 暂无任何购买记录 -',
    '- 暫無任何購買記錄 -',
    'No purchase records found at the moment.',
  ],
  completed: ['已完成', '已完成', 'Completed'],
} satisfies Texts;

export const receivingTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
  askForReceive: ['您是否确认收货？', '您是否確認收貨？', 'Do you want to confirm receipt?'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  notFoundError: [
    '错误：找不到该订单，请刷新重试',
    '錯誤：找不到該訂單，請刷新重試',
    'Error: Order not found. Please refresh and try again.',
  ],
  identifyError: [
    '错误：身份信息有误，该订单不是您所有',
    '錯誤：身份信息有誤，該訂單不是您所有',
    'Error: Incorrect identity information, this order does not belong to you.',
  ],
  canNotReceive: [
    '该订单无法确认收货',
    '該訂單無法確認收貨',
    'This order cannot be confirmed as received.',
  ],
  received: ['确认收货成功', '確認收貨成功', 'Receipt successfully.'],
} satisfies Texts;

export const amountTexts = {
  coins: {
    coin: ['岚币', '嵐幣', ' zivraCoin'],
    paid: ['实付：{totalFee}岚币', '實付：{totalFee}嵐幣', 'Actual paid: {totalFee} Coin'],
    sum: ['合计：{totalFee}岚币', '合計：{totalFee}嵐幣', 'Amount: {totalFee} Coin'],
    parts: [
      '总价：{productsFee}岚币，优惠：{discount}岚币，运费：{transportFee}岚币',
      '總價：{productsFee}嵐幣，優惠：{discount}嵐幣，運費：{transportFee}嵐幣',
      'Total: {productsFee} Coin, Discount: {discount} Coin\nShipping fee: {transportFee} Coin',
    ],
  },
  money: {
    paid: ['实付：¥{totalFee}', '實付：¥{totalFee}', 'Actual paid: ¥{totalFee}'],
    sum: ['合计：¥{totalFee}', '合計：¥{totalFee}', 'Amount: ¥{totalFee}'],
    parts: [
      '总价：¥{productsFee}，优惠：¥{discount}，运费：¥{transportFee}',
      '總價：¥{productsFee}，優惠：¥{discount}，運費：¥{transportFee}',
      'Total: ¥{productsFee}, Discount: ¥{discount},\nShipping fee: ¥{transportFee}',
    ],
  },
} satisfies Record<string, Texts>;

export const detailTexts = {
  shopping: ['购物信息', '購物信息', 'Shopping information'],
  afterSale: ['申请售后', '申請售後', 'After-sales'],
  afterSaleStatus: ['售后状态：', '售後狀態：', 'After-sales status: '],
  order: ['订单信息', '訂單信息', 'Order information'],
  number: ['订单编号：', '訂單編號：', 'Order Number: '],
  time: ['购买时间：', '購買時間：', 'Purchase time: '],
  delivery: ['收货地址：', '收貨地址：', 'Shipping address: '],
  deliveryOnTablet: ['收件地址：', '收件地址：'],
  parcel: ['快递信息：', '快遞信息：', 'Express information: '],
  notSent: ['待发货', '待發貨', 'Pending shipment'],
  status: ['订单状态：', '訂單狀態：', 'Order Status: '],
} satisfies Texts;

export const returnTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  address: ['寄回地址：', '寄回地址：', 'Return address:'],
  copy: ['复制地址', '複製地址', 'Copy address'],
  copied: ['地址已复制到剪贴板', '地址已複製到剪貼簿', 'Address copied to clipboard'],
} satisfies Texts;

export const cardTexts = {
  exchangeEarly: ['提前兑换', '提前兌換', 'Exchange Early'],
  exchangeByNumber: ['卡号兑换', '卡號兌換', 'Goto Exchange'],
  exchanged: ['已兑换', '已兌換', 'Already Exchanged'],
  several: [
    '份数较多，需通过卡号兑换',
    '份數較多，需通過卡號兌換',
    'Quantity too high, exchange requires card number',
  ],
} satisfies Texts;

export const exchangeTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  cancelText: ['再看看', '再看看', 'Next time'],
  exchangeText: ['确定兑换', '確定兌換', 'Exchange'],
  exchangeTip: [
    '在未收到纪念卡的情况下，您是否要提前兑换纪念卡，获得对应的权益？\n（您也可以等待收到纪念卡后，通过卡号进行兑换。）',
    '在未收到紀念卡的情況下，您是否要提前兌換紀念卡，獲得對應的權益？\n（您也可以等待收到紀念卡後，通過卡號進行兌換。）',
    'Would you like to exchange the commemorative card early to receive its benefits?\n(You can also wait to exchange it using the card number after receiving it.)',
  ],
  exchanging: ['兑换中', '兑换中', '兑换中'],
  successfully: ['兑换成功，您获得：', '兌換成功，您獲得：', 'Exchange successfully, you got：'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in. Please log in or register first.',
  ],
  missParams: [
    '缺少相关参数，请刷新后重试',
    '缺少相關參數，請刷新後重試',
    'Missing required parameters. Please refresh and try again.',
  ],
  cannotFindRecord: [
    '无法找到对应的明细',
    '無法找到對應的明細',
    'Unable to find the corresponding details.',
  ],
  cannotFindBill: [
    '无法找到对应的订单记录',
    '無法找到對應的訂單記錄',
    'Unable to find the corresponding order record.',
  ],
  billNotMine: [
    '该订单非本人所有，无法提前兑换',
    '該訂單非本人所有，無法提前兌換',
    'This order does not belong to you and cannot be exchanged early.',
  ],
  billStatusNotAllow: [
    '对应订单状态无法提前兑换',
    '對應訂單狀態無法提前兌換',
    'The current order status does not allow early exchange.',
  ],
  tooManyQuantity: [
    '单笔订单数量过多，无法提前兑换',
    '單筆訂單數量過多，無法提前兌換',
    'The quantity for a single order is too large to exchange early.',
  ],
  billErrorForZeroQuantity: [
    '订单有误，数量为零',
    '訂單有誤，數量為零',
    'There is an error with the order; the quantity is zero.',
  ],
  giftCardWasExchanged: [
    '该卡已兑换，请刷新并检查',
    '該卡已兌換，請刷新並檢查',
    'This card has already been exchanged. Please refresh and check.',
  ],
  dataError: [
    '数据有误，请联系我们',
    '數據有誤，請聯繫我們',
    'There is an issue with the data. Please contact us.',
  ],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error occurred. Please try again later.',
  ],
} satisfies Texts;
