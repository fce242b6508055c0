import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';
import { endTexts } from '../road/texts';

const isPhone = info.layout === 'phone';

export const rechargeTexts = {
  ...endTexts,
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  balance: isPhone ? ['岚币余额：', '嵐幣余額：', 'zivraCoin balance: '] : ['岚币余额', '嵐幣余額'],
  coins: ['岚币', '嵐幣', 'coins'],
  address: ['收货地址', '收件地址', 'Shipping address'],
  addAddress: ['请点击此处添加地址', '請點選此處添加地址', 'Please click here to add an address.'],
  tips: ['温馨提示', '溫馨提示', 'Tips'],
  agree: ['支付即同意', '支付即同意', 'Agree upon payment '],
  agreement: ['《岚币用户协议》', '《嵐幣用戶協議》', '"zivraCoin User Agreement"'],
  problem: [
    '若您支付遇到问题，可',
    '若您支付遇到問題，可',
    'If you encounter any payment issues, you can ',
  ],
  contact: ['联系我们。', '聯繫我們。', 'contact us.'],
  wechat: ['微信支付', '微信支付', 'WeChat Pay'],
  alipay: ['支付宝支付', '支付寶支付', 'Alipay'],
  notInstalled: ['尚未安装微信', '尚未安裝微信', 'WeChat has not been installed yet.'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  limited: [
    '您的账号暂时不能充值',
    '您的賬號暫時不能充值',
    'Your account is temporarily unable to recharge.',
  ],
  noSuchItem: [
    '该商品不存在，可能已下架',
    '該商品不存在，可能已下架',
    'The product does not exist, it may have been taken down or removed.',
  ],
  notForSale: [
    '该商品暂不可被购买/充值',
    '該商品暫不可被購買/充值',
    'The product is currently not available for purchase/recharge.',
  ],
  noAddress: ['请选择收货地址', '請選擇收貨地址', 'Please select a shipping address.'],
  checking: ['查询支付结果', '查詢支付結果', 'Check payment result.'],
  paid: ['充值成功', '充值成功', 'Recharged successfully.'],
  paidBefore: ['您之前的充值已到账', '您之前的充值已到賬', 'Your earlier recharge has arrived.'],
  notPaid: [
    '支付不成功，请稍后再试',
    '支付不成功，請稍後再試',
    'Payment was not successful. Please try again later.',
  ],
} satisfies Texts;
