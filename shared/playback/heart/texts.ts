import type { TextRow, Texts } from '@/core/state/language';

const unknownError: TextRow = [
  '发送未知错误，请稍后重试',
  '發送未知錯誤，請稍後重試',
  'An unknown error occurred, please try again later',
];

/** Reasons why a track can't become a favourite. */
const refusals = {
  missingParams: ['缺少相关参数', '缺少相關參數', 'Missing relevant parameters'],
  canNotFindMusic: ['该音乐不可收藏', '該音樂不可收藏', 'The music does not support favorites'],
  canNotSupportFavoriteSource: [
    '该音乐的来源不支持收藏',
    '該音樂的來源不支持收藏',
    'The source of this music does not support favorites',
  ],
  canNotFindMusicSource: [
    '该音乐的来源找不到',
    '該音樂的來源找不到',
    'The source of this music cannot be found',
  ],
  refused: unknownError,
  neverSent: [
    `${unknownError[0]}\n没有网络连接`,
    `${unknownError[1]}\n沒有網絡連接`,
    `${unknownError[2]}\nThere is no connection`,
  ],
  unknown: [
    `${unknownError[0]}\n服务器没有回应`,
    `${unknownError[1]}\n伺服器沒有回應`,
    `${unknownError[2]}\nThe server gave no answer`,
  ],
} satisfies Texts;

export type Refusal = keyof typeof refusals | 'notLogin';

export const heartTexts = {
  ...refusals,
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  nextTime: ['再看看', '再看看', 'Next Time'],
  loginText: ['前往登录', '前往登入', 'Login'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in. Please log in/register first',
  ],
  onlySupportAlbumSource: [
    '仅支持收藏专辑和作品的音乐',
    '僅支持收藏專輯和作品的音樂',
    'Only supports music from albums and works',
  ],
} satisfies Texts;
