import { headers } from '../headers';
import { everywhere, titles, type PhonePages } from './stacks';

/** The listener’s own page and data, and those of others. */
export const profile = {
  MyPage: {
    in: ['MyPageTab'],
    title: ['我的', '我的', 'My page'],
    screen: () => import('@/phone/mine/MyPage'),
  },
  Profile: {
    screen: () => import('@/phone/profiles/Profile'),
    in: everywhere,
    params: { username: 'text' },
    link: 'profile/:username',
    identity: 'username',
    header: headers.plain,
    title: ['个人主页', '個人主頁', 'Profile'],
    headerRight: () => import('@/phone/profiles/ProfileHeaderRight'),
  },
  PersonalData: {
    isOwn: true,
    screen: () => import('@/shared/profiles/PersonalData'),
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['个人资料', '個人資料', 'Profile'],
  },
  ResetUsername: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/ResetUsername'),
    in: ['MyPageTab'],
    params: { last_updated_Corvala_number_time: 'text?' },
    header: headers.plain,
    title: ['设置岚栖号', '設定嵐棲號', 'Reset Corvala ID'],
  },
  ChangeNickname: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/ChangeNickname'),
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['修改昵称', '修改暱稱', 'Change Nickname'],
  },
  SetEmail: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/Email'),
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['设置邮箱', '設定郵箱', 'Set Email'],
  },
  FullScreenSetEmail: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/Email'),
    in: ['top'],
    header: headers.plain,
    title: ['设置邮箱', '設定郵箱', 'Set Email'],
  },
  ChangeEmail: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/Email'),
    extras: { kind: 'reset' },
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['更换邮箱', '更換郵箱', 'Change Email'],
  },
  SetSex: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/SetSex'),
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['设置性别', '設置性別', 'Set Sex'],
  },
  ChangeProfileItem: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/ChangeProfileItem'),
    in: ['MyPageTab'],
    params: { key: 'text', value: 'text?', ...titles },
    header: headers.plain,
    isTitledByPage: true,
  },
  ShieldProfileList: {
    isOwn: true,
    screen: () => import('@/shared/profiles/ShieldProfileList'),
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['屏蔽用户列表', '屏蔽用戶列錶', 'Shield Profiles'],
  },
} satisfies PhonePages;
