import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';
import { accountTexts } from '@/shared/account/texts';
import { saveTexts } from './editors/texts';

const isPhone = info.layout === 'phone';

const { refused, neverSent, unknown } = accountTexts;
const failures = { refused, neverSent, unknown };

export const avatarTexts = {
  loading: ['加载照片中', '加載照片中', 'Loading picture'],
  choose: ['选择', '選擇', 'Select'],
  cancel: ['取消', '取消', 'Cancel'],
  uploading: ['上传图片中', '上傳圖片中', 'Uploading Image'],
  changed: ['更新头像成功', '更新頭像成功', 'Update avatar successfully'],
  ...failures,
  notLogin: saveTexts.notLogin,
  forbidden: [
    '选择照片失败，没有权限打开相册',
    '選擇照片失敗，沒有權限打開相冊',
    'Photo selection failed, unable to access photo album due to lack of permissions.',
  ],
  notNow: ['再看看', '再看看', 'Next time'],
  toSettings: ['前往设置', '前往設置', 'Setting'],
} satisfies Texts;

/** Texts for the picture on a profile's own page; tablets have two different ones there. */
export const pageAvatarTexts = isPhone
  ? avatarTexts
  : ({
      ...avatarTexts,
      uploading: ['上传图片中', '上載圖片中'],
      toSettings: ['前往设置', '前往設定'],
    } satisfies Texts);

export const dataTexts = {
  photo: ['头像', '頭像', 'Photo'],
  nickname: ['昵称', '暱稱', 'Nickname'],
  username: ['岚栖号', '嵐棲號', 'Corvala Number'],
  email: ['邮箱', '郵箱', 'Email'],
  sex: ['性别', '性別', 'Sex'],
  music_styles: ['曲风', '曲風', 'Music Styles'],
  interests: ['兴趣', '興趣', 'Interests'],
  signature: ['签名', '簽名', 'Signature'],
  notSet: ['暂未设置', '暫未設定', 'No setting'],
} satisfies Texts;

/** The titles under which the texts about oneself are edited. */
export const itemTitles = {
  music_styles: {
    title: '修改曲风',
    title_cht: '修改曲風',
    title_eng: 'Change Music Styles',
  },
  interests: { title: '修改兴趣', title_cht: '修改興趣', title_eng: 'Change Interests' },
  signature: { title: '修改签名', title_cht: '修改簽名', title_eng: 'Change Signature' },
};

export const profileTexts = {
  edit: ['编辑个人信息', '編輯個人信息', 'Edit Profile'],
  confirm: ['确认', '確認', 'Confirm'],
  nickname: dataTexts.nickname,
  sex: ['性别：', '性別：', 'Gender: '],
  music_styles: ['曲风：', '曲風：', 'Music Style: '],
  interests: ['兴趣：', '興趣：', 'Interests: '],
  signature: ['签名：', '簽名：', 'Signature: '],
  removed: [
    '- 该账号已注销 -',
    isPhone ? '- 該賬號已註銷 -' : '- 該賬號已登出 -',
    'This account has been deactivated',
  ],
  unreachable: [
    '- 网络有误，请稍后重试 -',
    isPhone ? '- 網絡有誤，請稍後重試 -' : '- 網路有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
  showAvatar: ['查看头像', '查看頭像', 'View photo'],
  changeAvatar: ['更换头像', '更換頭像', 'Change photo'],
  articles: ['发布的文章', '發布的文章'],
  projects: ['参与的项目', '參與的項目'],
  themes: ['发布的需求', '發布的需求'],
} satisfies Texts;

/** The choices while a profile is edited in place. */
export const sexTexts = {
  保密: ['保密', '保密', 'Secret'],
  男性: ['男性', '男性', 'Male'],
  女性: ['女性', '女性', 'Female'],
} satisfies Texts;

export const shieldTexts = {
  title: ['提示', '提示', 'Alert'],
  more: ['更多', '更多', 'More'],
  shield: ['不看该用户留言', '不看該用戶留言', 'Block messages'],
  unshield: ['想看该用户留言', '想看該用戶留言', 'Unblock'],
  question: [
    '您是否不看该用户留言？',
    '您是否不看該用戶留言？',
    'Are you choosing not to view messages from this user?',
  ],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
  ...failures,
  notLogin: isPhone
    ? [
        '您尚未登录，请先登录/注册',
        '您尚未登入，請先登入/註冊',
        'You are not logged in yet. Please login or sign up first.',
      ]
    : ['您还没有登录/注册哦', '您還沒有登入/註冊哦'],
  notNow: ['再看看', '再看看', 'Next time'],
  signIn: isPhone ? ['前往登录', '前往登入', 'Login'] : ['前往登录/注册', '前往登入/註冊'],
} satisfies Texts;

export const shieldListTexts = {
  loading: ['列表加载中...', '列錶加載中...', 'List loading...'],
  empty: ['- 该列表没有内容 -', '- 該列錶沒有內容 -', 'This list is empty'],
  question: [
    '您是否要将“{nickname}”移除出该列表？',
    '您是否要將“{nickname}”移除出該列錶？',
    'Do you want to remove "{nickname}" from this list?',
  ],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
  remove: ['移除', '移除', 'Remove'],
} satisfies Texts;
