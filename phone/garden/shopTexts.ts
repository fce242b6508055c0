import type { Texts } from '@/core/state/language';

export const texts = {
  name: ['名称：', '名稱：', 'Name: '],
  price: ['价格：', '價格：', 'Price: '],
  place: ['场景：', '場景：', 'Placement: '],
  description: ['描述：', '描述：', 'Desc: '],
  coins: ['岚币', '嵐幣', ' Coins'],
  free: ['免费领取', '免費領取', 'Free'],
  buy: ['购买', '購買', 'Buy'],
  use: ['使用', '使用', 'Use'],
  owned: ['已拥有', '已擁有', 'Owned'],
  mineFilled: [
    '选择你的物资，可查看具体信息',
    '選擇你的物資，可查看具體信息',
    'Select your supplies to view detailed information',
  ],
  mineEmpty: ['空空如也~', '空空如也~', 'Nothing here~'],
  shelfFilled: ['亲爱的顾客，欢迎光临', '親愛的顧客，歡迎光臨', 'Dear customer, welcome!'],
  shelfEmpty: [
    '新店开业，正在进货中...',
    '新店開業，正在進貨中...',
    'New shop opening, restocking in progress...',
  ],
  failed: [
    '发生错误，请检查网络并重试',
    '發生錯誤，請檢查網絡並重試',
    'An network error has occurred, please check network and try again later.',
  ],
  shelf: ['货架', '貨架', 'Shelf'],
  mine: ['我的', '我的', 'Mine'],
  shop: ['家园商店', '家園商店', 'Garden Shop'],
} satisfies Texts;

/** What is said after a press. */
export const messages = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  notLogin: [
    '您尚未登录，请先登录',
    '您尚未登錄，請先登錄',
    'You are not logged in. Please log in first.',
  ],
  getForFreeText: [
    '您是否领取“{text}”？',
    '您是否領取“{text}”？',
    'Do you want to claim "{text}"?',
  ],
  gettingForFreeText: ['领取中', '領取中', 'Claiming...'],
  gettingSuccessfully: ['领取成功', '領取成功', 'Claimed successfully.'],
  notFindShopItem: [
    '该物品不存在，请重新打开',
    '該物品不存在，請重新打開',
    'The item does not exist. Please reopen.',
  ],
  hasOwned: ['您已经拥有该物品', '您已經擁有該物品', 'You already own this item.'],
  upgradeTip: [
    '您的App版本不支持该功能，请先升级App',
    '您的App版本不支持該功能，請先升級App',
    'Your app version does not support this feature. Please upgrade your app.',
  ],
  applying: ['使用中', '使用中', 'Applying...'],
  applySuccessfully: [
    '使用成功，您可前往“我的小屋”查看',
    '使用成功，您可前往“我的小屋”查看',
    'Applied successfully. You can check it in "My Room".',
  ],
  notIncludeItemKey: [
    '未包含itemKey参数',
    '未包含itemKey參數',
    'The "itemKey" parameter is not included.',
  ],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error occurred. Please try again later.',
  ],
  nextTime: ['再看看', '再看看', 'Next time'],
  loginText: ['前往登录', '前往登錄', 'Log in'],
  cancel: ['取消', '取消', 'Cancel'],
  freeGet: ['免费领取', '免費領取', 'Claim free'],
} satisfies Texts;
