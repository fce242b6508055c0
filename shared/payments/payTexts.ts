import type { Texts } from '@/core/state/language';
import { endTexts } from './road/texts';

export const payTexts = {
  ...endTexts,
  unknownBill: [
    '找不到这笔订单的金额。请先查看购买记录，如果还没有付款，再重新下单',
    '找不到這筆訂單的金額。請先查看購買記錄，如果還沒有付款，再重新下單',
    'The sum of this order can’t be found. Please look at your purchases, and place it again only if it isn’t paid.',
  ],
  purchases: ['查看购买记录', '查看購買記錄', 'My purchases'],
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
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in yet. Please login or sign up first.',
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
  paid: ['支付成功', '支付成功', 'Payment successful'],
} satisfies Texts;
