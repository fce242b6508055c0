import { createContext, use } from 'react';
import { useWindowDimensions, type ScrollViewProps } from 'react-native';
import { info } from '@/core/device/info';
import { useTopTabBarInset } from '../glass/TopTabBarInset';
import { useContentBottomPad } from '../safeArea';
import { partOfWidth } from '../scale';
import { colors, space } from '../theme';

interface Frame {
  /** That of the header. */
  ground: string;
  /** Words on this ground are light. */
  isNight?: boolean;
  /** Told of the page's scrolling. */
  onScroll?: ScrollViewProps['onScroll'];
}

/** What stands around a page. */
export const FrameContext = createContext<Frame>({ ground: colors.page });

export const useFrame = () => use(FrameContext);

/** What a bar at the page's foot covers. */
export const FootRoomContext = createContext(0);

/** How wide a tablet's content may get; a phone's takes the window. */
const widest = {
  text: 680,
  form: 480,
  all: undefined,
} as const;

export type PageWidth = keyof typeof widest;

const isPhone = info.layout === 'phone';

/** The room around a page's content: clear of the bars above and below, and well to read. */
export function useRoom(width: PageWidth) {
  const paddingTop = useTopTabBarInset() + space[isPhone ? 16 : 24];
  const paddingBottom = useContentBottomPad(use(FootRoomContext));
  const limit = widest[width];
  return {
    flexGrow: 1,
    width: '100%',
    maxWidth: isPhone ? partOfWidth(1) : limit && limit + 2 * space.edge,
    alignSelf: 'center',
    paddingTop,
    paddingBottom,
    paddingHorizontal: space.edge,
  } as const;
}

/** How much of it is left for the content, for what takes a part of that. */
export function useContentWidth(width: PageWidth = 'text') {
  const window = useWindowDimensions().width - 2 * space.edge;
  return Math.min(window, widest[width] ?? window);
}
