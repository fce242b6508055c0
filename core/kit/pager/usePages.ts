import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type PagerView from 'react-native-pager-view';
import type {
  PageScrollStateChangedNativeEvent,
  PagerViewOnPageSelectedEvent,
} from 'react-native-pager-view';
import { info } from '@/core/device/info';

interface Pages {
  /** Index of the page that the app shows. */
  index: number;
  /** Called when the user has turned to another page. */
  onTurn: (page: number) => void;
  /** Whether the next page comes in gliding when the app turns to it. */
  glides?: boolean;
}

/**
 * Keeps a pager of the platform on the app's page. It tells each page that it comes to, whoever
 * turned there and often late; only the user's turns reach `onTurn`.
 */
export function usePages({ index, onTurn, glides = false }: Pages) {
  const pager = useRef<PagerView>(null);
  /** The page that shows, or that the pager was sent to. */
  const page = useRef(index);
  /** True until the pager has come where it was sent. What it tells before is out of date. */
  const isSent = useRef(false);
  const width = useRef(0);
  /** True when the pager has another width, by which an iPhone may have moved its pages. */
  const isResized = useRef(false);

  useEffect(() => {
    const way = Math.abs(index - page.current);
    if (way === 0) return;
    page.current = index;
    isSent.current = true;
    // The pages on the way to a far one may never have been drawn.
    if (glides && way === 1) pager.current?.setPage(index);
    else pager.current?.setPageWithoutAnimation(index);
  }, [index, glides]);

  return {
    pager,
    page,
    handlers: {
      onPageSelected({ nativeEvent: { position } }: PagerViewOnPageSelectedEvent) {
        if (position === page.current) {
          isSent.current = false;
        } else if (isResized.current) {
          isResized.current = false;
          isSent.current = true;
          pager.current?.setPageWithoutAnimation(page.current);
        } else if (!isSent.current) {
          page.current = position;
          onTurn(position);
        }
      },
      onPageScrollStateChanged({ nativeEvent }: PageScrollStateChangedNativeEvent) {
        if (nativeEvent.pageScrollState !== 'dragging') return;
        isSent.current = false;
        isResized.current = false;
      },
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        if (info.os === 'ios' && width.current > 0 && layout.width !== width.current) {
          isResized.current = true;
          pager.current?.setPageWithoutAnimation(page.current);
        }
        width.current = layout.width;
      },
    },
  };
}
