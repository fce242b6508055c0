import type { TextRow, Texts } from '@/core/state/language';
import { endTexts } from './road/texts';

/** Texts that all pages have in common when something is unlocked with coins. */
const common = {
  ...endTexts,
  title: ['提示', '提示', 'Alert'],
  askTitle: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  nextTime: ['再想想', '再想想', 'Next time'],
  buyNow: ['立即解锁', '立即解鎖', 'Buy Now'],
  signIn: ['前往登录', '前往登錄', 'Login'],
  recharge: ['前往充值', '前往充值', 'Recharge'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  paid: ['解锁成功！即将重新载入', '解鎖成功！即將重新載入', 'Buy successful.'],
  owned: [
    '您已经购买过，无须重复购买，即将重新载入',
    '您已經購買過，無須重複購買，即將重新載入',
    'You have already made a purchase. No need to buy again. Reloading shortly.',
  ],
  limited: [
    '您的账号暂时不能购买',
    '您的賬號暫時不能購買',
    'Your account is currently unable to make purchases.',
  ],
  noSuchItem: [
    '该项不存在，可能已下架',
    '該項不存在，可能已下架',
    "This item doesn't exist or may have been taken down.",
  ],
  notForSale: [
    '该项暂不可购买',
    '該項暫不可購買',
    'This item is currently not available for purchase.',
  ],
  noQuantity: [
    '订单有误，数量为零',
    '訂單有誤，數量為零',
    "There's an error with the order; the quantity is zero.",
  ],
  noAddress: ['请选择收货地址', '請選擇收貨地址', 'Please select a delivery address.'],
  tooFewCoins: ['您的岚币余额不足', '您的嵐幣餘額不足', 'Your zivraCoin balance is insufficient.'],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error has occurred, please try again later.',
  ],
  buying: ['正在解锁中', '正在解鎖中', 'In the process of buying'],
  loading: ['正在载入中', '正在載入中', 'In the process of loading'],
} satisfies Texts;

/** In `ask`, `{n}` stands for the price. */
export type UnlockTexts = Record<keyof typeof common | 'ask', TextRow>;

const shortly: TextRow = [
  '您尚未登录，请先登录/注册',
  '您尚未登錄，請先登錄/註冊',
  'You are not logged in yet.',
];

const drama = {
  ...common,
  askTitle: ['', '', ''],
  ok: ['好', '好', 'OK'],
  nextTime: ['再看看', '再看看', 'Next Time'],
  buyNow: ['立即解锁', '立即解鎖', 'Unlock Now'],
  signIn: ['登录/注册', '登錄/註冊', 'Login'],
  paid: ['购买成功', '購買成功', 'Buy successful.'],
  owned: [
    '您已经购买过，无须重复购买，即将重新载入。',
    '您已經購買過，無須重複購買，即將重新載入。',
    'You have already made a purchase. No need to buy again. Reloading shortly.',
  ],
  limited: [
    '您的账号暂时不能购买产品',
    '您的賬號暫時不能購買產品',
    'Your account is currently unable to make purchases.',
  ],
  buying: ['正在购买中', '正在購買中', 'In the process of buying'],
} satisfies Texts;

/** The words of each page that unlocks something. */
export const unlockTexts = {
  shortVideo: {
    ...common,
    nextTime: ['再看看', '再看看', 'Next time'],
    ask: ['使用{n}岚币解锁全剧', '使用{n}嵐幣解鎖全剧', 'Unlock this drama with {n} zivraCoins'],
  },
  /** Texts for a landscape series, and for the page of a film. */
  series: {
    ...common,
    signIn: ['前往登录', '前往登錄', 'Log in'],
    notLogin: shortly,
    ask: ['使用{n}岚币解锁全集', '使用{n}嵐幣解鎖全集', 'Unlock all episodes with {n} zivraCoins'],
  },
  film: {
    ...common,
    nextTime: ['再想想', '再想想', 'Next Time'],
    ask: ['使用{n}岚币解锁此集', '使用{n}嵐幣解鎖此集', 'Unlock this video with {n} zivraCoins'],
  },
  season: {
    ...drama,
    ask: [
      '解锁全季需消耗 {n} 岚币。\n是否继续?',
      '解鎖全季需消耗 {n} 嵐幣。\n是否繼續?',
      'Unlock this season for {n} zivraCoins.\nContinue?',
    ],
  },
  /** Texts for an audio drama without season tabs. */
  onlySeason: {
    ...drama,
    ask: [
      '解锁全部内容需消耗 {n} 岚币。\n是否继续?',
      '解鎖全部內容需消耗 {n} 嵐幣。\n是否繼續?',
      'Unlock all content for {n} zivraCoins.\nContinue?',
    ],
  },
} satisfies Record<string, UnlockTexts>;
