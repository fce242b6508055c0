import type { Texts } from '@/core/state/language';

export const compilationTexts = {
  producer: ['出品方：', '出品方：', 'Producer: '],
  updating: ['更新中', '更新中', 'Updating'],
  finished: ['已完结', '已完結', 'Finished'],
  failed: [
    '- 网络有误，请稍后重试 -',
    '- 網絡有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
} satisfies Texts;

export const seasonTexts = {
  list: ['收听列表：', '收聽列表：', 'Listen list:'],
  expand: ['展开全部', '展開全部', 'Expand all'],
  fold: ['折叠显示', '摺疊顯示', 'Show less'],
  unlockByVip: ['VIP解锁', 'VIP解鎖', 'Unlock with VIP'],
  unlockSeason: ['解锁全季', '解鎖全季', 'Unlock Season'],
  unlockAll: ['解锁全部内容', '解鎖全部內容', 'Unlock Full Content'],
  empty: ['暂无内容', '暫無內容', 'Nothing here yet.'],
  staff: ['制作人员：', '製作人員：', 'Creator:'],
  wholeStaff: ['全部', '全部', 'Expand'],
} satisfies Texts;

export const alertTexts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  unsupported: [
    '当前App版本不支持该解锁方式，请先升级App',
    '當前App版本不支持該解鎖方式，請先升級App',
    'This current app version does not support this unlocking method. Please update the app first.',
  ],
  limited: ['您当前的设备无法播放', '您當前的設備無法播放', 'Current device could not play it'],
} satisfies Texts;

export const episodeTexts = {
  locked: ['未解锁', '未解鎖', 'Locked'],
  unlocked: ['已解锁', '已解鎖', 'Unlocked'],
} satisfies Texts;

export const boardTexts = {
  title: ['听后感', '聽後感', 'Listening Impressions'],
  askTitle: ['提示', '提示', 'Alert'],
  keep: ['再看看', '再看看', 'Next Time'],
} satisfies Texts;
