import { createContext, use, useRef } from 'react';
import type { ScrollViewInstance, ScrollViewProps, ViewInstance } from 'react-native';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { useTopInset } from '@/core/kit/safeArea';

const ABOVE = 10;

type ShowTop = (part: ViewInstance | null) => void;

const ShowTopContext = createContext<ShowTop>(() => {});

/** Lets a list scroll the page back to the list's top when it is folded. */
export function usePageScroll() {
  const page = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const above = Math.max(useTopInset(), useTopTabBarInset()) + ABOVE;

  const showTop: ShowTop = (part) =>
    part?.measureInWindow((_x, top) =>
      page.current?.scrollTo({ y: Math.max(0, offset.current + top - above), animated: true }),
    );
  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    offset.current = nativeEvent.contentOffset.y;
  };
  return { page, onScroll, Parts: ShowTopContext, showTop };
}

export const useShowTop = () => use(ShowTopContext);
