import type { Texts } from '@/core/state/language';

export const planTexts = {
  signInHint: ['您尚未登录，请先', '您尚未登入，請先', 'You are not logged in yet. '],
  signIn: ['登录/注册', '登入/註冊', 'Login / Sign up'],
  currency: ['元', '元', '¥'],
  originalPrice: ['原价', '原價', 'Price'],
  none: ['未开通', '未開通', 'Not subscribed'],
  member: ['岚栖会员·{expireDate}到期', '嵐棲會員·{expireDate}到期', 'VIP · Expires {expireDate}'],
  endless: ['岚栖会员', '嵐棲會員', 'VIP'],
  expired: ['会员于{expireDate}过期', '會員於{expireDate}過期', 'Expired at {expireDate}'],
  recharge: ['岚币充值', '嵐幣充值', 'Add zivraCoins'],
  balance: ['余额：', '餘額：', 'Balance: '],
  renew: ['会员续期', '會員續期', 'Renew VIP'],
  subscribe: ['开通会员', '開通會員', 'Subscribe VIP'],
  noDowngrade: ['无需降级', '無需降級', 'No Need to Downgrade'],
  upgrade: ['升级会员', '升級會員', 'Upgrade VIP'],
  isFullMember: [
    '您当前是听曲探索会员',
    '您當前是聽曲探索會員',
    'You are currently a M&D VIP member',
  ],
  upgradeDays: [
    '您的听曲会员剩余天数可折算并增加{n}天',
    '您的聽曲會員剩餘天數可折算並增加{n}天',
    'Your remaining days can be converted to {n} days',
  ],
  agree: ['开通即代表您同意', '開通即代錶您同意', 'By subscribing, you agree to '],
  agreement: ['《会员用户协议》', '《會員用戶協議》', 'the VIP User Agreement'],
} satisfies Texts;
