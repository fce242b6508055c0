import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';
import { endTexts } from '@/shared/payments/road/texts';

const onPhone = {
  buyers: ['精选买家秀', '精選買家秀', 'Buyer Showcases'],
  select: ['选择', '選擇', 'Select'],
  selectTip: [
    '有两张专辑，您可以选一张，我们盲一张',
    '有兩張專輯，您可以選一張，我們盲一張',
    'There are two albums available. You can choose one, and we will blind-select the other.',
  ],
  selected: ['已选：', '已選：', 'Selected：'],
  count: ['共有{count}种可选', '共有{count}種可選', '{count} options'],
  price: ['价格：¥{price}', '價格：¥{price}', 'Price：¥{price}'],
  memberPrice: [' (会员价¥{price})', ' (會員¥{price})', ' (¥{price} for VIP)'],
  address: ['地址', '地址', 'Address'],
  selectExpress: ['请选择收货地址', '請選擇收貨地址', 'Please select a delivery address.'],
  buy: ['立即购买', '立即購買', 'Buy Now'],
  tips: ['* 购买提示', '* 購買提示', '* Buy tips'],
  content: [
    '1. 典藏盒中包含两张专辑、两张专辑卡片、一本岚栖原创钢琴小琴谱；',
    '1. 典藏盒中包含兩張專輯、兩張專輯卡片、一本嵐棲原創鋼琴小琴譜；',
    '1. The blindbox includes two albums, two album cards, and an original piano Corvala score.',
  ],
  chance: [
    '2. 在这两张专辑中，有一张您可以自主选择，另外一张我们从上方的选择列表中盲猜，每张专辑被选中的概率原则上均等；',
    '2. 在這兩張專輯中，有一張您可以自主選擇，另外一張我們從上方的選擇列錶中盲猜，每張專輯被選中的機率原則上均等；',
    '2. Among these two albums, one of them can be chosen by you, while the other one will be randomly selected from the list above. The probability of each album being chosen is essentially equal.',
  ],
  problem: [
    '3. 若您购买时遇到任何问题，可直接',
    '3. 若您購買時遇到任何問題，可直接',
    '3. If you encounter any issues during your purchase, you can ',
  ],
  contact: ['联系我们', '聯繫我們', 'contact us'],
  end: ['。', '。', '.'],
} satisfies Texts;

/** Texts for tablets, where the box is paid with coins. */
const onTablet = {
  ...onPhone,
  price: ['价格：{price}岚币', '價格：{price}嵐幣'],
  memberPrice: ['(会员{price}岚币)', '(會員{price}嵐幣)'],
  selectExpress: ['请选择收件地址', '請選擇收件地址'],
  content: [
    '1. 盲盒中包含两张专辑、两张专辑卡片、一本岚栖原创钢琴小琴谱；',
    '1. 盲盒中包含兩張專輯、兩張專輯卡片、一本嵐棲原創鋼琴小琴譜；',
  ],
  chance: [
    '2. 在这两张专辑中，有一张您可以自主选择，另外一张我们从上方列表中盲猜，每张专辑被选中的概率原则上均等；',
    '2. 在這兩張專輯中，有一張您可以自主選擇，另外一張我們從上方列錶中盲猜，每張專輯被選中的機率原則上均等；',
  ],
} satisfies Texts;

export const boxTexts: typeof onPhone | typeof onTablet =
  info.layout === 'phone' ? onPhone : onTablet;

export const buyingTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  selectAlbum: [
    '请选择一张您喜欢的专辑',
    '請選擇一張您喜歡的專輯',
    'Please choose an album which you like.',
  ],
} satisfies Texts;

export const coinTexts = {
  ...endTexts,
  ...buyingTexts,
  fine: ['好的', '好的'],
  details: ['查看详情', '查看詳情'],
  nextTime: ['再想想', '再想想'],
  confirm: ['确定', '確定'],
  recharge: ['前往充值', '前往充值'],
  paid: ['购买成功', '購買成功'],
  ask: ['您是否要购买岚栖盲盒？', '您是否要購買嵐棲盲盒？'],
  tooFewCoins: ['您的岚币余额不足', '您的嵐幣余額不足'],
  notLogin: ['您尚未登录，请先登录/注册', '您尚未登入，請先登入/註冊'],
  limited: ['您的账号暂时不能购买产品', '您的賬號暫時不能購買產品'],
  noSuchItem: ['该项不存在，可能已下架', '該項不存在，可能已下架'],
  notForSale: ['该项暂不可购买', '該項暫不可購買'],
  noQuantity: ['订单有误，数量为零', '訂單有誤，數量為零'],
  noAddress: ['请选择收件地址', '請選擇收件地址'],
  owned: ['您已经购买过，无须重复购买', '您已經購買過，無須重複購買'],
  unknownError: ['发生未知错误，请稍后重试', '發生未知錯誤，請稍後重試'],
} satisfies Texts;
