/*
 * Describes the settings pages, which open from `MyPage` and take no parameters. Contacting
 * support exists twice, once in that section and once in `top`.
 */
import { headers } from '../headers';
import type { PadPages } from './stacks';

export const settings = {
  Settings: {
    in: ['MyPage'],
    screen: () => import('@/shared/settings/Settings'),
    title: ['设置', '設定'],
  },
  Languages: {
    screen: () => import('@/shared/settings/Languages'),
    in: ['MyPage'],
    title: ['语言设置', '語言設定'],
  },
  ClearCache: {
    screen: () => import('@/shared/settings/ClearCache'),
    in: ['MyPage'],
    title: ['清理缓存', '清理緩存'],
  },
  CustomerService: {
    screen: () => import('@/shared/settings/CustomerService'),
    in: ['MyPage'],
    title: ['联系我们', '聯繫我們'],
  },
  FullScreenCustomerService: {
    // The same screen as `CustomerService`; here the row names its header itself, so a listener
    // outside `MyPage` can reach it too.
    screen: () => import('@/shared/settings/CustomerService'),
    in: ['top'],
    header: headers.plain,
    title: ['联系我们', '聯繫我們'],
  },
} satisfies PadPages;
