import { createContext, use } from 'react';
import { useWindowDimensions, type ScrollViewProps } from 'react-native';
import { info } from '@/core/device/info';
import { useTopTabBarInset } from '../glass/TopTabBarInset';
import { useContentBottomPad } from '../safeArea';
import { partOfWidth } from '../scale';
import { colors, space } from '../theme';

interface Frame {
  /** The page's colour, which is that of its header. */
  ground: string;
  /** True when the ground is dark, so that words on it are light. */
  isNight?: boolean;
  /** Called when the page scrolls. */
  onScroll?: ScrollViewProps['onScroll'];
}

/** What pages know of their surroundings. */
export const FrameContext = createContext<Frame>({ ground: colors.page });

export const useFrame = () => use(FrameContext);

/** Height that a bar at the page's foot covers. */
export const FootRoomContext = createContext(0);

/** Greatest width of the content on tablets; on phones it takes the window's. */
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

/** The width that is left for the content, for parts that are sized by it. */
export function useContentWidth(width: PageWidth = 'text') {
  const window = useWindowDimensions().width - 2 * space.edge;
  return Math.min(window, widest[width] ?? window);
}
