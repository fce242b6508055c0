import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';

const unknownError = [
  '发生未知错误，请稍后重试',
  '發生未知錯誤，請稍後重試',
  'An unknown error has occurred, please try again later.',
] as const;

export const bookTexts = {
  select: ['选此地址', '選此地址', 'Select'],
  makeDefault: ['设为默认', '設為預設', 'Make-default'],
  edit: ['编辑', '編輯', 'Edit'],
  delete: ['删除', '刪除', 'Delete'],
  add: ['添加地址', '添加地址', 'Add address'],
  giveUp: ['我不需要实体年卡', '我不需要實體年卡', "I don't need a physical year card."],
  empty: ['- 暂无任何地址 -', '- 暫無任何地址 -', '- No addresses -'],
  isDefault: ['默认地址', '預設地址', 'Default address'],
  settingDefaultAddress: ['正在设置默认地址', '正在設定預設地址', 'Setting default address.'],
  alertTitle: ['提示', '提示', 'Alert'],
  askForDeleteAddress: [
    '您确定删除该地址吗？',
    '您確定刪除該地址嗎？',
    'Do you want to delete this address?',
  ],
  cancel: ['取消', '取消', 'Cancel'],
  confirmDelete: ['确认删除', '確認刪除', 'Confirm'],
  deleting: ['正在删除', '正在刪除', 'Deleting'],
  unknownError,
} satisfies Texts;

/** Tablets use another word for the receiver. */
const receiver =
  info.layout === 'phone'
    ? ({
        name: ['收货人姓名', '收貨人姓名', "Recipient's name"],
        inputReceiver: [
          '请输入收货人姓名',
          '請輸入收貨人姓名',
          "Please enter the recipient's name",
        ],
        receiverNameTooLong: [
          '收货人姓名过长，请重新输入',
          '收貨人姓名過長，請重新輸入',
          "The recipient's name is too long, please enter it again.",
        ],
      } satisfies Texts)
    : ({
        name: ['收件人姓名', '收件人姓名'],
        inputReceiver: ['请输入收件人姓名', '請輸入收件人姓名'],
        receiverNameTooLong: ['收件人姓名过长，请重新输入', '收件人姓名過長，請重新輸入'],
      } satisfies Texts);

export const formTexts = {
  ...receiver,
  phone: ['联系电话', '聯繫電話', 'Contact phone number'],
  phoneTip: [
    '* 请确保该号码通话畅通，方便快递员与您沟通。',
    '* 請確保該號碼通話暢通，方便快遞員與您溝通。',
    '* Please ensure this phone number is reachable so the delivery driver can reach you.',
  ],
  address: ['详细地址', '詳細地址', 'Detailed address'],
  makeDefault: ['设为默认', '設為預設', 'Set as default'],
  confirmAdd: ['确定', '確定', 'Confirm'],
  confirmEdit: ['确定', '確定', 'Update'],
  addAddress: ['添加地址', '添加地址', 'Adding address'],
  changingAddress: ['修改地址', '修改地址', 'Updating address'],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  inputPhone: ['请输入联系电话', '請輸入聯繫電話', 'Please enter a contact phone number.'],
  inputRightPhone: [
    '请输入正确的联系电话',
    '請輸入正確的聯繫電話',
    'Please enter a valid contact phone number.',
  ],
  inputAddress: ['请输入详细地址', '請輸入詳細地址', 'Please enter the detailed address.'],
  unknownError,
} satisfies Texts;
