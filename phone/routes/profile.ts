import { headers } from '../headers';
import { everywhere, titles, type PhonePages } from './stacks';

/** The listener’s own page and data, and those of others. */
export const profile = {
  MyPage: { in: ['MyPageTab'], screen: () => import('@/phone/mine/MyPage') },
  Profile: {
    in: everywhere,
    params: { username: 'text' },
    link: 'profile/:username',
    identity: 'username',
    header: headers.plain,
    title: ['个人主页', '個人主頁', 'Profile'],
  },
  PersonalData: {
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['个人资料', '個人資料', 'Profile'],
  },
  ResetUsername: {
    in: ['MyPageTab'],
    params: { last_updated_Corvala_number_time: 'text?' },
    header: headers.plain,
    title: ['设置岚栖号', '設定嵐棲號', 'Reset Corvala ID'],
  },
  ChangeNickname: {
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['修改昵称', '修改暱稱', 'Change Nickname'],
  },
  SetEmail: {
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['设置邮箱', '設定郵箱', 'Set Email'],
  },
  FullScreenSetEmail: {
    in: ['top'],
    header: headers.plain,
    title: ['设置邮箱', '設定郵箱', 'Set Email'],
  },
  ChangeEmail: {
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['更换邮箱', '更換郵箱', 'Change Email'],
  },
  SetSex: { in: ['MyPageTab'], header: headers.plain, title: ['设置性别', '設置性別', 'Set Sex'] },
  ChangeProfileItem: {
    in: ['MyPageTab'],
    params: { key: 'text', value: 'text?', ...titles },
    header: headers.plain,
    isTitledByPage: true,
  },
  ShieldProfileList: {
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['屏蔽用户列表', '屏蔽用戶列錶', 'Shield Profiles'],
  },
} satisfies PhonePages;
