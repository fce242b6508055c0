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

/** For pages that every tab can open in its own stack. */
export const everywhere: readonly Tab[] = [
  'HomeTab',
  'WorkTab',
  'DiscoverTab',
  'ShopTab',
  'MyPageTab',
];

/** Parameters of pages whose title may be given by the page that opens them. */
export const titles = { title: 'text?', title_cht: 'text?', title_eng: 'text?' } as const;

/**
 * For pages that come up from the bottom when the garden opens them, as the garden does itself, and
 * from the right otherwise.
 */
export const reachedFromGarden = {
  byParams: ({ fromGarden }) => ({ presentation: fromGarden ? 'exploreApp' : 'push' }),
} satisfies Partial<PageRow>;
