import type { Texts } from '@/core/state/language';

export const texts = {
  album: ['配乐原声带', '配樂原聲帶', 'OST'],
  creators: ['创作人员', '創作人員', 'Creators'],
  people: ['人', '人', ' persons'],
  unlock: ['解锁该视频', '解鎖該視訊', 'Unlock this Video'],
  unlockByVip: [
    '开通会员，可解锁该视频',
    '開通會員，可解鎖該視訊',
    'Subscribing VIP to unlock this video.',
  ],
  unlockByBuy: [
    '需购买才可解锁该视频。当前版本暂不支持该功能，请使用最新版本App查看。',
    '需購買才可解鎖該視訊。當前版本暫不支援該功能，請使用最新版本App查看。',
    'A purchase is required to unlock this video. This feature is not supported in the current version. Please use the latest version of the app to view it.',
  ],
  retry: ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed, click here to retry.'],
} satisfies Texts;

/** Texts of the page that an upright video fills. */
export const portraitTexts = {
  like: ['点赞', '點讚', 'Like'],
  share: ['分享', '分享', 'Share'],
  comments: ['留言', '留言', 'Comments'],
  update: ['立即更新', '立即更新', 'Update Now'],
  empty: ['- 这里还没有视频 -', '- 這裡還沒有視訊 -', '- There are no videos here yet -'],
} satisfies Texts;
