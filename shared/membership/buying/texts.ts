import type { Texts } from '@/core/state/language';
import { payTexts } from '@/shared/payments/payTexts';
import { endTexts } from '@/shared/payments/road/texts';

const { title, notLogin, nextTime, recharge } = payTexts;

export const buyingTexts = {
  ...endTexts,
  title,
  notLogin,
  nextTime,
  recharge,
  sheet: ['岚栖会员订阅', '嵐棲會員訂閱', 'Corvala VIP Subscription'],
  pay: payTexts.pay,
  ok: ['好', '好', 'OK'],
  signIn: payTexts.signIn,
  notSelected: [
    '请先选择你要订阅的项目',
    '請先選擇你要訂閱的項目',
    'Please select the subscription item you want first.',
  ],
  notSupported: ['该支付方式尚未支持', '該支付方式尚未支持', 'The pay type not support yet.'],
  tooFewCoins: ['您的岚币余额不足', '您的嵐幣余額不足', 'Your zivraCoins balance is insufficient.'],
  creatingBill: ['正在创建订单', '正在創建訂單', 'Creating order'],
  paying: ['正在开通会员', '正在開通會員', 'Subscribing'],
  renewing: ['正在续期会员', '正在續期會員', 'Renewing'],
  checking: ['查询支付结果', '查詢支付結果', 'Query payment result'],
  paid: ['开通成功', '開通成功', 'Subscribed Successfully'],
  renewed: ['续期成功', '續期成功', 'Renewal Successfully'],
  noSuchItem: [
    '该项不存在，可能已下架',
    '該項不存在，可能已下架',
    "This item doesn't exist, it might have been taken down.",
  ],
  notForSale: [
    '该项不可购买，可能已下架',
    '該項不可購買，可能已下架',
    'This item is not available for purchase, it might have been taken down.',
  ],
  notAPlan: [
    '该项有误，不是订阅项。请联系我们',
    '該項有誤，不是訂閱項。請聯繫我們',
    'This item is incorrect and not a subscription. Please contact us.',
  ],
  noAddress: ['请选择收货地址', '請選擇收貨地址', 'Please select a shipping address.'],
  renewsAlready: [
    '您目前已开通自动续费项，请检查',
    '您目前已開通自動續費項，請檢查',
    'You are currently subscribed to a auto-renew item. Please check.',
  ],
  noDowngrade: [
    '您目前已开通“听曲探索会员”，无法开通此项',
    '您目前已開通“聽曲探索會員”，無法開通此項',
    'You have an active "Music and Discover VIP". This item cannot be activated.',
  ],
  alreadyPaid: [
    '该订单可能已经支付过了，请检查',
    '該訂單可能已經支付過了，請檢查',
    'This order may have already been paid for. Please check.',
  ],
  limited: [
    '您的账号暂时不能购买产品',
    '您的賬號暫時不能購買產品',
    'Your account is currently unable to make purchases.',
  ],
  networkError: [
    '发生错误，请检查网络并重试',
    '發生錯誤，請檢查網絡並重試',
    'An network error has occurred, please check network and try again later.',
  ],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error has occurred, please try again later.',
  ],
} satisfies Texts;
