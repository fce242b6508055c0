import { textsNow, type Texts } from '@/core/state/language';

const failureTexts = {
  neverSent: ['没有网络连接', '沒有網絡連接', 'There is no connection.'],
  unknown: ['服务器没有回应', '伺服器沒有回應', 'The server did not answer.'],
} satisfies Texts;

/** Says why there was no answer. This follows the words for a failure, which then has no code. */
export const failureText = (outcome: keyof typeof failureTexts) => textsNow(failureTexts)[outcome];

export const payTexts = {
  due: ['待支付金额', '待支付金額', 'Amount due'],
  discount: ['已优惠：', '已優惠：', 'Discounted: '],
  methods: ['支付方式', '支付方式', 'Payment Method'],
  coins: ['岚币支付', '嵐幣支付', 'zivraCoin Pay'],
  balance: ['（余额: {balance}）', '（餘額: {balance}）', ' (Balance: {balance})'],
  wechat: ['微信支付', '微信支付', 'Wechat Pay'],
  alipay: ['支付宝支付', '支付寶支付', 'Alipay Pay'],
  pay: ['立即支付', '立即支付', 'Pay Now'],
  title: ['提示', '提示', 'Alert'],
  paying: ['发起支付中', '發起支付中', 'Paying'],
  checking: ['查询支付结果', '查詢支付結果', 'Checking payment status'],
  ok: ['好的', '好的', 'OK'],
  nextTime: ['再想想', '再想想', 'Next time'],
  signIn: ['前往登录', '前往登錄', 'Login'],
  recharge: ['前往充值', '前往充值', 'Recharge'],
  signedOut: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  missingParams: [
    '缺少参数，请重新尝试',
    '缺少參數，請重新嘗試',
    'Missing parameters, please try again.',
  ],
  noBill: [
    '订单不存在，请重新尝试支付',
    '訂單不存在，請重新嘗試支付',
    'The order does not exist, please try to pay again.',
  ],
  alreadyPaid: [
    '该订单可能已经支付过了，即将进入订单详情',
    '該訂單可能已經支付過了，即將進入訂單詳情',
    'This order may have already been paid for. Entering order details soon.',
  ],
  outOfStock: [
    '以下商品库存不足，无法支付：',
    '以下商品庫存不足，無法支付：',
    'The following items are out of stock and cannot be purchased:',
  ],
  tooFewCoins: ['您的岚币余额不足', '您的嵐幣餘額不足', 'Your balance is insufficient.'],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error occurred, please try again later.',
  ],
  paid: ['支付成功', '支付成功', 'Payment successful'],
  notInstalled: ['尚未安装微信', '尚未安裝微信', 'WeChat is not installed.'],
  notPaid: [
    '支付不成功，请稍后再试',
    '支付不成功，請稍後再試',
    'Payment was unsuccessful, please try again later.',
  ],
  busy: [
    '支付宝系统繁忙，请重试',
    '支付寶系統繁忙，請重試',
    'Alipay is busy now, please try again.',
  ],
} satisfies Texts;
