import discoverLit from '@/assets/pictures/tabs/night/discover-focused.svg';
import discover from '@/assets/pictures/tabs/night/discover.svg';
import listenLit from '@/assets/pictures/tabs/night/listen-focused.svg';
import listen from '@/assets/pictures/tabs/night/listen.svg';
import meLit from '@/assets/pictures/tabs/night/me-focused.svg';
import me from '@/assets/pictures/tabs/night/me.svg';
import shopLit from '@/assets/pictures/tabs/night/shop-focused.svg';
import shop from '@/assets/pictures/tabs/night/shop.svg';
import tolvaneLit from '@/assets/pictures/tabs/night/tolvane-focused.svg';
import tolvane from '@/assets/pictures/tabs/night/tolvane.svg';

/** The pictures of the tabs on a dark bar, at rest and while the tab is shown. */
export const nightTabIcons = {
  HomeTab: [tolvane, tolvaneLit],
  WorkTab: [listen, listenLit],
  DiscoverTab: [discover, discoverLit],
  ShopTab: [shop, shopLit],
  MyPageTab: [me, meLit],
} as const;
