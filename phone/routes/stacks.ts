import type { PageRow } from '@/core/navigation/table';

/** The bottom tabs in their order, each with the page that its stack starts on. */
export const tabs = {
  HomeTab: 'HomeTopTabs',
  WorkTab: 'WorkTopTabs',
  DiscoverTab: 'Discover',
  ShopTab: 'Shop',
  MyPageTab: 'MyPage',
} as const;

type Tab = keyof typeof tabs;

export type PhonePages = Readonly<Record<string, PageRow<Tab | 'top'>>>;

/** For pages that every tab opens in its own stack. */
export const everywhere: readonly Tab[] = [
  'HomeTab',
  'WorkTab',
  'DiscoverTab',
  'ShopTab',
  'MyPageTab',
];

/** For pages whose title may come with whoever opens them. */
export const titles = { title: 'text?', title_cht: 'text?', title_eng: 'text?' } as const;

/** The garden's destinations rise like the garden itself, and slide in from anywhere else. */
export const reachedFromGarden = {
  byParams: ({ fromGarden }) => ({ presentation: fromGarden ? 'exploreApp' : 'push' }),
} satisfies Partial<PageRow>;
