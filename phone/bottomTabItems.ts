import discover from '@/assets/pictures/tabs/discover.svg';
import discoverFocused from '@/assets/pictures/tabs/discover-focused.svg';
import listen from '@/assets/pictures/tabs/listen.svg';
import listenFocused from '@/assets/pictures/tabs/listen-focused.svg';
import me from '@/assets/pictures/tabs/me.svg';
import meFocused from '@/assets/pictures/tabs/me-focused.svg';
import shop from '@/assets/pictures/tabs/shop.svg';
import shopFocused from '@/assets/pictures/tabs/shop-focused.svg';
import tolvane from '@/assets/pictures/tabs/tolvane.svg';
import tolvaneFocused from '@/assets/pictures/tabs/tolvane-focused.svg';
import type { Texts } from '@/core/state/language';

export const tabLabels = {
  HomeTab: ['柘苓', '柘苓', 'Tolvane'],
  WorkTab: ['听曲', '聽曲', 'Listen'],
  DiscoverTab: ['探索', '探索', 'Discover'],
  ShopTab: ['岚铺', '嵐鋪', 'Shop'],
  MyPageTab: ['我的', '我的', 'MyPage'],
} satisfies Texts;

export type TabName = keyof typeof tabLabels;

/** The picture of each tab: at rest, and while the tab shows. */
export const tabIcons = {
  HomeTab: [tolvane, tolvaneFocused],
  WorkTab: [listen, listenFocused],
  DiscoverTab: [discover, discoverFocused],
  ShopTab: [shop, shopFocused],
  MyPageTab: [me, meFocused],
} as const;
