import { info } from '@/core/device/info';
import type { TextRow, Texts } from '@/core/state/language';
import { accountTexts } from '@/shared/account/texts';

const isPhone = info.layout === 'phone';

const common = {
  neverSent: accountTexts.neverSent,
  unknown: accountTexts.unknown,
  notLogin: [
    '您尚未登录，请先登录',
    '您尚未登入，請先登入',
    'You are not logged in yet. Please login first.',
  ],
  refused: accountTexts.refused,
} satisfies Texts;

const change: TextRow = ['确定修改', '確定修改', 'Change'];

/** Reasons for which the server refuses a change of the profile. */
export const saveTexts = {
  ...common,
  alertTitle: accountTexts.alertTitle,
  ok: ['好的', '好的', 'OK'],
  save: change,
  nicknameIsEmpty: [
    '昵称为空，请填写',
    '暱稱為空，請填寫',
    'The nickname is empty. Please fill it in.',
  ],
  nicknameTooLong: [
    '昵称过长，请重新填写（15个字符以内）',
    '暱稱過長，請重新填寫（15個字符以內）',
    'The nickname is too long. Please re-enter (within 15 characters).',
  ],
  profileItemIsEmpty: [
    '内容为空，请填写',
    '內容為空，請填寫',
    'The content is empty. Please fill it in.',
  ],
  profileItemTooLong: [
    '内容过长，请重新填写（50个字符以内）',
    '內容過長，請重新填寫（50個字符以內）',
    'The content is too long. Please re-enter (within 50 characters).',
  ],
} satisfies Texts;

export const nicknameTexts = {
  label: [
    '新昵称（不超过15个字）',
    '新暱稱（不超過15個字）',
    'New nickname (within 15 characters)',
  ],
  empty: ['请输入昵称', '請輸入暱稱', 'Please enter nickname.'],
} satisfies Texts;

export const itemTexts = {
  label: ['新内容（不超过50个字）', '新內容（不超過50個字）', 'New content (within 50 characters)'],
  empty: ['请输入内容（50个字符以内）', '請輸入內容（50個字符以內）', 'Please enter content'],
} satisfies Texts;

export const usernameTexts = {
  ...common,
  notLogin: isPhone ? common.notLogin : ['您尚未登录，请先登录', '您尚未登錄，請先登錄'],
  label: ['新岚栖号（限字母和数字）', '新嵐棲號（限字母和數字）', 'New Corvala ID'],
  save: ['确定修改', '確定修改', 'Reset'],
  tip: [
    '* 岚栖号一年只能修改一次',
    '* 嵐棲號一年只能修改一次',
    '* The Corvala ID can only be modified once a year, and it is Letters and Numbers only.',
  ],
  inputZivraNumber: ['请输入岚栖号', '請輸入嵐棲號', 'Please enter Corvala ID.'],
  zivraNumberLimit: [
    '岚栖号仅限于字母和数字',
    '嵐棲號僅限於字母和數字',
    'The Corvala ID can only consist of letters and numbers.',
  ],
  zivraNumberIsEmpty: [
    '岚栖号为空，请填写',
    '嵐棲號為空，請填寫',
    'The Corvala ID is empty. Please fill it in.',
  ],
  zivraNumberTooLong: [
    '岚栖号过长，请重新填写（15个字符以内）',
    '嵐棲號過長，請重新填寫（15個字符以內）',
    'The Corvala ID is too long. Please re-enter (within 15 characters).',
  ],
  zivraNumberFormatError: [
    '岚栖号不合规（仅限英文和数字），请重新填写',
    '嵐棲號不合規（僅限英文和數字），請重新填寫',
    'The Corvala ID is not compliant (only English letters and numbers allowed). Please re-enter.',
  ],
  zivraNumberIsExists: [
    '岚栖号已存在，请更换一个',
    '嵐棲號已存在，請更換一個',
    'The Corvala ID already exists. Please choose a different one.',
  ],
  changedInOneYear: [
    '无法修改，一年之内已修改过一次。{rest}天后才能再次修改',
    '無法修改，一年之內已修改過一次。{rest}天後才能再次修改',
    'Modification is not possible as one change has been made within the past year. You can modify again after {rest} days.',
  ],
  /** Used when the remaining time isn't known. */
  changedLately: [
    '无法修改，一年之内已修改过一次。',
    '無法修改，一年之內已修改過一次。',
    'Modification is not possible as one change has been made within the past year.',
  ],
} satisfies Texts;
