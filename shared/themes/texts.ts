import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';

/** The word for a mailbox, which the layouts write differently in traditional Chinese. */
const mailbox = info.layout === 'phone' ? '郵箱' : '信箱';

export const texts = {
  apply: ['申请', '申請', 'Apply'],
  applied: ['申请中', '申請中', 'Applying'],
  /** Holds the places of a WeChat id and a QQ number. */
  pending: [
    '该需求还未通过审核，请耐心等待。我们会尽快通过您的注册邮箱联系您。您也可以主动加我们负责人微信：{wechat}，或QQ：{qq}。谢谢。',
    `該需求還未通過審核，請耐心等待。我們會盡快通過您的註冊${mailbox}聯繫您。您也可以主動加我們負責人微信：{wechat}，或QQ：{qq}。謝謝。`,
    'The requirement has not been approved yet, please be patient and wait. We will contact you through your registered email as soon as possible. You can also proactively add our responsible person on WeChat: {wechat}, or QQ: {qq}. Thank you.',
  ],
  picture: ['图片', '圖片', 'Picture'],
  play: ['播放', '播放', 'Play'],
} satisfies Texts;

/** Why an application wasn't taken, by its outcome. */
export const applyTexts = {
  notLogin: ['您尚未登录', '您尚未登入', 'You are not logged in yet.'],
  notMusician: [
    '您不是音乐人，无法申请',
    '您不是音樂人，無法申請',
    'You are not a musician, so you cannot apply.',
  ],
  badRequest: [
    '操作有误，请再次打开重试一下',
    '操作有誤，請再次打開重試一下',
    'There was an error in the operation. Please reopen it again and try again',
  ],
  positionGone: [
    '对应申请位置已经不存在，请再次打开重试',
    '對應申請位置已經不存在，請再次打開重試',
    'The corresponding application location no longer exists. Please reopen it again and try again',
  ],
  alreadyApplied: ['您已申请过了', '您已申請過了', 'You have already applied'],
} satisfies Texts;

export const decidingTexts = {
  title: ['提示', '提示', 'Alert'],
  approve: ['批准', '批准', 'Approve'],
  deny: ['拒绝', '拒絕', 'Deny'],
  askApprove: [
    '您确定要通过「{nickname}」的申请吗？',
    '您確定要通過「{nickname}」的申請嗎？',
    'Do you want to approve "{nickname}" application?',
  ],
  askDeny: [
    '您确定要拒绝「{nickname}」的申请吗？',
    '您確定要拒絕「{nickname}」的申請嗎？',
    'Do you want to deny "{nickname}" application?',
  ],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
} satisfies Texts;

/** Why a decision on an application wasn't taken, by its outcome. */
export const refusedDecisionTexts = {
  notLogin: applyTexts.notLogin,
  mayNotApprove: ['您无权限批准', '您無權限批准', 'You do not have permission to approve'],
  mayNotDeny: ['您无权限批准', '您無權限批准', 'You do not have permission to deny'],
  badRequest: [
    '您提交有误，请稍后重试',
    '您提交有誤，請稍後重試',
    'You submitted has some error. Please try again later',
  ],
  positionGone: [
    '您处理的栏位不存在，请重新打开再试一次',
    '您處理的欄位不存在，請重新打開再試一次',
    'There was an error in the operation. Please reopen it again and try again',
  ],
  badContent: [
    '您提交内容有误，请稍后重试',
    '您提交內容有誤，請稍後重試',
    'There was an error in your submission. Please try again later',
  ],
  musicianGone: [
    '对应的音乐人不存在',
    '對應的音樂人不存在',
    'The corresponding musician does not exist',
  ],
  noApplication: [
    '该栏位没有申请，请重新打开再试一次',
    '該欄位沒有申請，請重新打開再試一次',
    'This proposal has not been applied for. Please reopen it and try again',
  ],
  notWaiting: [
    '该申请非申请状态，请重新打开再试一次',
    '該申請非申請狀態，請重新打開再試一次',
    'This application is not in the application status. Please reopen it and try again',
  ],
} satisfies Texts;
