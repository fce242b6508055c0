import type { Texts } from '@/core/state/language';

export const texts = {
  soundtrack: ['配乐原声带', '配樂原聲帶', 'OST'],
  stills: ['作品静止画', '作品靜止畫', 'Still Frames'],

  parts: ['选集', '選集', 'Episodes'],
  introduction: ['动画简介', '動畫簡介', 'Animation Introduction'],
  admire: ['赞赏', '贊賞', 'Admire'],
  admireTip: [
    '* 您的赞赏将支持动画创作者们继续前行',
    '* 您的贊賞將支援動畫創作者們繼續前行',
    '* Your admiration will help the animation creators to keep moving forward',
  ],
  admireLater: [
    '您当前的版本不支持赞赏，请先升级App',
    '您當前的版本不支援贊賞，請先升級App',
    'Your current app version does not support appreciation. Please upgrade the app first.',
  ],
  unlock: ['解锁该动画', '解鎖該動畫', 'Unlock this Animation'],
  unlockTip: [
    '开通会员，可解锁该动画',
    '開通會員，可解鎖該動畫',
    'Subscribe VIP to Unlock this Animation',
  ],
  toBuy: [
    '需购买才可解锁该动画。当前版本暂不支持该功能，请使用最新版本App查看。',
    '需購買才可解鎖該動畫。當前版本暫不支援該功能，請使用最新版本App查看。',
    'This animation requires purchase to unlock. The current version does not support this feature. Please use the latest version of the app to view it.',
  ],

  signIn: ['前往登录/注册', '前往登入/註冊', 'Goto Login / Sign up'],
  seatHint: ['* 登录后即可入座', '* 登入後即可入座', '* After logging in, you can take your seat.'],
  seat: ['第{row}排第{seat}座', '第{row}排第{seat}座', 'Row {row}, seat {seat}'],
  play: ['播放', '播放', 'Play'],
  projector: ['放映机', '放映機', 'Projector'],
} satisfies Texts;
