import type { HeaderLook, PageLook, PageRow, Presentation } from '@/core/navigation/table';
import { headers } from '../headers';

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

/** For pages that every section can open in its own stack. */
export const everywhere: readonly Section[] = ['Home', 'Works', 'Discover', 'Store', 'MyPage'];

/** Parameters of pages whose title may be given by the page that opens them. */
export const titles = { title: 'text?', title_cht: 'text?', title_eng: 'text?' } as const;

export const push = { presentation: 'push' } as const;

/**
 * For pages that have no header, and draw their own top, when they reach up to the window's edge.
 */
export const unlessImmersive = {
  byParams: ({ immersiveTopBar }) => (immersiveTopBar ? { header: undefined } : {}),
} satisfies Partial<PageRow>;

/** What a stack sets for each of its pages that doesn't say otherwise. */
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
