import {
  Children,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
} from 'react';
import { View, type ViewInstance } from 'react-native';

import { createStore, type Store } from '@/core/store';
import { wantsRest } from '../wantsRest.web';
import { placeBetween } from './place';
import { turnPages } from './turnPages';
import type { PagerFollowerProps, PagerProps } from './types';

/** Position of the pages, which followers read without being drawn anew. */
export type PagerPosition = Store<number>;

export function usePagerPosition(index: number): PagerPosition {
  return useState(() => createStore(index))[0];
}

/** For browsers: their own snapping scroller turns the pages. */
export function Pager({
  index,
  onIndexChange,
  position,
  swipeEnabled = true,
  children,
}: PagerProps<PagerPosition>) {
  const scroller = useRef<HTMLDivElement>(null);
  const turner = useRef<ReturnType<typeof turnPages>>(null);
  const move = useEffectEvent((place: number) => position?.set(place));
  const turn = useEffectEvent(onIndexChange);

  useLayoutEffect(() => {
    if (!scroller.current) return;
    turner.current = turnPages(
      scroller.current,
      (place) => move(place),
      (page) => turn(page),
    );
    return () => turner.current?.stop();
  }, []);

  const shown = useRef<number>(null);
  useLayoutEffect(() => {
    // The pages on the way to a far one may never have been drawn.
    const isNext = shown.current !== null && Math.abs(index - shown.current) === 1;
    const isSmooth = isNext && !wantsRest();
    turner.current?.turnTo(index, isSmooth ? 'smooth' : 'instant');
    shown.current = index;
  }, [index]);

  return (
    <div ref={scroller} style={{ ...pagerStyle, overflowX: swipeEnabled ? 'auto' : 'hidden' }}>
      {Children.map(children, (page, pageIndex) => (
        <div style={pageStyle} inert={pageIndex !== index}>
          {page}
        </div>
      ))}
    </div>
  );
}

export function PagerFollower({
  position,
  places,
  style,
  children,
}: PagerFollowerProps<PagerPosition>) {
  const follower = useRef<ViewInstance>(null);

  // Before the first painting, or the mark would show in another place.
  useLayoutEffect(() => {
    const follow = () => {
      const element = follower.current as unknown as HTMLElement | null;
      if (!element) return;
      const { x, width } = placeBetween(places, position.get());
      element.style.transform = `translateX(${x}px)`;
      element.style.width = `${width}px`;
    };
    follow();
    return position.subscribe(follow);
  }, [position, places]);

  return (
    <View ref={follower} style={style}>
      {children}
    </View>
  );
}

const pagerStyle: CSSProperties = {
  display: 'flex',
  flex: '1 1 0%',
  minHeight: 0,
  overflowY: 'hidden',
  overscrollBehaviorX: 'contain',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
};

const pageStyle: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: '0 0 100%',
  minWidth: 0,
  overflow: 'hidden',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
};
