import type { Texts } from '@/core/state/language';

export const unitTexts = {
  hour: ['小时', '小時', 'h'],
  minute: ['分钟', '分鐘', 'm'],
  second: ['秒', '秒', 's'],
} satisfies Texts;

/** What both composition screens say. */
export const composingTexts = {
  start: ['开始作曲', '開始作曲', 'Start Composing'],
  waiting: [
    '等待作曲，预计{restTime}',
    '等待作曲，預計{restTime}',
    'Waiting for start, about {restTime}',
  ],
  composing: ['正在作曲，请稍候', '正在作曲，請稍候', 'Composing, please wait.'],
  failed: ['作曲出错，请重新尝试', '作曲出錯，請重新嘗試', 'Compose failed, please try again.'],
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  notNow: ['再看看', '再看看', 'Review again'],
  signIn: ['前往登录', '前往登錄', 'Go to Login'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in. Please log in or register first',
  ],
  notInputText: ['请输入您的灵感', '請輸入您的靈感', 'Please enter your inspiration'],
  upgradeApp: [
    '当前版本较低，请先升级App',
    '當前版本較低，請先升級App',
    'Your app version is outdated. Please upgrade first',
  ],
  stopService: [
    '该服务正在维护，暂停使用中',
    '該服務正在維護，暫停使用中',
    'This service is under maintenance and temporarily unavailable',
  ],
  networkError: [
    '发生错误，请检查网络并重试',
    '發生錯誤，請檢查網絡並重試',
    'An error occurred. Please check your network connection and try again',
  ],
  unknownError: [
    '发送未知错误，请稍后重试',
    '發送未知錯誤，請稍後重試',
    'An unknown error occurred. Please try again later',
  ],
} satisfies Texts;

/** The composition tool's words for its libraries. */
export const toolTexts = {
  name: ['岚夔', '岚夔', 'zivraMuse'],
  subtitle: ['岚栖自研作曲系统', '嵐棲自研作曲系統', 'Corvala Composition System'],
  slogan: ['帮你把灵感创作为曲子', '幫你把靈感創作為曲子', 'Turn your inspiration into music'],
  storage: ['请选择作曲片段库', '請選擇嵐棲作曲師', 'Please select a Corvala storage'],
  loading: ['正在载入作曲师...', '正在載入作曲師...', 'loading storages...'],
  choose: ['请选择一个作曲片段库', '請選擇一名作曲師', 'Please select a storage'],
  loadFailed: ['载入失败，请下拉刷新', '載入失敗，請下拉刷新', 'Load failed, pull down to refresh'],
  inspiration: ['输入你的灵感', '輸入你的靈感', 'Enter your inspiration'],
  notSelectStorage: ['请选择一名作曲师', '請選擇一名作曲師', 'Please select a storage'],
  storageNotExists: [
    '该作曲师不存在，请下拉刷新页面后重试',
    '該作曲師不存在，請下拉刷新頁面後重試',
    'The storage does not exist. Please pull down to refresh the page and try again',
  ],
  /** Has the same words in every language. */
  waitInWorks: ['放到"我的创作"中等待', '放到"我的创作"中等待'],
} satisfies Texts;

export const newCompositionTexts = {
  name: ['岚栖作曲系统', '嵐棲作曲系統', 'zivraMuse System'],
  subject: ['作曲新范式·Human+AI', '作曲新範式·Human+AI', 'New Paradigm of Composition: Human+AI'],
  description: [
    '基于您或他人的作曲片段库，结合AI生成曲目',
    '基於您或他人的作曲片段庫，結合AI生成曲目',
    'Compose with AI using your own or others’ fragment libraries.',
  ],
  storage: ['请选择作曲片段库', '請選擇嵐棲作曲師', 'Select a composition fragment library'],
  loading: [
    '正在载入作曲片段库...',
    '正在載入作曲片段庫...',
    'Loading composition fragment libraries...',
  ],
  choose: ['选择作曲片段库', '選擇作曲片段庫', 'Select a library'],
  more: [
    '更多作曲片段库，敬请期待',
    '更多作曲片段庫，敬請期待',
    'More composition fragment libraries coming soon',
  ],
  inspiration: ['描述您的灵感', '描述您的靈感', 'Enter your inspiration'],
  works: ['查看我的创作', '查看我的創作', 'Goto my work'],
  close: ['关闭', '關閉', 'Close'],
  notSelectStorage: [
    '请选择一个作曲片段库',
    '請選擇一個作曲片段庫',
    'Please select a composition fragment library',
  ],
  storageNotExists: [
    '该作曲片段库不存在，请下拉刷新页面后重试',
    '該作曲片段庫不存在，請下拉刷新頁面後重試',
    'The composition fragment library does not exist. Please pull down to refresh the page and try again',
  ],
} satisfies Texts;

export const taskTexts = {
  unnamed: ['新创作', '新創作', 'New Creation'],
  estimate: ['预计', '預計', 'Estimated '],
  play: ['播放', '播放', 'Play'],
  pause: ['暂停', '暫停', 'Pause'],
} satisfies Texts;

/** How far a task is, by its status. */
export const statusTexts = {
  0: ['排队等候', '排隊等候', 'In Queue'],
  1: ['正在创作', '正在創作', 'Creating'],
  2: ['创作失败', '創作失敗', 'Failed'],
  3: ['创作成功', '創作成功', 'Successful'],
} satisfies Texts;

export const worksTexts = {
  empty: ['- 此处暂无任何作品 -', '- 此處暫無任何作品 -', '- No works here yet -'],
  tip: [
    '人人都可以作曲，开启你的作曲之旅吧！',
    '人人都可以作曲，開啟你的作曲之旅吧！',
    'Everyone can compose. Start your music journey now!',
  ],
  signIn: ['登录/注册', '登錄/註冊', 'Login / Register'],
  retry: ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed. Tap to retry'],
  title: ['提示', '提示', 'Alert'],
  ask: ['您是否要删除“{text}”？', '您是否要刪除“{text}”？', 'Do you want to delete “{text}”?'],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
  delete: ['删除', '刪除', 'Del'],
} satisfies Texts;
