import { headers } from '../headers';
import { everywhere, type PhonePages } from './stacks';

/** Settings, skins, and the mode for teenagers. */
export const settings = {
  Settings: {
    in: ['MyPageTab'],
    screen: () => import('@/shared/settings/Settings'),
    header: headers.plain,
    title: ['设置', '設定', 'Settings'],
  },
  Languages: {
    screen: () => import('@/shared/settings/Languages'),
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['语言设置', '語言設定', 'Languages'],
  },
  ClearCache: {
    screen: () => import('@/shared/settings/ClearCache'),
    in: ['MyPageTab'],
    header: headers.plain,
    title: ['清理缓存', '清理緩存', 'Clear Cache'],
  },
  AppThemes: {
    in: ['HomeTab', 'DiscoverTab', 'MyPageTab'],
    except: { MyPageTab: { title: ['App主题', 'App主題', 'App Themes'] } },
    screen: () => import('@/phone/skins/AppThemes'),
    header: headers.skins,
    title: ['App主题', 'App主题', 'App Themes'],
  },
  CustomerService: {
    screen: () => import('@/shared/settings/CustomerService'),
    in: ['MyPageTab', ...everywhere],
    header: headers.plain,
    title: ['联系我们', '聯繫我們', 'Connect Us'],
  },
  FullScreenCustomerService: {
    screen: () => import('@/shared/settings/CustomerService'),
    in: ['top'],
    header: headers.plain,
    title: ['联系我们', '聯繫我們', 'Connect Us'],
  },
  TeenageMode: {
    screen: () => import('@/phone/teenageMode/TeenageMode'),
    in: ['top'],
    header: headers.plain,
    title: ['青少年模式', '青少年模式', 'Teenage Mode'],
  },
  TeenageModeOpen: {
    screen: () => import('@/phone/teenageMode/TeenageModeOpen'),
    in: ['top'],
    header: headers.plain,
    title: ['开启青少年模式', '開啟青少年模式', 'Open Teenage Mode'],
  },
  TeenageModeClose: {
    screen: () => import('@/phone/teenageMode/TeenageModeClose'),
    in: ['top'],
    header: headers.plain,
    title: ['关闭青少年模式', '關閉青少年模式', 'Close Teenage Mode'],
  },
  TeenageModeResetPassword: {
    isOwn: true,
    screen: () => import('@/phone/teenageMode/TeenageModeResetPassword'),
    in: ['top'],
    header: headers.plain,
    title: ['重置密码', '重置密碼', 'Reset Password'],
  },
} satisfies PhonePages;
