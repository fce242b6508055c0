import type { HeaderLook, PageLook, PageRow, Presentation } from '@/core/navigation/table';
import { headers } from './headers';

/** The sections in their order, each with the page that its stack starts on. */
export const sections = {
  Home: 'Home',
  Works: 'Work',
  Discover: 'Discover',
  Store: 'Shop',
  MyPage: 'MyPage',
} as const;

type Section = keyof typeof sections;

export type PadPages = Readonly<Record<string, PageRow<Section | 'top'>>>;

/** For pages that every section can open above its own, so that each keeps its own history. */
export const everywhere: readonly Section[] = ['Home', 'Works', 'Discover', 'Store', 'MyPage'];

/** For pages whose title may come with whoever opens them. */
export const titles = { title: 'text?', title_cht: 'text?', title_eng: 'text?' } as const;

export const push = { presentation: 'push' } as const;

/** Opened under nothing but the window's edge, a page draws its own top. */
export const unlessImmersive = {
  byParams: ({ immersiveTopBar }) => (immersiveTopBar ? { header: undefined } : {}),
} satisfies Partial<PageRow>;

/** What a stack decides for each of its pages that has no say in it. */
interface Frame {
  header: HeaderLook | undefined;
  headerHeight: number;
  presentation: Presentation;
}

const frames: Record<Section | 'top', Frame> = {
  top: { header: undefined, headerHeight: 48, presentation: 'none' },
  Home: { header: undefined, headerHeight: 50, presentation: 'none' },
  Works: { header: headers.plain, headerHeight: 50, presentation: 'none' },
  Discover: { header: headers.plain, headerHeight: 48, presentation: 'none' },
  Store: { header: undefined, headerHeight: 54, presentation: 'push' },
  MyPage: { header: headers.plain, headerHeight: 48, presentation: 'none' },
};

export function frame(stack: string, row: PageRow): PageLook {
  const { headerHeight, ...usual } = frames[stack as keyof typeof frames];
  const header = 'header' in row ? row.header : usual.header;
  return {
    header: header === headers.plain ? { ...header, height: headerHeight } : header,
    presentation: row.presentation ?? usual.presentation,
  };
}
