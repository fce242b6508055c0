/*
 * Describes the pages that lie above the sections and turns them into the root stack. `overAll`
 * holds the rows, `still` derives a presentation for each of them, and `root` joins the two with
 * the exceptions that differ here. Adding a row to `overAll` is enough to get it into the stack,
 * since the route names are read from its keys.
 */
import type { RouteRow, StackTable } from '@/core/navigation/table';
import { identitySignUp } from './account';
import { headerButton } from './headerButton';
import { headers } from './headers';
import { withMenu } from './withMenu';

/**
 * A short name for the same object, not a copy, so comparing it with `headers.plain` still holds.
 */
const plain = headers.plain;

/** The way to an account above the sections leads back to whoever asked for the sign-in. */
const full = { screenType: 'full' };

/** The pages that cover the sections. */
export const overAll = {
  BottomTab: {},
  GameContainer: { presentation: 'exploreApp', needsParams: true, title: ['岚玩游戏', '岚玩遊戲'] },
  SubscribeVip: {
    header: plain,
    title: ['岚栖会员', '嵐棲會員'],
    isTitledByPage: true,
    presentation: 'push',
  },
  RechargeCoins: { header: plain, title: ['岚栖岚币', '嵐棲嵐幣'], presentation: 'push' },
  ZivraCoinUserAgreement: { header: plain, title: ['岚币用户协议', '嵐幣用戶協議'] },
  FullAddressSelect: { header: plain, title: ['选择地址', '選擇地址'] },
  FullAddressAdd: { header: plain, title: ['添加地址', '添加地址'] },
  FullAddressEdit: { header: plain, title: ['编辑地址', '編輯地址'], needsParams: true },
  FullScreenLogin: {
    // `full` is one object shared by the login and sign-up rows; treat it as read-only.
    screen: () => import('@/pad/account/Login'),
    header: plain,
    title: ['登录', '登入'],
    params: full,
  },
  FullScreenSignUp: {
    // The three rows below for other providers load one screen, `identitySignUp`, and are told
    // apart by `provider` alone. They spread `full` into a new object, so `{ screenType: 'full',
    // provider: 'qq' }` leaves the shared one unchanged.
    screen: () => import('@/pad/account/SignUp'),
    header: headers.clear,
    params: full,
  },
  FullScreenSignUpByWeChat: {
    screen: identitySignUp,
    header: plain,
    hasBackText: true,
    params: { ...full, provider: 'wechat' },
  },
  FullScreenSignUpByQQ: {
    screen: identitySignUp,
    header: plain,
    hasBackText: true,
    params: { ...full, provider: 'qq' },
  },
  FullScreenSignUpByApple: {
    screen: identitySignUp,
    header: plain,
    hasBackText: true,
    params: { ...full, provider: 'apple' },
  },
  FullScreenUserAgreement: {
    screen: () => import('@/shared/legal/UserAgreement'),
    header: plain,
    title: ['服务协议', '服務協議'],
  },
  FullScreenCustomerService: { header: plain, title: ['联系我们', '聯繫我們'] },
  FullScreenResetPassword: {
    // Carries no `screenType`, unlike the login and sign-up rows.
    screen: () => import('@/shared/account/passwords/ResetPassword'),
    header: plain,
    title: ['重置密码', '重置密碼'],
  },
  FullScreenSetEmail: { header: plain, title: ['设置邮箱', '設定郵箱'] },
  VipUserAgreement: { header: plain, title: ['会员用户协议', '會員用戶協議'] },
  PortraitMusicVideosFlat: { presentation: 'push', title: ['视频', '視訊'] },
  PortraitMusicVideo: { presentation: 'pushFromEdge', needsParams: true, title: ['视频', '視訊'] },
  ShortVideo: { presentation: 'push', needsParams: true, title: ['短视频', '短視頻'] },
  PortraitShortVideoComp: {
    identity: 'id',
    presentation: 'pushFromEdge',
    needsParams: true,
    title: ['短视频', '短視頻'],
  },
  FullScreenMusicVideo: {
    identity: 'id',
    needsParams: true,
    header: headers.film,
    title: ['影片', '影片'],
    isTitledByPage: true,
    headerRight: headerButton('MusicVideoRightButton'),
    presentation: 'push',
    ...withMenu('musicVideo'),
  },
  PayCheckout: { header: plain, title: ['确认订单', '確認訂單'] },
  Pay: { header: plain, title: ['支付', '支付'], needsParams: true },
  FullScreenProduct: {
    identity: 'id',
    needsParams: true,
    presentation: 'push',
    title: ['产品', '產品'],
  },
  FullScreenTolvane: { presentation: 'push', title: ['岚栖小柘苓', '嵐棲小柘苓'] },
} satisfies Record<string, RouteRow>;

/** A page comes at once, unless its row says how it moves. */
const still = Object.fromEntries(
  Object.entries<RouteRow>(overAll).map(([name, { presentation = 'none' }]) => [
    name,
    { presentation },
  ]),
);

/**
 * `still` gives `BottomTab` the presentation `none`, as its row is empty, while `SubscribeVip`
 * keeps `push`. The entries after the spread replace those of the same name whole rather than
 * merging with them, which is why `PortraitShortVideoComp` repeats `pushFromEdge`; without it the
 * presentation would be lost. `LandscapeShortVideoComp` has no row in `overAll`, so its name is
 * added to `routes` by hand and `still` gives it no presentation.
 */
export const root: StackTable = {
  routes: [...Object.keys(overAll), 'LandscapeShortVideoComp'],
  except: {
    ...still,
    // Here each opening of a portrait series is a page of its own.
    PortraitShortVideoComp: { identity: undefined, presentation: 'pushFromEdge' },
    LandscapeShortVideoComp: { title: ['视频', '視頻'] },
  },
};
