import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';
import { accountTexts } from '@/shared/account/texts';

const isPhone = info.layout === 'phone';

export const texts = {
  purchaseRecords: ['购买记录', '購買記錄', 'Purchase Records'],
  addresses: isPhone
    ? ['收货地址管理', '收貨地址管理', 'Addresses']
    : ['收件地址管理', '收件地址管理'],
  coupons: ['我的优惠券', '我的優惠券', 'My Coupons'],
  exchange: ['卡券兑换', '卡券兌換', 'Card/Coupon Exchange'],
  setPassword: ['设置密码', isPhone ? '設定密碼' : '設置密碼', 'Set Password'],
  changePassword: ['修改密码', '修改密碼', 'Change Password'],
  socialAccounts: ['第三方账号绑定', '第三方賬號綁定', 'Social Accounts'],
  shielded: ['屏蔽用户列表', isPhone ? '屏蔽用戶列錶' : '屏蔽用戶列表', 'Shield Profile List'],
  removeAccount: ['注销账号', '註銷賬號', 'Remove Account'],
  languages: ['语言设置', isPhone ? '語言設定' : '語言設置', 'Languages'],
  followsSystem: ['跟随系统', '跟随系统', 'Auto'],
  clearCache: ['清理缓存', '清理緩存', 'Clear Cache'],
  teenage: ['青少年模式', '青少年模式', 'Teenage Mode'],
  teenageOn: ['已开启', '已開啟', 'Open'],
  teenageOff: ['未开启', '未開啟', 'Closed'],
  checkVersion: ['检查更新', '檢查更新', 'Check New Version'],
  currentVersion: ['当前版本', '當前版本', 'Current Ver. '],
  privacyPolicy: ['隐私政策', '隱私政策', 'Privacy Policy'],
  support: ['技术协助', '技術協助', 'Customer Service'],
  logout: ['登出', '登出', 'Logout'],

  alertTitle: ['温馨提示', '溫馨提示', 'Friendly Reminder'],
  notNewVersion: [
    '暂无新版本可更新',
    '暫無新版本可更新',
    'There are currently no new app versions to update',
  ],
  teenageMode: [
    '您需要先关闭青少年模式，才能登出',
    '您需要先關閉青少年模式，才能登出',
    'You need to disable Teenage Mode before logging out.',
  ],
  ok: ['好的', '好的', 'OK'],
  nextTime: ['再看看', '再看看', 'Maybe Later'],
  gotoClose: ['前往关闭', '前往關閉', 'Go to Close'],
  unreachable: accountTexts.unknown,
} satisfies Texts;

/** Names of the languages, each in the language itself. */
export const languageNames = { CHS: '简体中文', CHT: '繁体中文', ENG: 'English' } as const;

export const languageTexts = {
  onHomePage: [
    '首页显示语言切换',
    isPhone ? '首頁顯示語言切換' : '首页显示语言切换',
    'Homepage Language Switch Button',
  ],
  section: ['语言设置', isPhone ? '語言設定' : '语言设置', 'Language Setting'],
  followsSystem: ['跟随系统', '跟隨系統', 'Auto'],
} satisfies Texts;

export const cacheTexts = {
  music: ['音乐缓存', '音樂緩存', 'Music Cache'],
  data: ['数据缓存', '數據緩存', 'Data Cache'],
  calculating: ['正在计算', '正在計算', 'Calculating'],
  clear: ['清理', '清理', 'Clear'],
  aboutMusic: [
    '音乐缓存是收听音乐过程中产生的。为了确保当前播放列表正常播放，缓存清理将会跳过播放列表中的音乐。',
    '音樂緩存是收聽音樂過程中產生的。為了確保當前播放列表正常播放，緩存清理將會跳過播放列表中的音樂。',
    'Music cache is generated during music playback. To ensure the current playlist plays normally, the cache clearing process will skip the music in the playlist.',
  ],
  aboutData: [
    '数据缓存是日常使用中产生的，清理该缓存不会影响App的正常使用。',
    '數據緩存是日常使用中產生的，清理該緩存不會影響App的正常使用。',
    'The data cache is generated during regular use, and clearing this cache will not affect the normal functioning of the app.',
  ],
  cleared: ['清理完成', '清理完成', 'Clear Completed'],
} satisfies Texts;

export const supportTexts = {
  introduction: [
    '若您在使用过程中，遇到什么问题，可通过以下方式联系技术支持人员。',
    '若您在使用過程中，遇到什麽問題，可通過以下方式聯繫技術支持人員。',
    'If you encounter any questions while using, you can contact technical support personnel through the following methods.',
  ],
  wechat: ['- 微信：', '- 微信：', '- WeChat：'],
  qq: ['- QQ：', '- QQ：', '- QQ：'],
  email: ['- 邮箱：', '- 郵箱：', '- Email：'],
} satisfies Texts;
