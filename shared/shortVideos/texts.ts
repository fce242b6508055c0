import type { TextRow, Texts } from '@/core/state/language';
import { playerTexts as videoTexts } from '@/shared/video/texts';

export const listTexts = {
  empty: ['暂无任何短剧', '暫無任何短劇', 'No short dramas'],
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  inProduction: [
    '该剧正在制作中，敬请期待',
    '該劇正在製作中，敬請期待',
    'The series is currently in production. Stay tuned!',
  ],
  back: ['返回', '返回', 'Back'],
} satisfies Texts;

/** Texts of the pages with a player above and the rest below. */
export const pageTexts = {
  episodes: ['选集', '選集', 'Select Video'],
  credits: ['创作人员', '創作人員', 'Credits'],
  album: ['相关专辑', '相關專輯', 'Related Album'],
  product: ['相关产品', '相關產品', 'Related Product'],
  share: ['分享', '分享', 'Share'],
  failed: [
    '- 网络有误，请稍后重试 -',
    '- 網絡有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
} satisfies Texts;

export const pageBoardTexts = {
  title: ['留言板', '留言板', 'Comments'],
  askTitle: ['提示', '提示', 'Alert'],
  keep: ['再看看', '再看看', 'Cancel'],
} satisfies Texts;

/** Texts over an episode that isn't free, with `{n}` for the price. */
export const offerTexts = {
  vip: ['此集会员可解锁', '此集會員可解鎖', 'This video can be unlocked with VIP'],
  vipButton: ['开通会员', '開通會員', 'Subscribe VIP'],
  coins: ['使用{n}岚币解锁全集', '使用{n}嵐幣解鎖全集', 'Unlock all episodes with {n} zivraCoins'],
  coinButton: ['岚币购买解锁', '嵐幣購買解鎖', 'Unlock by zivraCoin'],
  closed: videoTexts.unavailable,
  other: [
    '当前App版本不支持该解锁方式，请先升级App',
    '當前App版本不支持該解鎖方式，請先升級App',
    'This current app version does not support this unlocking method. Please update the app first.',
  ],
} satisfies Texts;

export type OfferTexts = Record<keyof typeof offerTexts, TextRow>;

const joining: TextRow = [
  '开通会员，畅享高清画质',
  '開通會員，暢享高清畫質',
  'Subscribe VIP for HD streaming',
];

/** The same texts for episodes without a preview. */
export const closedTexts = { ...offerTexts, vip: joining, closed: joining } satisfies OfferTexts;

/** Texts of the player that fills the window. */
export const playerTexts = {
  fullscreen: ['全屏观看', '全屏觀看', 'Fullscreen'],
  series: ['剧集：', '劇集：', 'Series: '],
  episode: ['第{n}集', '第{n}集', 'EP {n}'],
  price: ['价格：{n}岚币', '價格：{n}嵐幣', 'Price： {n} zivraCoins'],
  byVip: ['开通会员可解锁', '开通会员可解锁', 'Unlock with VIP'],
  closed: videoTexts.unavailable,
  byCoins: ['购买解锁全剧', '購買解鎖全剧', 'Unlock this drama'],
  other: [
    '当前版本不支持，请先升级App',
    '當前版本不支持，請先升級App',
    'The current version is not supported. Please upgrade the app first.',
  ],
  clarity: ['清晰度', '清晰度', 'Clarity'],
  sound: ['声效', '聲效', 'Sound effect'],
  language: ['语言', '語言', 'Language'],
  back: ['返回', '返回', 'Back'],
  share: ['分享', '分享', 'Share'],
  comments: ['留言', '留言', 'Comments'],
  album: ['相关专辑：', '相關專輯：', 'Related album: '],
} satisfies Texts;

/** Texts in the list of episodes, for those that aren't free. */
export const tagTexts = {
  vip: ['会员', '會員', 'VIP'],
  coins: ['付费', '付費', 'Pay'],
  other: ['其他', '其他', 'Others'],
  unlocked: ['已解锁', '已解鎖', 'Unlocked'],
} satisfies Texts;
