import type { TextRow, Texts } from '@/core/state/language';
import { accountTexts } from '../texts';

const unclear: TextRow = [
  '发生未知错误，请联系我们或稍后重试',
  '發生未知錯誤，請聯繫我們或稍後重試',
  'An unknown error has occurred, please contact us or try again later.',
];

export const texts = {
  alertTitle: accountTexts.alertTitle,
  removeAccount: ['注销账号', '註銷賬號', 'Remove Account'],
  note: [
    '* 注意：注销账号将会使该账户及其相关数据将被清除；充值金额也将清零，未使用余额不予退回。',
    '* 註意：註銷賬號將會使該賬戶及其相關數據將被清除；充值金額也將清零，未使用余額不予退回。',
    '* Note: Removing the account also removes its associated data. Recharge balance will also be reset to zero, and any unused balance will not be refunded.',
  ],
  removeTip: [
    '该账户及其相关数据将被清除；充值金额也将清零，未使用余额不予退回。',
    '該賬戶及其相關數據將被清除；充值金額也將清零，未使用余額不予退回。',
    'The account and its related data will be cleared; the recharged amount will also be reset to zero, and any unused balance will not be refunded.',
  ],
  againTitle: ['再次确认', '再次確認', 'Confirm Again'],
  removeTipAgain: [
    '注意！注销后无法找回该账号。您是否确定要注销？',
    '註意！註銷後無法找回該賬號。您是否確定要註銷？',
    "Attention! After removing this account, you won't be able to recover it. Are you sure you want to remove it?",
  ],
  cancel: ['取消', '取消', 'Cancel'],
  remove: ['注销', '註銷', 'Remove'],
  confirm: ['确定', '確定', 'Confirm'],
  ok: ['好', '好', 'OK'],
  removing: ['注销中', '註銷中', 'Removing'],
  removed: ['注销成功', '註銷成功', 'Removed Successfully'],
  notLogin: [
    '您尚未登录或者登录凭证已过期',
    '您尚未登入或者登入憑證已過期',
    'You are not currently logged in or your login credentials have expired.',
  ],
  superUser: [
    '您是超级管理员，无法注销',
    '您是超級管理員，無法註銷',
    'You are a super administrator and cannot do it.',
  ],
  refused: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error has occurred, please try again later.',
  ],
  neverSent: unclear,
  unknown: unclear,
} satisfies Texts;
