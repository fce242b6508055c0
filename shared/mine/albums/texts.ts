import type { Texts } from '@/core/state/language';

export const texts = {
  title: ['我喜欢的专辑', '我喜歡的專輯', 'My Favorite Albums'],
  unfold: ['展开全部 (共{count}张)', '展開全部 (共{count}張)', 'Expand all ({count})'],
  failed: [
    '- 网络有误，请稍后重试 -',
    '- 網路有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
  empty: ['您暂无收藏任何专辑', '您暫無收藏任何專輯', 'No favorite albums yet'],
  toWorks: ['前往“作品”收听专辑 >>', '前往“作品”收聽專輯 >>', "Go to 'Works' for albums >>"],
} satisfies Texts;

export const playTexts = {
  alert: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  getAllAudios: ['正在获取全部音乐', '正在獲取全部音樂', ''],
  loadingAudios: ['正在载入音乐', '正在載入音樂', 'Loading audios'],
  notAnyAudioCanPlay: ['未包含可播放的音乐', '未包含可播放的音樂', 'No playable audio included'],
  notLogin: [
    '登录状态失效，请重新登录',
    '登錄狀態失效，請重新登錄',
    'Login status invalid. Please log in again',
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
