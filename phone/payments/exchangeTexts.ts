import type { Texts } from '@/core/state/language';

const enterNumber = [
  '请输入兑换号码',
  '請輸入兌換號碼',
  'Please enter the exchange number',
] as const;

export const exchangeTexts = {
  enterNumber,
  exchange: ['兑换', '兌換', 'Exchange'],
  instructions: ['兑换说明：', '兌換說明：', 'Exchange Instructions:'],
  first: [
    '1. 兑换成功后的权益是归属当前登录的岚栖号，兑换前请先确认当前登录的岚栖号。',
    '1. 兌換成功後的權益是歸屬當前登錄的嵐棲號，兌換前請先確認當前登錄的嵐棲號。',
    '1. The exchanged benefits will belong to the currently logged-in Corvala account. Please confirm the account before exchanging.',
  ],
  second: [
    '2. 一经兑换相关权益即刻生效。',
    '2. 一經兌換相關權益即刻生效。',
    '2. Benefits take effect immediately upon exchange.',
  ],
  third: [
    '3. 您在兑换过程中有什么疑问，可',
    '3. 您在兌換過程中有什麼疑問，可',
    '3. If you have any questions during the exchange process, you can',
  ],
  contact: ['联系我们。', '聯繫我們。', 'contact us.'],
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  nextTime: ['再想想', '再想想', 'Next time'],
  signIn: ['前往登录', '前往登錄', 'Login'],
  exchangedTitle: ['兑换成功', '兌換成功', 'Exchange Successfully'],
  exchanged: ['您成功兑换：', '您成功兌換：', 'You have successfully exchanged: '],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  noNumber: enterNumber,
  wrongNumber: [
    '您输入的号码有误或者已经兑换过',
    '您輸入的號碼有誤或者已經兌換過',
    'The number you entered is incorrect or has already been exchanged',
  ],
  maybeExchanged: [
    '刚才的网络不稳定。该号码可能已为您兑换成功，请查看余额或会员；若没有变化，请核对号码',
    '剛才的網絡不穩定。該號碼可能已為您兌換成功，請查看餘額或會員；若沒有變化，請核對號碼',
    'The connection was unstable, and the number may have been exchanged for you. Please look at your balance and membership; if nothing has changed, check the number.',
  ],
  notGranted: [
    '兑换有误，对应的权益无法兑现，请联系我们为您处理',
    '兌換有誤，對應的權益無法兌現，請聯繫我們為您處理',
    'Exchange error: the corresponding benefits cannot be granted. Please contact us for assistance',
  ],
  notYet: [
    '该兑换号码尚未支持兑换。若有疑问，您请联系我们',
    '該兌換號碼尚未支持兌換。若有疑問，您請聯繫我們',
    'Your number does not currently support exchange. If you have questions, please contact us',
  ],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error occurred, please try again later ',
  ],
} satisfies Texts;
