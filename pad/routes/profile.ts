/*
 * Describes the listener's own page, the profiles of others and the pages that edit personal data.
 * `Profile` opens throughout the sections and is told apart by `username`; the editors are marked
 * `isOwn` and, but for `FullScreenSetEmail`, stay in `MyPage`. Several rows may share a screen and
 * steer it by `extras`.
 */
import { headerButton } from './headerButton';
import { headers } from '../headers';
import { everywhere, titles, type PadPages } from './stacks';

/** The listener’s own page and data, and those of others. */
export const profile = {
  MyPage: {
    in: ['MyPage'],
    topBarPart: 'settings',
    screen: () => import('@/pad/mine/MyPage'),
    header: undefined,
    title: ['我的', '我的'],
  },
  Profile: {
    // In `MyPage` the title alone changes; the other sections show the one given below.
    screen: () => import('@/pad/profiles/Profile'),
    in: everywhere,
    params: { username: 'text' },
    link: 'profile/:username',
    except: { MyPage: { title: ['个人展示页', '個人展示頁'] } },
    identity: 'username',
    title: ['个人主页', '個人主頁'],
    headerRight: headerButton('ProfileRightButton'),
  },
  PersonalData: {
    isOwn: true,
    screen: () => import('@/shared/profiles/PersonalData'),
    in: ['MyPage'],
    title: ['个人资料', '個人資料'],
  },
  ResetUsername: {
    isOwn: true,
    // The parameter's name, with its mixed case, is what callers pass; it must be changed on both
    // sides at once.
    screen: () => import('@/shared/profiles/editors/ResetUsername'),
    in: ['MyPage'],
    params: { last_updated_Corvala_number_time: 'text?' },
    title: ['设置岚栖号', '設定嵐棲號'],
  },
  ChangeNickname: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/ChangeNickname'),
    in: ['MyPage'],
    title: ['设置昵称', '修改暱稱'],
  },
  SetEmail: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/Email'),
    in: ['MyPage'],
    title: ['设置邮箱', '設定郵箱'],
  },
  FullScreenSetEmail: {
    isOwn: true,
    // The same screen as `SetEmail`, placed in `top`, where the row brings its own header.
    screen: () => import('@/shared/profiles/editors/Email'),
    in: ['top'],
    header: headers.plain,
    title: ['设置邮箱', '設定郵箱'],
  },
  ChangeEmail: {
    isOwn: true,
    // The same screen again; `kind: 'reset'` in `extras` is how it can tell a change of address
    // from a first entry.
    screen: () => import('@/shared/profiles/editors/Email'),
    extras: { kind: 'reset' },
    in: ['MyPage'],
    title: ['更换邮箱', '更換郵箱'],
  },
  SetSex: {
    isOwn: true,
    screen: () => import('@/shared/profiles/editors/SetSex'),
    in: ['MyPage'],
    title: ['设置性别', '設置性別'],
  },
  ChangeProfileItem: {
    isOwn: true,
    // The row has no title of its own, since one editor serves different items: `key` says which,
    // and the title comes with the parameters in `titles` or from the page.
    screen: () => import('@/shared/profiles/editors/ChangeProfileItem'),
    in: ['MyPage'],
    params: { key: 'text', value: 'text?', ...titles },
    isTitledByPage: true,
  },
  ShieldProfileList: {
    isOwn: true,
    screen: () => import('@/shared/profiles/ShieldProfileList'),
    in: ['MyPage'],
    title: ['屏蔽用户列表', '屏蔽用戶列錶'],
  },
} satisfies PadPages;
